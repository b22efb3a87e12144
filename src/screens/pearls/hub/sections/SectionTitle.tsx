import {StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {hp, wp} from '@/utils/sizing';

export const SectionTitle = ({children}: {children: string}) => (
  <CustomText type="AEONIK_BLACK" accessibilityRole="header" line={1} style={styles.title}>
    {children}
  </CustomText>
);

const styles = StyleSheet.create({
  title: {
    flexShrink: 1,
    fontSize: wp(20),
    lineHeight: wp(24),
    color: pearlsTheme.text,
    // A text of one line is cut to its box, and Arabic dots hang below the line.
    paddingVertical: hp(4),
    marginVertical: -hp(4),
  },
});
