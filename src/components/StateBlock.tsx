import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {colors} from '@/constants/palette';
import {hp, wp} from '@/utils/sizing';

import {CustomText} from './CustomText';
import {Icon} from './Icon';

/** The picture of a state that has none of its own. */
export const StateIcon = ({name}: {name: string}) => (
  <View style={styles.disc}>
    <Icon name={name} size={wp(36)} color={colors.primary} />
  </View>
);

type Props = {
  icon: string;
  title: string;
  message?: string;
  /** The way on. */
  children?: ReactNode;
};

/** Why there is nothing to see here and what can be done, in the middle of the free space. */
export function StateBlock({icon, title, message, children}: Props) {
  return (
    <View style={styles.block}>
      <StateIcon name={icon} />
      <CustomText type="H4" textAlign="center" accessibilityRole="header">
        {title}
      </CustomText>
      {message ? (
        <CustomText
          type="P2_MEDIUM"
          textAlign="center"
          color={colors.TextUnselected}
          style={styles.message}>
          {message}
        </CustomText>
      ) : null}
      {children}
    </View>
  );
}

const DISC = wp(88);

const styles = StyleSheet.create({
  block: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: hp(8),
    padding: wp(32),
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    marginBottom: hp(12),
    borderRadius: DISC / 2,
    // Stands out from white pages and from grey ones.
    backgroundColor: '#EADDFB',
  },
  message: {maxWidth: wp(290)},
});
