import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CloseButton} from '@/components/buttons/CloseButton';
import {CustomText} from '@/components/CustomText';
import {BORDER} from '@/constants/palette';
import {hp} from '@/utils/sizing';

import BackArrowButton from './BackArrowButton';
import {usePageTitle} from './usePageTitle';

type Props = {
  titleName?: string;
  /** Instead of going back. */
  onPress?: () => void;
  isNoBack?: boolean;
  /** A cross in place of the arrow. */
  isClose?: boolean;
  isDivider?: boolean;
  isRight?: boolean;
  /** Shows with `isRight`. */
  rightComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  backStyle?: StyleProp<ViewStyle>;
};

/** The header of sheets and modal pages. */
export function TitleHeader({
  titleName,
  onPress,
  isNoBack = false,
  isClose = false,
  isDivider = true,
  isRight = false,
  rightComponent,
  containerStyle,
  backStyle,
}: Props) {
  usePageTitle(titleName);
  const Leave = isClose ? CloseButton : BackArrowButton;
  return (
    <>
      <View style={[styles.row, containerStyle]}>
        <View style={styles.side}>
          {!isNoBack && (
            <View style={backStyle}>
              <Leave onPress={onPress} />
            </View>
          )}
        </View>
        <CustomText
          type="H5"
          textAlign="center"
          accessibilityRole="header"
          aria-level={1}
          style={styles.title}>
          {titleName}
        </CustomText>
        <View style={[styles.side, styles.end]}>{isRight && rightComponent}</View>
      </View>
      {isDivider && <View style={styles.divider} />}
    </>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', paddingVertical: hp(17)},
  side: {width: '20%', alignItems: 'flex-start'},
  end: {alignItems: 'flex-end'},
  title: {width: '60%'},
  divider: {height: StyleSheet.hairlineWidth, backgroundColor: BORDER},
});
