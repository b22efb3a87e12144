import {StyleSheet, View} from 'react-native';

import {WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

import {CustomText} from './CustomText';
import {Icon} from './Icon';

/** Makes a card one button, which a screen reader reads by its texts. */
export function useTrackButton() {
  const text = useText();
  return {
    role: 'button',
    testID: 'go_to_track_button',
    accessibilityHint: text('home_track_hint', 'press to go tracking page'),
  } as const;
}

export function ChevronPill({label, color, ink}: {label: string; color: string; ink?: string}) {
  return (
    <View style={styles.pill}>
      <CustomText type="P2_MEDIUM" color={ink} style={styles.label}>
        {label}
      </CustomText>
      <Icon name={isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line'} size={18} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: wp(6),
    paddingStart: wp(12),
    paddingEnd: wp(6),
    borderRadius: wp(20),
    backgroundColor: WHITE,
  },
  label: {textTransform: 'capitalize'},
});
