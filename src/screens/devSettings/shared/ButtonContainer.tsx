import {Children, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';

type Props = {
  children: ReactNode;
  containerHeading?: string;
  /** A thin line between the rows. */
  addSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A titled card of menu rows. */
export function ButtonContainer({children, containerHeading, addSeparator = false, style}: Props) {
  const rows = Children.toArray(children);
  return (
    <View style={styles.block}>
      {containerHeading ? (
        <CustomText type="P1_BOLD" accessibilityRole="header">
          {containerHeading}
        </CustomText>
      ) : null}
      <View style={[styles.card, style]}>
        {rows.length > 1
          ? rows.map((row, index) => (
              <View key={index} style={addSeparator && index > 0 && styles.separated}>
                {row}
              </View>
            ))
          : rows}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {gap: 8},
  card: {borderRadius: 24, overflow: 'hidden', backgroundColor: colors.white},
  separated: {borderTopWidth: 1, borderTopColor: colors.grey.light},
});
