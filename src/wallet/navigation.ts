import type { Id } from '@/shell/api/endpoint';
import { NavigationService } from '@/shell/navigation/service';
import { BusinessTypeEnum } from '@/widgets/enums';

export const ownMoney = { businessType: BusinessTypeEnum.USER };

/** From a URL, `businessType` is a string or missing; the default is the user's own money. */
export const businessTypeOf = (params: { businessType?: Id }) => Number(params.businessType) || BusinessTypeEnum.USER;

export const goToWithdrawal = () => NavigationService.navigate('Withdrawal', ownMoney);
export const goToWithdrawRecords = () => NavigationService.navigate('IncomeDetail', ownMoney);
export const goToCommission = () => NavigationService.navigate('Commission');
