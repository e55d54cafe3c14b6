// Not the app's configuration, which is `@/shell/config`: nothing reads this. See docs/decisions/fixed-vocabulary.md.

const URL = 'https://test.dozodur.example';
const API_URL = `${URL}/api`;

/** The hosts of the platform's test environment. */
export const Config = {
  ENV: 'dev',
  URL,
  API_URL,
  UPLOAD_FILE: `${API_URL}/common/uploadFile`,
  UPLOAD_MULTI_FILE: `${API_URL}/common/uploadMultiFile`,
  WEBSOCKET_URL: 'wss://chat.test.dozodur.example/im',
};
