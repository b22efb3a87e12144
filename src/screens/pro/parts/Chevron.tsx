import Animated, {useAnimatedStyle} from 'react-native-reanimated';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';

import {useOpening} from './Reveal';

/** Points down, and turns up while its row is open. The row takes the tap. */
export function Chevron({isOpen}: {isOpen: boolean}) {
  const progress = useOpening(isOpen);
  const turning = useAnimatedStyle(() => ({transform: [{rotate: `${progress.get() * 180}deg`}]}));
  return (
    <Animated.View style={turning}>
      <CircleButtonV2 size="small" iconName="ri-arrow-down-s-line" />
    </Animated.View>
  );
}
