import {useEffectEvent, useLayoutEffect, useRef} from 'react';

import {useAnimatedList} from '@/screens/vendorPage/menu/model/AnimatedListProvider';
import {SECTION_SIZES} from '@/screens/vendorPage/menu/model/constants';
import {isOneAtATime, type SectionStart} from '@/screens/vendorPage/menu/model/menuLayout';
import {useRouteVendorId, useVendorParams} from '@/shop/useVendorOf';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {getSelectedCategory} from '@/store/vendor/menuSelectors';
import {setSelectedCategory} from '@/store/vendor/vendorProductlistSlice';
import {SCREEN_HEIGHT} from '@/utils/sizing';

import type {ListHandle} from './useListHandle';

/** Further than this a glide would only show rows that are not drawn yet. */
const LONGEST_GLIDE = 2 * SCREEN_HEIGHT;

/** Ties strip and list together: a tap leads the list to its title, and the strip follows free scrolling. */
export function useCategoryScroll(handle: ListHandle, starts: SectionStart[]) {
  const {list, stripOffset, showFirstRows} = handle;
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const vendor_id = useRouteVendorId();
  const showsOne = isOneAtATime(useVendorParams());
  const {scrollOffset} = useAnimatedList();
  /** Where a tap has sent the list. The strip keeps the tapped entry while the list comes closer. */
  const aim = useRef<{start: number; distance: number}>(undefined);

  function goTo(id: number | null, mayGlide: boolean) {
    const start = starts.find(one => one.id === id)?.offset;
    if (start !== undefined) {
      const offset = stripOffset.current + start;
      const distance = Math.abs(offset - scrollOffset.get());
      aim.current = {start, distance};
      list.current?.scrollToOffset({offset, animated: mayGlide && distance < LONGEST_GLIDE});
    }
  }

  function chooseCategory(id: number | null) {
    dispatch(setSelectedCategory({vendor_id, id}));
    if (showsOne || id === null) {
      aim.current = {start: 0, distance: Infinity};
      return showFirstRows();
    }
    return goTo(id, true);
  }

  function onScroll(offset: number) {
    const belowStrip = offset - stripOffset.current;
    if (aim.current) {
      const distance = Math.abs(aim.current.start - belowStrip);
      aim.current = distance <= aim.current.distance + 1 ? {...aim.current, distance} : undefined;
    }
    if (showsOne || aim.current) {
      return;
    }
    const {id} =
      starts.findLast(one => one.offset <= belowStrip + SECTION_SIZES.HEADER) ?? starts[0] ?? {};
    if (id !== undefined && id !== getSelectedCategory(readState(), vendor_id)) {
      dispatch(setSelectedCategory({vendor_id, id}));
    }
  }

  // The category that the page was opened for. Read at once: a list that was scrolled down before this
  // menu came tells its way back to the top first, and the strip would follow it.
  const hasRows = starts.length > 0;
  const readSelected = useEffectEvent(() => getSelectedCategory(readState(), vendor_id));
  const show = useEffectEvent((id: number | null) => {
    if (id !== null && id !== starts[0]?.id) {
      dispatch(setSelectedCategory({vendor_id, id}));
      goTo(id, false);
    }
  });
  useLayoutEffect(() => {
    const selected = readSelected();
    const frame = hasRows ? requestAnimationFrame(() => show(selected)) : 0;
    return () => cancelAnimationFrame(frame);
  }, [hasRows]);

  return {
    chooseCategory,
    onScroll,
    onScrollBeginDrag: () => {
      aim.current = undefined;
    },
  };
}
