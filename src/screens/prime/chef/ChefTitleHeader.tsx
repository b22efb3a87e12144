import {BadgePrime} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {PageHeading} from '@/components/headers/PageHeading';
import {useText} from '@/hooks/useText';
import {usePrimeTheme} from '@/screens/prime/usePrimeTheme';
import {normalize, wp} from '@/utils/sizing';

export function ChefTitleHeader({name}: {name: string}) {
  const text = useText();
  const {primary, secondary} = usePrimeTheme().text;
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <PageHeading
          type="AEONIK_BOLD"
          fontSize={normalize(28)}
          lineHeight={normalize(32)}
          color={primary}>
          {name}
        </PageHeading>
        <CustomText
          type="AEONIK_REGULAR"
          fontSize={normalize(16)}
          lineHeight={normalize(24)}
          color={secondary}>
          {text('chef', 'Chef')}
        </CustomText>
      </View>
      <BadgePrime size="small" style={styles.badge} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: wp(12), paddingHorizontal: wp(16)},
  words: {flex: 1},
  badge: {alignSelf: 'center'},
});
