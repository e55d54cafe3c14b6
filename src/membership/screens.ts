// Levels
export { Promote } from './level/Promote';
export { RegionalPage } from './level/RegionalPage';
export { NavPlus } from './level/NavPlus';
export { Promotion } from './level/Promotion';

// Team
export { DirectorIncome } from './team/DirectorIncome';
export { Friend } from './team/Friend';
export { FriendList } from './team/FriendList';
export { FriendPage } from './team/FriendPage';
export { InviteAttention } from './team/InviteAttention';
export { Team } from './team/Team';

// Income
export { Award } from './income/Award';
export { BalanceSubsidiary } from './income/BalanceSubsidiary';
export { ChampionRanking } from './income/ChampionRanking';
export { Dividend } from './income/Dividend';
export { PromoteDetail } from './income/PromoteDetail';

// Regional agents
export { AgentBenefit } from './agents/AgentBenefit';
export { AgentAreaList } from './agents/AgentAreaList';
export { AgentList } from './agents/AgentList';
export { AgentDetail } from './agents/AgentDetail';
export { AgentApply } from './agents/AgentApply';
export { AgentPEdit } from './agents/AgentPEdit';
export { AgentCEdit } from './agents/AgentCEdit';

// Invitations and name card
export { Boss } from './card/Boss';
export { BossList } from './card/BossList';
export { Invite } from './card/Invite';
export { Card } from './card/Card';
export { CreateCard } from './card/CreateCard';
