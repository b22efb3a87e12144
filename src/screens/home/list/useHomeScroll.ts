import {useEffect, useEffectEvent, useRef} from 'react';
import {useAnimatedReaction} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import type {ListRef} from '@/components/List';
import {onAppEvent} from '@/device/appEvents';
import {useAnimationContext} from '@/screens/home/header/AnimationProvider';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setIsflatListRef} from '@/store/listing/filterSlice';
import {setTreasureItemVisible} from '@/store/treasure/treasureSlice';

enum TreasureBucket {
  TOP = 0,
  ROWS = 1,
  FAR_DOWN = 3,
}

function treasureScrollBucket(offset: number): TreasureBucket {
  'worklet';
  return (offset < 500 ? 0 : 1) + (offset > 2000 ? 2 : 0);
}

/** The treasure floats over the rows, but leaves the customer alone who browses the vendors. */
function useTreasureScroll() {
  const dispatch = useAppDispatch();
  const {offset} = useAnimationContext();
  const showsOnTop = useAppSelector(state => state.splash.splashData.showTreasureOnTop === true);
  const handleScroll = (bucket: TreasureBucket) => {
    const isVisible = bucket === TreasureBucket.TOP ? showsOnTop : bucket === TreasureBucket.ROWS;
    dispatch(setTreasureItemVisible(isVisible));
  };
  useAnimatedReaction(
    () => treasureScrollBucket(offset.get()),
    (now, before) => before !== null && now !== before && scheduleOnRN(handleScroll, now),
  );
}

/** Moves the list: to its top at a tap on the home tab, to the chips when a filter was chosen. */
export function useHomeScroll(chipsIndex: number) {
  const dispatch = useAppDispatch();
  const list = useRef<ListRef>(null);
  const wantsChips = useAppSelector(state => state.filter.isflatListRef);
  useTreasureScroll();

  useEffect(() => onAppEvent('onHomeTapped', () => list.current?.scrollToOffset({offset: 0})), []);

  const showChips = useEffectEvent(() => list.current?.scrollToIndex({index: chipsIndex}));
  useEffect(() => {
    if (wantsChips) {
      showChips();
      dispatch(setIsflatListRef(false));
    }
  }, [dispatch, wantsChips]);

  return list;
}
