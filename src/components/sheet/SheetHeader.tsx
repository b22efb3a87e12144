import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

export type SheetTitle = {
  title: string;
  subtitle?: string;
  /** A word before the title, such as "Reset". */
  action?: {label: string; onPress: () => void};
};

type Props = SheetTitle & {
  /** Without it the sheet has no cross. */
  onClose?: () => void;
  /** Below the title: a search field, steps. */
  children?: ReactNode;
};

/** The head of a sheet: what it is about, and the way out. `Sheet` draws it for its `title`. */
export function SheetHeader({title, subtitle, action, onClose, children}: Props) {
  const text = useText();
  const side = [styles.side, action && styles.wideSide];
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <View style={side}>
          {action && (
            <Pressable accessibilityRole="button" hitSlop={12} onPress={action.onPress}>
              <CustomText type="P2_BOLD" line={1} color={colors.primary}>
                {action.label}
              </CustomText>
            </Pressable>
          )}
        </View>
        <CustomText
          type="P1_SB"
          line={2}
          textAlign="center"
          accessibilityRole="header"
          color={colors.TextSelected}
          style={styles.title}>
          {title}
        </CustomText>
        <View style={[side, styles.end]}>
          {onClose && (
            <CircleButtonV2
              iconName="close-line"
              accessibilityLabel={text('close', 'Close')}
              onPress={onClose}
            />
          )}
        </View>
      </View>
      {subtitle ? (
        <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
          {subtitle}
        </CustomText>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {gap: hp(4), paddingBottom: hp(12), paddingHorizontal: wp(16)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(8), minHeight: wp(40)},
  side: {width: wp(40), alignItems: 'flex-start'},
  wideSide: {width: wp(72)},
  end: {alignItems: 'flex-end'},
  title: {flex: 1},
});
