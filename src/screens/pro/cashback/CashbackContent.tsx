import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import type {ProCashback} from '@/records/pro';
import {Block} from '@/screens/pro/parts/Block';

export function CashbackContent({cashback}: {cashback: ProCashback}) {
  const {header_image, title, subtitle, description, terms_and_conditions: terms} = cashback;
  const [areTermsOpen, setTermsOpen] = useState(false);
  return (
    <>
      <Picture
        source={{uri: header_image}}
        style={[styles.picture, {backgroundColor: colors.app.pro.light}]}
      />
      <Block>
        <View style={styles.handle} />
        <CustomText type="H2" accessibilityRole="header">
          {title}
        </CustomText>
        <CustomText type="P1_BOLD" color={colors.app.pro.main}>
          {subtitle}
        </CustomText>
        <CustomText type="P2" color={colors.TextUnselected}>
          {description}
        </CustomText>
      </Block>
      {terms && (
        <Block>
          <Pressable
            accessibilityRole="button"
            aria-expanded={areTermsOpen}
            hitSlop={16}
            onPress={() => setTermsOpen(!areTermsOpen)}
            style={styles.row}>
            <CustomText type="P1_MEDIUM">{terms.title}</CustomText>
            <Icon name={areTermsOpen ? 'arrow-up-s-line' : 'arrow-down-s-line'} />
          </Pressable>
          {areTermsOpen &&
            terms.items.map((item, index) => (
              <CustomText
                key={index}
                type="P2"
                color={colors.TextUnselected}>{`${index + 1}. ${item}`}</CustomText>
            ))}
        </Block>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  picture: {aspectRatio: 1.6, marginBottom: -24},
  handle: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    borderRadius: 2,
    backgroundColor: colors.grey.dark,
  },
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12},
});
