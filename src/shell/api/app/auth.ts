import { get, post } from '../endpoint';

export const auth = {
  loginByOpenid: get('/auth/loginByOpenid'),
  getPhoneStatus: get('/auth/getPhoneStatus'),
  isPayLogin: get('/auth/isPayLogin'),
  updatePayPassword: get('/auth/updatePayPassword'),
  loginByPayPassword: get('/auth/loginByPayPassword'),
  captcha: get('/auth/captcha'),
  register: post('/auth/register'),
  login: post('/auth/login'),
  sendSmsCode: post('/auth/sendSmsCode'),
  updatePasswordByPhone: post('/auth/updatePasswordByPhone'),
  wxRegister: post('/auth/wxRegister'),
  appRegister: post('/auth/appRegister'),
  sendVerificationSmsCode: post('/auth/sendVerificationSmsCode'),
  loginByPassword: post('/auth/loginByPassword'),
};
