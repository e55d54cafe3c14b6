import { ApiError } from '@/shell/api';
import { getWebConfig } from '@/shell/webConfig';
import { useLoad } from '../hooks';

/** A platform without any settings is no fault here: `minimumCheck` does without them. */
const load = () => getWebConfig().catch((error) => (error instanceof ApiError ? Promise.reject(error) : undefined));

/** The settings for `minimumCheck`, reloaded whenever the form gains focus. */
export const useWithdrawSettings = () => useLoad(load, [], { onFocus: true }).value;
