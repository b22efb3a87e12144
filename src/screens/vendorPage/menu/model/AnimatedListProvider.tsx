import {createContext, type ReactNode, use, useState} from 'react';
import {
  clamp,
  type DerivedValue,
  makeMutable,
  type SharedValue,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';

import {useVendorParams} from '@/shop/useVendorOf';

/** No animation of the page goes on beyond this offset. */
const FOLLOWED_TO = 400;

type AnimatedList = {
  /** The list writes its offset here. */
  scrollOffset: SharedValue<number>;
  /** The same within 0 to 400, for the page's animations. */
  scrollY: DerivedValue<number>;
  /** The back end filters and pages this menu. */
  hasIDFilterEnabled: boolean;
};

const atRest = makeMutable(0);
const AnimatedListContext = createContext<AnimatedList>({
  scrollOffset: makeMutable(0),
  scrollY: atRest,
  hasIDFilterEnabled: false,
});

export const useAnimatedList = () => use(AnimatedListContext);

export function AnimatedListProvider({children}: {children: ReactNode}) {
  const {filters, passedDetails} = useVendorParams();
  const [hasIDFilterEnabled] = useState(
    Boolean(filters?.length || passedDetails?.vendor_has_filters),
  );
  const scrollOffset = useSharedValue(0);
  const scrollY = useDerivedValue(() => clamp(scrollOffset.get(), 0, FOLLOWED_TO));
  return (
    <AnimatedListContext value={{scrollOffset, scrollY, hasIDFilterEnabled}}>
      {children}
    </AnimatedListContext>
  );
}
