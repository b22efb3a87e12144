import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {useVerticalTheme} from '@/components/theme';
import {PRIMARY} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {CartProduct} from '@/records/cart';
import {GetFreeQuantity} from '@/utils/price/freeQuantity';
import {wp} from '@/utils/sizing';

import {LinePicture} from './LinePicture';

/** The free units that come with a line. They follow its quantity, so the row has no controls. */
export function BxGxItem({RowItem: line}: {RowItem: CartProduct}) {
  const text = useText();
  const {theme} = useVerticalTheme();
  return (
    <View style={styles.row}>
      <LinePicture line={line} />
      <View style={styles.texts}>
        <CustomText type="P2_BOLD" color={theme.text.primary} line={2}>
          {line.name}
        </CustomText>
        <CustomText type="P2_MEDIUM" color={PRIMARY}>
          {`${GetFreeQuantity(line)} ${text('cart_free_units', 'free')}`}
        </CustomText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: wp(12), paddingVertical: 14, paddingHorizontal: wp(16)},
  texts: {flex: 1, gap: 3},
});
