import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import type {Card} from '@/records/common';
import {wp} from '@/utils/sizing';

export const BenefitList = ({title, benefits}: {title?: string; benefits: Card[]}) =>
  benefits.length === 0 ? null : (
    <View style={styles.list}>
      {title ? (
        <CustomText type="H4" accessibilityRole="header">
          {title}
        </CustomText>
      ) : null}
      {benefits.map((benefit, index) => (
        <BenefitCard key={index} {...benefit} />
      ))}
    </View>
  );

const BenefitCard = ({image, title, description}: Card) => (
  <View style={styles.card}>
    <View style={[styles.tile, {backgroundColor: colors.app.pro.lighter}]}>
      {image ? <Picture source={{uri: image}} resizeMode="contain" style={styles.picture} /> : null}
    </View>
    <View style={styles.texts}>
      <CustomText type="P1_BOLD" line={1}>
        {title}
      </CustomText>
      <CustomText type="P2" line={2} color={colors.TextUnselected}>
        {description}
      </CustomText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  list: {gap: 14},
  card: {flexDirection: 'row', alignItems: 'center', gap: 12},
  tile: {width: wp(54), height: wp(54), padding: 4, borderRadius: 16},
  picture: {flex: 1},
  texts: {flex: 1, gap: 2},
});
