import type {ReactElement} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import type {PickedExtra} from '@/records/productDetails';
import {normalize, wp} from '@/utils/sizing';

import {TileGrid} from './TileGrid';

type Props = {extras: PickedExtra[]; onToggle?: (index: number) => void};

function Block({
  title,
  columns,
  children,
}: {
  title: string;
  columns: number;
  children: ReactElement[];
}) {
  const {theme} = useVerticalTheme();
  return children.length === 0 ? null : (
    <View style={styles.block}>
      <CustomText accessibilityRole="header" type="H4" color={theme.text.primary}>
        {title}
      </CustomText>
      <TileGrid columns={columns}>{children}</TileGrid>
    </View>
  );
}

/** Black would not show on the dark page. */
const chosenColor = (isPrime: boolean) => (isPrime ? colors.primary : colors.black);

export function Addons({extras, onToggle}: Props) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const {theme, isPrime} = useVerticalTheme();
  return (
    <Block title={text('Addons_Items')} columns={4}>
      {extras.map(({name_english, price, added}, index) => (
        <Pressable
          key={index}
          accessibilityRole="checkbox"
          aria-checked={added}
          aria-label={`${name_english}, ${currency(price)}`}
          onPress={() => onToggle?.(index)}
          style={styles.addon}>
          <View style={[styles.tile, {backgroundColor: added ? chosenColor(isPrime) : theme.card}]}>
            <CustomText type="P3_BOLD" line={1} color={added ? colors.white : theme.text.secondary}>
              {currency(price)}
            </CustomText>
          </View>
          <CustomText
            type={added ? 'P3_BOLD' : 'P3'}
            line={2}
            textAlign="center"
            color={theme.text.primary}>
            {name_english}
          </CustomText>
        </Pressable>
      ))}
    </Block>
  );
}

export function Removals({extras, onToggle}: Props) {
  const text = useText();
  const {theme, isPrime} = useVerticalTheme();
  return (
    <Block title={text('Remove_Items')} columns={3}>
      {extras.map(({name_english, added}, index) => (
        <Pressable
          key={index}
          accessibilityRole="checkbox"
          aria-checked={added}
          aria-label={name_english}
          onPress={() => onToggle?.(index)}
          style={[styles.tile, {backgroundColor: added ? chosenColor(isPrime) : theme.card}]}>
          <CustomText
            type="P2_MEDIUM"
            line={1}
            del={added}
            color={added ? colors.white : theme.text.primary}>
            {name_english}
          </CustomText>
        </Pressable>
      ))}
    </Block>
  );
}

const styles = StyleSheet.create({
  block: {gap: wp(12)},
  addon: {gap: wp(6), maxWidth: wp(78)},
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    height: wp(48),
    paddingHorizontal: wp(4),
    borderRadius: normalize(16),
  },
});
