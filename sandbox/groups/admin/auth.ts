import { admin } from '@/shell/api/admin/admin';
import { get } from '@/shell/api/endpoint';
import { config } from '@/shell/config';
import { answer, Refusal } from '../../endpoints';
import { accounts, operatorNamed, signIn } from '../../world/account/accounts';
import { checkCaptcha, newCaptcha } from '../../world/account/codes';

/** The app asks for the captcha by its URL, not through the client. */
const endpoints = { ...admin, captcha: get<undefined, string>(config.captchaAdmin) };

export const adminAuth = answer(endpoints, {
  async captcha(_, call) {
    const { cookie, picture } = await newCaptcha(call.cookie('captcha'));
    call.setCookie('captcha', cookie);
    return picture;
  },
  login({ username, password, code }, call) {
    checkCaptcha(call.cookie('captcha'), code);
    const operator = operatorNamed(username);
    if (!operator || operator.password !== password) throw new Refusal('用户名或密码错误');
    return signIn(accounts().operatorSessions, operator.id);
  },
  getAdminDetail: (_, { operator: { password: _password, ...detail } }) => detail,
});
