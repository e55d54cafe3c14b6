import { auth as endpoints } from '@/shell/api/app/auth';
import { answer, Refusal } from '../../endpoints';
import { accounts, backOfficesOf, refuseTaken, register, signIn, userOfPhone } from '../../world/account/accounts';
import { checkCaptcha, newCaptcha, sendCode, spendCode } from '../../world/account/codes';

const newToken = (id: number) => signIn(accounts().userSessions, id);

function knownUser(phone: string) {
  const user = userOfPhone(phone);
  if (!user) throw new Refusal('该手机号未注册');
  if (user.closed) throw new Refusal('该账号已注销');
  return user;
}

function acceptablePassword(password: string | undefined) {
  if (!password || password.length < 6) throw new Refusal('密码至少6位');
  return password;
}

export const auth = answer(endpoints, {
  getPhoneStatus({ phone }) {
    const user = userOfPhone(phone);
    return user && !user.closed ? 'REGISTER_APP' : '';
  },

  loginByPassword({ username, password }) {
    const user = userOfPhone(username);
    if (!user || user.closed || !password || user.secrets.password !== password) throw new Refusal('手机号或密码错误');
    return newToken(user.id);
  },

  sendVerificationSmsCode({ phone, type }) {
    if (type === 'REGISTER') refuseTaken(phone);
    else knownUser(phone);
    sendCode(phone, type);
    return null;
  },

  login({ username, code, type }, call) {
    const user = type === undefined ? knownUser(username) : call.user;
    if (user.username !== username) throw new Refusal('手机号与当前账号不符');
    spendCode(username, 'DEFAULT', code);
    if (type === undefined) return newToken(user.id);
    // The second sign-in of somebody who is signed in already: it opens a back office and leaves the token as it is.
    backOfficesOf(call).add(Number(type));
    return call.token!;
  },
  loginByPayPassword({ username, payPassword, type }, call) {
    const { user } = call;
    if (!user.secrets.payPassword) throw new Refusal('请先设置安全密码');
    if (user.username !== username || user.secrets.payPassword !== payPassword) throw new Refusal('安全密码错误');
    backOfficesOf(call).add(Number(type));
    return null;
  },
  isPayLogin: ({ type }, call) => !!call.user && backOfficesOf(call).has(Number(type)),

  async captcha(_, call) {
    const { cookie, picture } = await newCaptcha(call.cookie('captcha'));
    call.setCookie('captcha', cookie);
    return picture;
  },
  sendSmsCode({ phone, type, captchaCode }, call) {
    checkCaptcha(call.cookie('captcha'), captchaCode);
    if (type === 'UPDATE_PHONE') refuseTaken(phone);
    sendCode(phone, type);
    return null;
  },

  appRegister(data) {
    if ('nickname' in data) {
      spendCode(data.username, 'REGISTER', data.code);
      return newToken(register(data.username, undefined, data).id);
    }
    refuseTaken(data.username);
    const password = acceptablePassword(data.password);
    spendCode(data.username, 'FORGET_PASSWORD', data.code);
    return newToken(register(data.username, password).id);
  },
  updatePasswordByPhone({ phone, code, newPassword }) {
    const user = knownUser(phone);
    const password = acceptablePassword(newPassword);
    spendCode(phone, 'FORGET_PASSWORD', code);
    user.secrets.password = password;
    return null;
  },
  updatePayPassword({ payPassword, code }, { user }) {
    if (!payPassword) throw new Refusal('请输入安全密码');
    spendCode(user.username, 'DEFAULT', code);
    user.secrets.payPassword = payPassword;
    return null;
  },
});
