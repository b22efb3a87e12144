import {useFonts} from 'expo-font';
import {Platform} from 'react-native';

/** False until texts can be drawn. A font that fails to load must not keep the customer out. */
export function useAppFonts(files: Record<string, number>): boolean {
  const [loaded, error] = useFonts(files);
  return loaded || error !== null;
}

/** For code: the system's own. */
export const MONOSPACED = Platform.OS === 'ios' ? 'Menlo' : 'monospace';
