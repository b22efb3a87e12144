import {useRef} from 'react';
import type {LayoutChangeEvent, ScrollView} from 'react-native';

import {hp} from '@/utils/sizing';

/** Above the field, so that what comes before it tells where one is. */
const ROOM = hp(24);

/** Remembers where the fields of a card stand, and brings one of them into view. */
export function useFieldPlaces() {
  const scroll = useRef<ScrollView>(null);
  const cardY = useRef(0);
  const places = useRef(new Map<string, number>());
  return {
    scroll,
    placeCard: ({nativeEvent: {layout}}: LayoutChangeEvent) => {
      cardY.current = layout.y;
    },
    place: (key: string, y: number) => void places.current.set(key, y),
    showField: (key: string) =>
      scroll.current?.scrollTo({
        y: Math.max(0, cardY.current + (places.current.get(key) ?? 0) - ROOM),
        animated: true,
      }),
  };
}
