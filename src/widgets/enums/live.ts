import type { Labels } from './labels';

export const RtcRole = { Role_Attendee: 0, Role_Publisher: 1, Role_Subscriber: 2, Role_Admin: 101 } as const;

export const AnchorLevelEnum = { NOT_ANCHOR: 0, ONE: 1, TWO: 2, THREE: 3 } as const;

export const AnchorLevelMap: Labels = { 0: '非主播', 1: '素人主播', 2: '达人主播', 3: '官方主播' };

export const AnchorRankEnum: Labels = { 0: '带货榜', 1: '人气榜', 2: '地区榜', 3: '新人榜' };

export const MarginEnum = { YES: 1, NO: 0 } as const;

export const WithdrawalEnum = { NO: 0, YES: 1 } as const;
