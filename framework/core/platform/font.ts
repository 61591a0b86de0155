import { loadAsync } from 'expo-font';

/** Never fails: a family whose file is missing is rendered in the system's face. */
export const loadFont = (family: string, file: number) => loadAsync({ [family]: file }).catch(() => {});
