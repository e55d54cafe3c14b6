import { labelsOf, type LabelList, type Labels } from './labels';

export const UserLevelEnum = {
  CUSTOMER: 0,
  MEMBER_L1: 1,
  MEMBER_L2: 2,
  MEMBER_L3: 3,
  MEMBER_L4: 4,
  PARTNER_L1: 5,
  PARTNER_L2: 6,
  PARTNER_L3: 7,
  PARTNER_L4: 8,
  SHAREHOLDER_L1: 9,
  SHAREHOLDER_L2: 10,
  SHAREHOLDER_L3: 11,
  SHAREHOLDER_L4: 12,
} as const;

/** Its length counts the levels, so it holds exactly one name for each. */
export const UserLevelList = [
  '初级用户',
  '会员',
  'VIP会员',
  '白金会员',
  '钻石会员',
  '合伙人',
  '主管',
  '经理',
  '总监',
  '运营中心',
  '副总裁',
  '总裁',
  '董事',
] as LabelList;

export const Regional = { VIP: 0, PARTNER: 1, SHAREHOLDER: 2 } as const;

export const MemberTypeEnum: Labels = { 0: '用户', 1: '合伙人', 2: '董事' };

/** Badges exist from the first operations-centre level on. */
export const PromotionIconList: Labels = {
  9: 'resource/kivo/cl.png',
  10: 'resource/kivo/gd.png',
  11: 'resource/kivo/fzx.png',
  12: 'resource/kivo/zx.png',
};

export const IdentityTypeEnum = { MEMBER: 0, PARTNER: 1, SHAREHOLDER: 2 } as const;

export const IdentityTypeList: Labels = { 0: '会员', 1: '合伙人', 2: '运营中心' };

export const AllIdentityTypeEnum = {
  MEMBER: 0,
  PARTNER: 1,
  SHAREHOLDER: 2,
  ANCHOR: 10,
  AGENT: 11,
  TEACHER: 12,
  RECOMMEND: 13,
  BOSS: 14,
} as const;

/** In the order of the identity switch. */
export const AllIdentityTypeList = [
  { value: 0, label: '会员' },
  { value: 1, label: '合伙人' },
  { value: 2, label: '运营中心' },
  { value: 11, label: '区域中心' },
  { value: 10, label: '主播' },
  { value: 14, label: '老板' },
];

export const AllIdentityTypeMap = labelsOf(AllIdentityTypeList);

export const UserRoleEnum = { ROLE_CUSTOMER: 1, ROLE_SHOP: 2, ROLE_MANAGER: 3, ROLE_CLERK: 4, ROLE_SELLER: 5 } as const;

export const AgentEnum = { WAIT_AUDIT: 0, PASS: 1, REFUSE: 2, CANCEL: 3 } as const;

export const AgentList: Labels = { 0: '待审核', 1: '审核通过', 2: '审核拒绝', 3: '已取消' };

export const AreaLevelEnum = { PROVINCE: 1, CITY: 2, AREA: 3, STREET: 4 } as const;

export const PayLoginTypeEnum = { SHOP: 0, AREA: 1, IDENTITY: 2 } as const;

export const SmsTypeEnum = {
  REGISTER: { name: 'REGISTER', label: '注册验证码' },
  FORGET_PASSWORD: { name: 'FORGET_PASSWORD', label: '忘记密码验证码' },
  UPDATE_PHONE: { name: 'UPDATE_PHONE', label: '修改手机验证码' },
  DEFAULT: { name: 'DEFAULT', label: '身份验证' },
} as const;

export const RealNameStatus = { NO: 0, YES: 1 } as const;

export const GenderEnum: Record<
  string | number,
  { label: string; icon?: 'man' | 'woman'; color?: string; backgroundColor?: string }
> = {
  0: { label: '' },
  1: { label: '男', icon: 'man', color: '#333', backgroundColor: 'rgba(51,51,51,0.12)' },
  2: { label: '女', icon: 'woman', color: '#FF4A4A', backgroundColor: 'rgba(255,74,74,0.12)' },
};

export const ArticleEffectEnum = {
  PARTNER_AGREEMENT: 'PARTNER_AGREEMENT',
  MEMBER_AGREEMENT: 'MEMBER_AGREEMENT',
  SHAREHOLDER_AGREEMENT: 'SHAREHOLDER_AGREEMENT',
} as const;

export const ArticleEffectOption = [
  { value: 'PARTNER_AGREEMENT', label: '合伙人服务协议' },
  { value: 'MEMBER_AGREEMENT', label: '会员服务协议' },
  { value: 'SHAREHOLDER_AGREEMENT', label: '运营中心服务协议' },
];

export const ArticleEffectMap = labelsOf(ArticleEffectOption);
