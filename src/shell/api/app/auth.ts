import { get, post, type Id } from '../endpoint';

/** `type` is the name of an entry of `SmsTypeEnum`: a code serves only what it was asked for. */
export interface SmsCodeRequest {
  phone: string;
  type: string;
}
/** Sent with the captcha's cookie. */
export interface CaptchaSmsCodeRequest extends SmsCodeRequest {
  captchaCode: string;
}

export interface SmsLoginRequest {
  username: string;
  code: string;
  /** Where pushes for this phone go. */
  registerId?: string;
  /** Code of `PayLoginTypeEnum`: proves the signed-in user once more, for a back office. */
  type?: Id;
}
export interface PasswordLoginRequest {
  username: string;
  password: string;
  registerId: string;
}

/** Registration in the second step of the sign-in. */
interface QuickRegisterRequest {
  username: string;
  code: string;
  inviteCode: string | null;
  nickname: string;
  avatar: string;
  gender: number;
  registerId: string;
}
/** Registration by the form with a password; its SMS code was asked for as `FORGET_PASSWORD`. */
interface FormRegisterRequest {
  username: string;
  code: string;
  password: string;
  captchaCode: string;
  registerId: string | null;
}
export type AppRegisterRequest = QuickRegisterRequest | FormRegisterRequest;

type Token = string;

export const auth = {
  loginByOpenid: get('/auth/loginByOpenid'),
  /** "REGISTER" or "REGISTER_APP" when the phone has an account. */
  getPhoneStatus: get<{ phone: string }, string>('/auth/getPhoneStatus'),
  isPayLogin: get<{ type: Id }, boolean>('/auth/isPayLogin'),
  updatePayPassword: get<{ payPassword: string; code: string }, null>('/auth/updatePayPassword'),
  loginByPayPassword: get<{ username: string; payPassword: string; type: Id }, null>('/auth/loginByPayPassword'),
  /** The picture as base64 text; its cookie goes with the next code request. */
  captcha: get<undefined, string>('/auth/captcha'),
  register: post('/auth/register'),
  login: post<SmsLoginRequest, Token>('/auth/login'),
  sendSmsCode: post<CaptchaSmsCodeRequest, null>('/auth/sendSmsCode'),
  updatePasswordByPhone: post<{ phone: string; code: string; newPassword: string }, null>(
    '/auth/updatePasswordByPhone',
  ),
  wxRegister: post('/auth/wxRegister'),
  appRegister: post<AppRegisterRequest, Token>('/auth/appRegister'),
  sendVerificationSmsCode: post<SmsCodeRequest, null>('/auth/sendVerificationSmsCode'),
  loginByPassword: post<PasswordLoginRequest, Token>('/auth/loginByPassword'),
};
