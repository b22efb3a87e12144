import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import type {ExtraServices} from '@/records/flight';
import {wp} from '@/utils/sizing';

const ICONS = ['luggage', 'restaurant'];

/** What the fare brings along anyway. */
export const IncludedCard = ({title, items}: ExtraServices['included'][number]) => (
  <Card title={title} end={<Icon name="flight" size={wp(20)} color={colors.primary} />}>
    {items.map(({icon = '', text}) => (
      <View key={text} style={styles.row}>
        <Icon
          name={ICONS.includes(icon) ? icon : 'check'}
          size={wp(18)}
          color={colors.TextUnselected}
        />
        <CustomText type="P2" color={colors.TextSelected} style={styles.text}>
          {text}
        </CustomText>
      </View>
    ))}
  </Card>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  text: {flex: 1},
});
