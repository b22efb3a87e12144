import {useText} from '@/hooks/useText';
import type {PlatformTileItem} from '@/records/homeRows';
import {useAppSelector} from '@/store/hooks';
import {globalValues} from '@/utils/globalValues';

import {useTilePress} from './useTilePress';

export type TileProps = {
  item: PlatformTileItem;
  /** Drawn as the tile that opens the sheet of all verticals, in place of its own. */
  isMore?: boolean;
  /** It stands in a row that scrolls. */
  isHorizontal?: boolean;
};

/** What both looks of a tile share: the face to show, and the props of its button. */
export function useTile(
  look: 'app' | 'platform',
  {item, isMore = false, isHorizontal = false}: TileProps,
) {
  const text = useText();
  const moreImage = useAppSelector(state => state.splash.splashData.images?.landing_platforms_more);
  const {press, isWaiting} = useTilePress(look, isHorizontal);
  const face: PlatformTileItem = isMore
    ? {name: text('bottom_nav_more', 'More'), image: moreImage}
    : item;
  const button = {
    accessibilityRole: 'button',
    // All that it shows: whoever steers by voice says what they read.
    accessibilityLabel: [face.name, face.badge?.label].filter(Boolean).join(' '),
    testID: `${isMore ? 'more' : item.name}_platform_button`,
    onPress: () => (isMore ? globalValues.platformModalRef?.open() : press(item)),
  } as const;
  return {face, button, isWaiting};
}
