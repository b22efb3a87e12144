import {StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';

/** A run inside a small text. */
export const TermsLink = ({children, onPress}: {children: string; onPress: () => void}) => (
  <CustomText
    accessibilityRole="link"
    type="P3_MEDIUM"
    color={colors.app.pro.main}
    onPress={onPress}
    style={styles.link}>
    {children}
  </CustomText>
);

const styles = StyleSheet.create({link: {textDecorationLine: 'underline'}});
