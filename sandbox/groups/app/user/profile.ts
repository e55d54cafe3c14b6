/*
 * Reads and changes the caller's own account. Changes are written straight to the user record, and
 * those that need a check throw a Refusal or call a checking function before the first write, so a
 * refused call leaves the record as it was.
 */
import { profile } from '@/shell/api/app/user/profile';
import { AllIdentityTypeList, PayLoginTypeEnum } from '@/widgets/enums';
import { answer, Refusal } from '../../../endpoints';
import { backOfficesOf, closeAccount, refuseTaken, userDetail } from '../../../world/account/accounts';
import { spendCode } from '../../../world/account/codes';
import { identityOf } from '../../../world/account/people';
import { newStaffCode } from '../../../world/account/personal';
import { isBoss, shopFieldsOf } from '../../../world/merchant/centre/staff';
import { mineStatistics } from '../../../world/account/statistics';

export const userProfile = answer(profile, {
  // Later parts win where field names meet, so identity always comes from identityOf.
  getUserDetail: (_, { user }) => ({ ...userDetail(user), ...shopFieldsOf(user), identity: identityOf(user) }),
  getUserInfo(_, { user }) {
    // The two fields are picked by name so that nothing else kept in secrets goes out with them.
    const { realName, idCard } = user.secrets;
    return { realName, idCard };
  },
  updateUserNickname({ nickname }, { user }) {
    user.nickname = nickname;
    return null;
  },
  updateUserPhone({ phone, code }, { user }) {
    // The order matters: a number refused as taken stops the call before the code is spent, and
    // the username changes only after both steps have passed.
    refuseTaken(phone);
    spendCode(phone, 'UPDATE_PHONE', code);
    user.username = phone;
    return null;
  },
  updateUserIdCardAndRealName({ realName, idCard }, { user }) {
    // A stored idCard locks both fields; a stored real name alone does not.
    if (user.secrets.idCard) throw new Refusal('实名信息已填写，如需修改请联系客服');
    Object.assign(user.secrets, { realName, idCard });
    return null;
  },
  closeUser(_, { user }) {
    closeAccount(user);
    return null;
  },
  updateAvatar({ avatar }, { user }) {
    if (!avatar) throw new Refusal('请选择头像');
    user.avatar = avatar;
    return null;
  },
  getMineStatistics: (_, { user }) => mineStatistics(user),
  switchIdentity({ type }, call) {
    const { user } = call;
    // Identity must have been verified in this session first. backOfficesOf needs the whole call,
    // not just the user.
    if (!backOfficesOf(call).has(PayLoginTypeEnum.IDENTITY)) throw new Refusal('请先验证身份');
    if (!AllIdentityTypeList.some(({ value }) => value === Number(type))) throw new Refusal('身份不存在');
    user.currentIdentity = Number(type);
    return null;
  },
  isBossOrOwner: (_, { user }) => isBoss(user),
  getStaffCode: (_, { user }) => newStaffCode(user.id),
});
