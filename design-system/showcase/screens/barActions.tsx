/*
 * Builds four ready-made actions, each with an icon and a label in the chosen language, for the
 * bar samples to pick from. They share one empty press handler.
 */
import type {ToolBarAction} from '../../components/nav-bar/ToolBar';
import {Cross} from '../../icons/Cross';
import {Deals} from '../../icons/Deals';
import {Search} from '../../icons/Search';
import {Star} from '../../icons/Star';

/** Sample actions for bars; a press does nothing. */
export function barActions(arabic: boolean) {
  const onPress = () => {};
  // `satisfies` checks each entry against ToolBarAction but keeps the exact keys, so callers can
  // destructure `search` or `close` and a misspelt name fails to compile.
  return {
    search: {icon: <Search />, accessibilityLabel: arabic ? 'بحث' : 'Search', onPress},
    favourite: {icon: <Star />, accessibilityLabel: arabic ? 'المفضلة' : 'Favourite', onPress},
    deals: {icon: <Deals />, accessibilityLabel: arabic ? 'العروض' : 'Deals', onPress},
    close: {icon: <Cross />, accessibilityLabel: arabic ? 'إغلاق' : 'Close', onPress},
  } satisfies Record<string, ToolBarAction>;
}
