// Wallet and withdrawal
export { Wallet } from './withdraw/Wallet';
export { WalletAmount } from './withdraw/WalletAmount';
export { Withdrawal } from './withdraw/Withdrawal';
export { BillInfo } from './withdraw/BillInfo';
export { BankCard } from './withdraw/BankCard';
export { CommissionToPoint } from './withdraw/CommissionToPoint';

// Ledgers
export { IncomeDetail } from './ledger/IncomeDetail';
export { Bill } from './ledger/Bill';
export { Commission, DirectCommission } from './ledger/Commission';
export { Residual } from './ledger/Residual';
export { Balance } from './ledger/Balance';
export { Revenue } from './ledger/Revenue';

// Rewards
export { FreeIncome } from './reward/FreeIncome';
export { FriendIncome } from './reward/FriendIncome';
