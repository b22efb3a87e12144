import {StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {useProductDetailsContext} from '@/screens/product/state/productDetailsContext';
import {wp} from '@/utils/sizing';

/** The title of the suggestion grid. */
export function SuggestionListHeader() {
  const {theme} = useVerticalTheme();
  const {suggestion} = useProductDetailsContext().state;
  return suggestion?.title && suggestion.items.length > 0 ? (
    <CustomText
      accessibilityRole="header"
      type="ABC_GRAVITY_20"
      color={theme.text.primary}
      style={styles.title}>
      {suggestion.title}
    </CustomText>
  ) : null;
}

const styles = StyleSheet.create({
  title: {paddingHorizontal: wp(16), paddingTop: wp(12), paddingBottom: wp(4)},
});
