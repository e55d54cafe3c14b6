export { useLoad } from './useLoad';
export { usePagedList } from './usePagedList';
export { useRefreshFlag } from './useRefreshFlag';
export { useRefocus } from './useRefocus';
export { useSubmit } from './useSubmit';
