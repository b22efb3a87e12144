import {StyleSheet, TouchableOpacity, View} from 'react-native';
import Svg, {Circle, Path} from 'react-native-svg';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {Reveal} from '@/components/Reveal';
import {useText} from '@/hooks/useText';
import type {PearlBubble} from '@/records/pearls';
import {Fire} from '@/screens/pearls/look/Fire';
import {ForwardChevron} from '@/screens/pearls/look/ForwardChevron';
import {mirrored} from '@/screens/pearls/look/mirrored';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {hp, normalize, wp} from '@/utils/sizing';

import {useBubble} from './useBubble';

const FROST = 'rgba(255, 255, 255, 0.6)';

/** The tail that makes the pill a thought of the pearl above it. Its half disc ends at 14. */
const Thinking = () => (
  <View style={[styles.tail, mirrored]}>
    <Svg width={22} height={24} viewBox="0 0 22 24">
      <Path d="M3 14a8 8 0 0 1 16 0Z" fill={FROST} />
      <Circle cx={3} cy={3} r={3} fill={FROST} />
    </Svg>
  </View>
);

export function Bubble({bubble}: {bubble: PearlBubble}) {
  const text = useText();
  const {handleOnBubblePress} = useBubble();
  return (
    // For screen readers the button inside is the control: a browser allows no button in a button.
    <TouchableOpacity
      accessible={false}
      activeOpacity={0.8}
      onPress={handleOnBubblePress}
      style={styles.place}>
      <Reveal index={2} style={styles.pill}>
        <Thinking />
        <View style={styles.words}>
          {bubble.fire ? <Fire /> : null}
          <CustomText
            type="AEONIK_MEDIUM"
            enableHighlight
            line={1}
            fontSize={normalize(14)}
            color={pearlsTheme.text}
            style={styles.text}>
            {bubble.text}
          </CustomText>
        </View>
        {bubble.type === 'info' ? (
          <CircleButtonV2
            variant="surface_secondary"
            Icon={ForwardChevron}
            iconSize={hp(16)}
            accessibilityLabel={text('pearls_learn_more', 'Learn more')}
            onPress={handleOnBubblePress}
          />
        ) : (
          <ButtonV2 variant="secondary" size="x" onPress={handleOnBubblePress} style={styles.order}>
            {text('order', 'Order')}
          </ButtonV2>
        )}
      </Reveal>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  place: {alignSelf: 'center', maxWidth: wp(343), marginTop: hp(8), marginBottom: hp(24)},
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: hp(8),
    paddingStart: hp(16),
    paddingEnd: hp(4),
    paddingVertical: hp(4),
    borderRadius: 100,
    backgroundColor: FROST,
  },
  tail: {position: 'absolute', start: wp(100), top: -14},
  words: {flexDirection: 'row', alignItems: 'center', gap: hp(4), flexShrink: 1},
  text: {flexShrink: 1},
  order: {backgroundColor: 'rgba(0, 0, 0, 0.04)'},
});
