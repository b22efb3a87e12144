/*
 * Titles the similar products view and gives its header button one action.
 */
import {StyleSheet} from 'react-native';

import {TitleHeader} from '@/components/headers/TitleHeader';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

export function SimilarHeader({onBack, onClose}: {onBack?: () => void; onClose: () => void}) {
  const text = useText();
  // With `onBack` the button returns to the former view; without it, the same button closes the
  // whole sheet.
  return (
    <TitleHeader
      titleName={text('similar_products', 'Similar Products')}
      onPress={onBack ?? onClose}
      isDivider={false}
      containerStyle={styles.header}
    />
  );
}

const styles = StyleSheet.create({
  header: {paddingHorizontal: wp(16), paddingTop: 0, paddingBottom: hp(12)},
});
