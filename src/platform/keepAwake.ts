import { useKeepAwake as useLock } from 'expo-keep-awake';

/** The screen stays on while the component lives. Browsers may refuse that; then there is nothing to give back. */
export const useKeepAwake = () => useLock(undefined, { suppressDeactivateWarnings: true });
