import type { LabelList, Labels } from './labels';

export const DetailType = {
  PRODUCT: 0,
  CONSUME: 1,
  SECOND_PRODUCT: 2,
  SHARE: 3,
  SERVICE: 4,
  MEMBER_BONUS: 5,
  PARTNER_BONUS: 6,
  SHAREHOLDER_BONUS: 7,
  MEMBER_SHARE_COMMISSION: 8,
  PARTNER_SHARE_COMMISSION: 9,
  SHAREHOLDER_SHARE_COMMISSION: 10,
  PARTNER_GROUP_COMMISSION: 11,
  SHAREHOLDER_GROUP_COMMISSION: 12,
  MEMBER_L2_DIVIDENDS: 13,
  MEMBER_L3_DIVIDENDS: 14,
  MEMBER_L4_DIVIDENDS: 15,
  PARTNER_L2_DIVIDENDS: 16,
  PARTNER_L3_DIVIDENDS: 17,
  PARTNER_L4_DIVIDENDS: 18,
  SHAREHOLDER_L2_DIVIDENDS: 19,
  SHAREHOLDER_L3_DIVIDENDS: 20,
  SHAREHOLDER_L4_DIVIDENDS: 21,
  SHOP_COMMISSION: 22,
  MEMBER_L4_BONUS: 23,
  PARTNER_L4_BONUS: 24,
  SHAREHOLDER_L4_BONUS: 25,
  COURIER_COMMISSION: 26,
  SHAREHOLDER_INCOME_COMMISSION: 27,
  REWARD_QUEUE_COMMISSION: 28,
  SHOP_ORDER: 29,
  PROVINCE_DIVIDENDS: 30,
  CITY_DIVIDENDS: 31,
  AREA_DIVIDENDS: 32,
  PROVINCE_REWARD_QUEUE_COMMISSION: 33,
  CITY_REWARD_QUEUE_COMMISSION: 34,
  AREA_REWARD_QUEUE_COMMISSION: 35,
  SHOP_RECOMMEND_BONUS: 36,
  MANAGE_ADD: 37,
  PARTNER_RECOMMEND_PARTNER_COMMISSION: 38,
  SHAREHOLDER_RECOMMEND_PARTNER_COMMISSION: 39,
  AREA_PARTNER_COMMISSION: 40,
  ANCHOR_COMMISSION: 41,
  PARTNER_ANCHOR_COMMISSION: 42,
  SHAREHOLDER_ANCHOR_COMMISSION: 43,
  AREA_ANCHOR_COMMISSION: 44,
  PARTNER_RANK_REWARD: 45,
  AREA_MEMBER_COMMISSION: 46,
  BOSS_INVITE_COMMISSION: 47,
  MEMBER_INVITE_COMMISSION: 48,
  WITHDRAW: 101,
  LOTTERY: 102,
  MANAGE_SUB: 103,
} as const;

/** The open bracket of 23 to 25 belongs to the labels. */
export const CommissionTypeList: Labels = {
  0: '商品佣金',
  1: '消费佣金',
  2: '商品二级佣金',
  3: '分享奖励',
  4: '团队服务奖',
  5: '会员广告补贴',
  6: '合伙人广告补贴',
  7: '运营中心广告补贴',
  8: '会员直推业绩佣金',
  9: '合伙人直推业绩佣金',
  10: '运营中心直推业绩佣金',
  11: '合伙人个人直属团队发展业绩奖励佣金',
  12: '运营中心个人直属团队发展业绩奖励佣金',
  13: 'VIP会员分红',
  14: '白金会员分红',
  15: '钻石会员分红',
  16: '主管分红',
  17: '经理分红',
  18: '总监分红',
  19: '副总裁分红',
  20: '总裁分红',
  21: '董事分红',
  22: '单店分红',
  23: '晋级钻石会员奖励(元',
  24: '晋级总监奖励(元',
  25: '晋级董事奖励(元',
  26: '省市区快递收件费',
  27: '运营中心收入提点',
  28: '免单补贴',
  29: '商户订单收入',
  30: '省级代理区域分红',
  31: '市级代理区域分红',
  32: '区级代理区域分红',
  33: '省级代理免单补贴',
  34: '市级代理免单补贴',
  35: '区级代理免单补贴',
  36: '推荐门店业绩佣金',
  37: '管理员赠送佣金',
  38: '合伙人推荐合伙人佣金',
  39: '运营中心推荐合伙人佣金',
  40: '区域中心发展合伙人佣金',
  41: '主播带货佣金',
  42: '合伙人享受主播收入佣金',
  43: '运营中心享受主播收入佣金',
  44: '区域中心享受主播收入佣金',
  45: '讲师业绩月排行榜奖励',
  46: '区域中心发展会员佣金',
  47: '老板推荐佣金',
  48: '会员邀请奖励',
  101: '提现支出',
  102: '抽奖红包收入',
  103: '管理员扣除减少',
};

/** What a commission can be: without the withdrawals, draws and deductions from 101 on. */
export const UserCommissionTypeList = Object.values(CommissionTypeList).slice(0, 49) as LabelList;

export const CommissionStatusList = ['等待提现', '已发放', '因退款扣除', '管理员扣除'] as LabelList;

/** `value` goes out as `types`; `index` is the code that preselects the entry. */
export const BillMenuEnum: { name: string; value: number[]; index: number | '' }[] = [
  { name: '全部', value: [], index: '' },
  { name: '会员直推佣金', value: [8], index: 8 },
  { name: '合伙人直推佣金', value: [9], index: 9 },
  { name: '运营中心直推佣金', value: [10], index: 10 },
  { name: '合伙人团队业绩佣金', value: [11], index: 11 },
  { name: '运营中心团队管理佣金', value: [12], index: 12 },
  { name: '免单补贴', value: [28], index: 28 },
  { name: '商家订单收入', value: [29], index: 29 },
  { name: '会员所有分红', value: [13, 14, 15], index: 13 },
  { name: '合伙人所有分红', value: [16, 17, 18], index: 16 },
  { name: '老板推荐佣金', value: [47], index: 47 },
  { name: '提现支出', value: [101], index: 101 },
];

export const BillEnum = { INCOME: 0, SPENDING: 1 } as const;

export const BalanceTypeList = ['收入', '开支'] as LabelList;

export const TimeType = { DAY: 0, WEEK: 1, MONTH: 2, YEAR: 3 } as const;

/** Not the codes of TimeType: here 0 stands for all times. */
export const DetailTime = { ALL: 0, DAY_DETAIL: 1, WEEK_DETAIL: 2, MONTH_DETAIL: 3, YEAR_DETAIL: 4 } as const;

export const DetailEnum = [
  { index: 0, key: 0, title: '全部' },
  { index: 1, key: 1, title: '日明细' },
  { index: 2, key: 2, title: '周明细' },
  { index: 3, key: 3, title: '月明细' },
  { index: 4, key: 4, title: '年账单' },
];

export const CardTradeTypeEnum = {
  TOP_UP: 0,
  RECHARGE_CARD: 1,
  GIVING: 2,
  PAY: 3,
  CLOSE_ORDER: 4,
  REFUND: 5,
  SHOP: 6,
  SYSTEM_GIVING: 7,
  SYSTEM_DEDUCT: 8,
  DIRECT_RECOMMEND_REWARD: 9,
  DIRECT_RECOMMEND_REFUND: 10,
  POINT_TO_CARD_POINT: 11,
} as const;

export const CardTradeTypeList = [
  '微信支付充值收入',
  '充值卡充值收入',
  '充值赠送收入',
  '订单消费支付支出',
  '订单关闭退款收入',
  '订单售后退款收入',
  '门店消费付款支出',
  '系统赠送收入',
  '系统扣除支出',
  '直推奖励收入',
  '直推奖励扣除',
  '佣金转换成兑换余额收入',
] as LabelList;

export const TradeList = CardTradeTypeList;

export const TradeTypeList = ['商品销售收入', '商品退款支出', '提现支出', '系统发放收入', '系统扣除支出'] as LabelList;

export const TradeTypeOption: { value: number | ''; label: string }[] = [
  { value: '', label: '全部' },
  ...TradeTypeList.map((label, value) => ({ value, label })),
];

export const BusinessWithdrawStatusList: Labels = { 0: '待审核', 1: '已通过', 2: '已拒绝' };

export const WithdrawStatusList = ['提现失败', '提现成功', '提现中', '拒绝提现'] as LabelList;

export const IncomeTypeEnum: Labels = { WECHAT: '提现到微信零钱', ALIPAY: '支付宝转账', BANK: '银行卡' };

export const BusinessTypeEnum = { USER: 0, SHOP: 1, FACTORY: 2 } as const;

export const IncomeType: Labels = { 10: '副总裁', 11: '总裁', 12: '股东', 19: '副总裁', 20: '总裁', 21: '股东' };

/** 7 has a label but was never given a key. */
export const RewardTypeEnum = {
  SPU: 0,
  SHAREHOLDER_L4: 1,
  PROVINCE: 2,
  CITY: 3,
  AREA: 4,
  MEMBER_L4: 5,
  PARTNER_L4: 6,
  MEMBER_INVITE: 8,
} as const;

export const RewardTypeList = [
  '商品免单补贴',
  '晋级主席奖励',
  '省级代理免单补贴',
  '市级代理免单补贴',
  '区级代理免单补贴',
  '晋级钻石会员奖励',
  '晋级董事奖励',
  '晋级首席官奖励',
  '会员新人邀请奖励',
] as LabelList;

export const WebConfigEnum = {
  MEMBER_CARD_BUY_PRICE: { value: 'MEMBER_CARD_BUY_PRICE', label: '会员卡购买年费价格' },
  MEMBER_CARD_SHARE_BUY_PRICE: { value: 'MEMBER_CARD_SHARE_BUY_PRICE', label: '会员卡购买年费价格(来自分享)' },
  MEMBER_CARD_RECHARGE_PRICE: { value: 'MEMBER_CARD_RECHARGE_PRICE', label: '会员卡年续费年费价格' },
  COMMISSION_FIRST_RATE: { value: 'COMMISSION_FIRST_RATE', label: '一级返佣比例' },
  COMMISSION_SECOND_RATE: { value: 'COMMISSION_SECOND_RATE', label: '二级返佣比例' },
  WITHDRAW_SETTING: { value: 'WITHDRAW_SETTING', label: '最低提现金额和每日最高免审核提现金额' },
} as const;
