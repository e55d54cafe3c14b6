const URL = 'https://test.dozodur.example';
const API_URL = `${URL}/api`;

/** The test environment. The clients and uploads use `config` of the shell instead. */
export const Config = {
  ENV: 'dev',
  URL,
  API_URL,
  UPLOAD_FILE: `${API_URL}/common/uploadFile`,
  UPLOAD_MULTI_FILE: `${API_URL}/common/uploadMultiFile`,
  WEBSOCKET_URL: 'wss://chat.test.dozodur.example/im',
};
