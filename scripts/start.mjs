import { bin, freePort, installPackages, start } from './setup.mjs';

installPackages();
const sandbox = `http://localhost:${await freePort(3100)}`;
const app = `http://localhost:${await freePort(8081)}`;
const portOf = (url) => new URL(url).port;

start(bin('tsx'), ['watch', '--clear-screen=false', 'sandbox/main.ts'], {
  PORT: portOf(sandbox),
  EXPO_PUBLIC_SERVER: sandbox,
});
start(bin('expo'), ['start', '--web', '--port', portOf(app)], {
  EXPO_PUBLIC_SERVER: sandbox,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
});

console.log(`
  The app:       ${app}
  Demo user:     13800000001, password kivo1234 (SMS codes appear in this window)
  Merchant:      13800000002, same password, security password 123456 (我的 > 商家系统); 13800000003 is a clerk
  Team captain:  13800000004, same password
  Operator:      admin, same password (我的 > 运营后台)
`);
