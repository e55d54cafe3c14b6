// Only what most screens need: all that is named here is part of the start's script.
export { useLoad } from './useLoad';
export { usePagedList } from './usePagedList';
export { markChanged, markRefused, useRefreshFlag } from './useRefreshFlag';
export { useRefocus } from './useRefocus';
export { useSubmit } from './useSubmit';
export { useCountdown } from './useCountdown';
export { useStableCallbacks } from './useStableCallbacks';
