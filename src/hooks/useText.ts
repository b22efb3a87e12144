import i18n from '@/i18n';
import {useAppSelector} from '@/store/hooks';
import {selectLocale} from '@/store/splash/splashSlice';
import {textOf} from '@/store/splash/texts';

/**
 * Gives the function that looks up a text: in the server's table, then among the app's own, and
 * last the English text at hand.
 */
export function useText() {
  const table = useAppSelector(selectLocale);
  return (key: string, english = '') => textOf(table, key) ?? i18n.t(key) ?? english;
}
