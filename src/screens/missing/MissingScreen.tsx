import {ButtonPrimary} from '@brevant/design-system';
import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';

/** What a customer sees of a page that has not been built yet. */
export default function MissingScreen() {
  const text = useText();
  const navigation = useNavigation();
  return (
    <View style={styles.page}>
      <CustomText type="H3" textAlign="center">
        {text('page_missing_title')}
      </CustomText>
      <CustomText type="P1" textAlign="center">
        {text('page_missing_text')}
      </CustomText>
      <ButtonPrimary label={text('go_back')} onPress={() => navigation.goBack()} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    backgroundColor: colors.background,
  },
});
