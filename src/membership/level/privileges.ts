import { Regional, UserLevelEnum as Level } from '@/widgets/enums';

export interface Privilege {
  label: string;
  image: string;
}
const privilege = (label: string, name: string): Privilege => ({ label, image: `resource/kivo/${name}%402x.png` });

/** The two that are still to come have grey pictures. */
export const patentList = {
  plate: privilege('身份铭牌', 'tequanl_mingpai'),
  direct: privilege('直推业绩', 'tequan_zhituiyeji'),
  team: privilege('团队业绩', 'tequan_tuanduiyeji'),
  dividend: privilege('晋级分红', 'tequan_jijiefenhong'),
  award: privilege('晋级奖励', 'tequan_miandanbutie'),
  dividendToCome: privilege('晋级分红', 'tequan_nojijiefenhong'),
  teamToCome: privilege('团队业绩', 'tequan_notuanduiyeji'),
};

/** Of somebody who holds a level of the member or the partner line. */
export function privilegesOf(level: number): Privilege[] {
  const { plate, direct, team, dividend, award, dividendToCome, teamToCome } = patentList;
  const first = level === Level.MEMBER_L1 || level === Level.PARTNER_L1;
  return first ? [plate, direct, dividendToCome, teamToCome, award] : [plate, direct, team, dividend, award];
}

/** Lines of text, by line and level. They call the two highest partner levels 总裁 and 董事. */
type Texts = Record<number, Record<number, string[]>>;

export const rules: Texts = {
  [Regional.VIP]: {
    [Level.CUSTOMER]: ['加入品牌初始身份 -- 会员'],
    [Level.MEMBER_L1]: ['会员直推三个会员,晋级VIP会员'],
    [Level.MEMBER_L2]: [
      '1、VIP会员直推27个会员',
      '2、帮扶3个VIP会员晋级白金会员',
      'VIP会员达成以上1、2两个条件,VIP会员晋级为白金会员',
    ],
    [Level.MEMBER_L3]: [
      '1、白金会员直推81个会员',
      '2、帮扶3个白金会员晋级为钻石会员',
      '白金会员达成以上1、2两个条件,白金会员升级为钻石会员',
    ],
    [Level.MEMBER_L4]: [
      '晋级钻石会员,会员排队领取1万现金',
      '总部全国合伙人累计达到1000个,晋级钻石会员总部奖励1万现金(钻石会员按晋级时间排队领取)',
    ],
  },
  [Regional.PARTNER]: {
    [Level.CUSTOMER]: ['加入品牌初始身份 -- 合伙人'],
    [Level.PARTNER_L1]: ['合伙人身份直推3个合伙人', '合伙人达成以上条件，合伙人升级为主管'],
    [Level.PARTNER_L2]: [
      '1、主管个人直推27个合伙人',
      '2、帮扶3个直属合伙人升级为主管',
      '主管达成以上1、2两个条件，主管升级为总裁',
    ],
    [Level.PARTNER_L3]: [
      '1、总裁个人直推81个合伙人',
      '2、帮扶3个直属主管升级为总裁',
      '总裁达成以上1、2两个条件，总裁升级为董事',
    ],
    [Level.PARTNER_L4]: [
      '合伙人晋级董事,排队领15万现金',
      '总部全国合伙人累计达到1000个,晋级董事总部奖励15万现金(董事按晋级时间排队领取)',
    ],
  },
};

const member = ['兑换商城任选: 产品399元', '1、直推会员: 佣金30%', '2、推荐会员晋级分红'];
const higherMember = [
  ...member,
  '3、全国总部每进一单业绩,拿出市场业绩12%分红',
  '(VIP会员5%,白金会员4%,钻石会员3%，平均分)',
  '4、会员晋升分为3层身份,高级别可重叠领分红',
];
const partner = [
  '兑换商城任选: 产品3990元',
  '1、直推合伙人: 佣金30%',
  '2、推荐主播: 最美主播个人收入10%',
  '3、推荐合伙人晋级分红',
];
const higherPartner = [
  ...partner,
  '4、全国总部每进一单业绩,拿出市场业绩12%分红',
  '(主管5%,总裁4%,董事3%，平均分)',
  '4、合伙人晋升分为3层身份,高级别可重叠领分红',
];

export const equity: Texts = {
  [Regional.VIP]: {
    [Level.CUSTOMER]: ['成为会员,边玩边赚钱'],
    [Level.MEMBER_L1]: member,
    [Level.MEMBER_L2]: higherMember,
    [Level.MEMBER_L3]: higherMember,
    [Level.MEMBER_L4]: higherMember,
  },
  [Regional.PARTNER]: {
    [Level.CUSTOMER]: ['成为合伙人,让梦想不再是可能'],
    [Level.PARTNER_L1]: partner,
    [Level.PARTNER_L2]: higherPartner,
    [Level.PARTNER_L3]: higherPartner,
    [Level.PARTNER_L4]: higherPartner,
  },
};
