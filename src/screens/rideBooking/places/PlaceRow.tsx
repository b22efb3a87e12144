import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {type Drawing, IconOrDrawing} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {hp, wp} from '@/utils/sizing';

type Props = {
  icon: string | Drawing;
  title: string;
  below?: string;
  /** How much of a long title and of the line below it shows. */
  lines?: [title: number, below: number];
  onPress: () => void;
  /** Buttons of their own, beside what can be pressed. */
  end?: ReactNode;
  /** Belongs to the row and is pressed with it. */
  mark?: ReactNode;
};

/** A place to ride to, in the lists of saved and suggested places. */
export function PlaceRow({icon, title, below, lines = [2, 1], onPress, end, mark}: Props) {
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={[title, below].filter(Boolean).join(', ')}
        onPress={onPress}
        style={({pressed}) => [styles.row, styles.fill, pressed && styles.pressed]}>
        <View style={styles.badge}>
          <IconOrDrawing icon={icon} size={wp(20)} color={colors.TextSelected} />
        </View>
        <View style={styles.texts}>
          <CustomText type="P2_MEDIUM" line={lines[0]} color={colors.TextSelected}>
            {title}
          </CustomText>
          {below ? (
            <CustomText type="P3_MEDIUM" line={lines[1]} color={colors.secondary.light}>
              {below}
            </CustomText>
          ) : null}
        </View>
        {mark}
      </Pressable>
      {end}
    </View>
  );
}

export const PlaceLine = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  fill: {flex: 1, paddingVertical: hp(10)},
  pressed: {opacity: 0.6},
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(40),
    height: wp(40),
    borderRadius: wp(20),
    backgroundColor: colors.background,
  },
  texts: {flex: 1, gap: 2},
  line: {height: 1, marginStart: wp(52), backgroundColor: colors.background},
});
