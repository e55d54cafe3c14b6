import { useKeepAwake as useLock } from 'expo-keep-awake';

/** The screen stays on while the component is mounted. Browsers may refuse; then there is no lock to release. */
export const useKeepAwake = () => useLock(undefined, { suppressDeactivateWarnings: true });
