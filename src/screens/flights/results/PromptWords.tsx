import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {hp, wp} from '@/utils/sizing';

import {ClockIcon, type FlightDrawing, FlightSearchIcon, NoFlights} from './flightDrawings';

const DRAWINGS: Record<string, FlightDrawing> = {
  clock: ClockIcon,
  search: FlightSearchIcon,
  none: NoFlights,
};

type Props = {drawing: 'clock' | 'search' | 'none'; title: string; message: string};

/** What a prompt about the results says. */
export function PromptWords({drawing, title, message}: Props) {
  const Drawing = DRAWINGS[drawing] ?? ClockIcon;
  return (
    <View style={styles.block}>
      <Drawing size={wp(87)} />
      <CustomText
        type="H4"
        textAlign="center"
        accessibilityRole="header"
        color={colors.TextSelected}>
        {title}
      </CustomText>
      <CustomText type="P1" textAlign="center" color={colors.TextUnselected} style={styles.message}>
        {message}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {alignItems: 'center', gap: hp(8), paddingVertical: hp(16), paddingHorizontal: wp(24)},
  message: {maxWidth: wp(300)},
});
