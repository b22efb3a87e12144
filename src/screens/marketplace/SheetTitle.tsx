import {StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {wp} from '@/utils/sizing';

export const SheetTitle = ({title}: {title: string}) => (
  <CustomText type="H4" line={1} textAlign="center" accessibilityRole="header" style={styles.title}>
    {title}
  </CustomText>
);

const styles = StyleSheet.create({
  title: {paddingHorizontal: wp(16), paddingTop: wp(4), paddingBottom: wp(16)},
});
