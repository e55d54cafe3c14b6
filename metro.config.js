const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The stack asks for all of React Native in one piece, only to see whether it has an InteractionManager. Browsers have
// none, and would load every widget that the app doesn't use.
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && name.endsWith('/InteractionManager') && context.originModulePath.includes('@react-navigation')
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
