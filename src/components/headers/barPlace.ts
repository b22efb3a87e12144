import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {hp, wp} from '@/utils/sizing';

/** The row of every page's bar: the arrow and the title keep their place from page to page. */
export const BAR_ROW = wp(40);
export const BAR_SIDE = wp(16);
export const BAR_END = hp(12);
export const BAR_CURVE = hp(24);

/** Where that row begins, clear of the system's bar. */
export const useBarTop = () => Math.max(hp(20), useSafeAreaInsets().top);

/** Where the page begins below it. */
export const useBarBottom = () => useBarTop() + BAR_ROW + BAR_END;
