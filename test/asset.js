export default { uri: 'data:,', width: 24, height: 24 };
