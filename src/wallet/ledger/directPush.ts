import { DetailType } from '@/widgets/enums';

/** What members, partners and operations centres earn on those whom they have brought themselves. */
export const directPushTypes = [
  DetailType.MEMBER_SHARE_COMMISSION,
  DetailType.PARTNER_SHARE_COMMISSION,
  DetailType.SHAREHOLDER_SHARE_COMMISSION,
];
