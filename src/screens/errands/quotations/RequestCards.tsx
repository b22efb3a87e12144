import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import type {ErrandDetail} from '@/records/errand';
import {hp, normalize, wp} from '@/utils/sizing';

/** Where the request stands, in the back end's words. */
export function RequestStatus({image_placed, order}: Pick<ErrandDetail, 'image_placed' | 'order'>) {
  return (
    <Card style={styles.status}>
      <Picture source={image_placed} style={styles.picture} />
      <View aria-live="polite" style={styles.words}>
        <CustomText
          type="H3"
          textAlign="center"
          accessibilityRole="header"
          color={colors.TextSelected}>
          {order.title}
        </CustomText>
        <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
          {order.subtitle}
        </CustomText>
      </View>
    </Card>
  );
}

type Item = ErrandDetail['order']['items'][number];

const quantityOf = ({quantity}: Item) => (isRTL() ? ` x${quantity}` : `${quantity}x`);

export function RequestedItems({items}: {items: Item[]}) {
  const text = useText();
  return (
    items.length > 0 && (
      <Card title={text('quotation_list', 'Your list')}>
        {items.map((item, index) => (
          <View key={index} style={styles.item}>
            <CustomText type="P2_BOLD" color={colors.primary}>
              {quantityOf(item)}
            </CustomText>
            <CustomText type="P2" color="#757E90" style={styles.fill}>
              {item.item_desc}
            </CustomText>
          </View>
        ))}
      </Card>
    )
  );
}

const styles = StyleSheet.create({
  status: {padding: 0, overflow: 'hidden'},
  picture: {aspectRatio: 2, borderRadius: normalize(24)},
  words: {gap: 4, paddingHorizontal: wp(24), paddingTop: hp(4), paddingBottom: hp(20)},
  item: {flexDirection: 'row', gap: wp(8)},
  fill: {flex: 1},
});
