import {
  primitiveSize,
  semanticCornerRadius,
  semanticSpacing,
  typography,
} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {Picture} from '@/components/Picture';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import {useText} from '@/hooks/useText';
import type {ShoppingList} from '@/records/shoppingList';
import {itemCount} from '@/screens/shoppingList/pieces/itemCount';
import {useAppSelector} from '@/store/hooks';
import {selectAllVendorChips} from '@/store/shoppingList/selectors';

const {component, layout, section} = semanticSpacing;

export function ListHeader({list}: {list: ShoppingList}) {
  const text = useText();
  const backgroundColor = useDesignSystem().colors['surface/secondary'];
  const vendor = useAppSelector(selectAllVendorChips).find(({id}) => id === list.vendor_id);
  // A shared list comes without the vendors.
  const sample = list.items[0]?.product;
  const facts = [itemCount(list.items.length, text), vendor?.name ?? sample?.vendor_name];
  return (
    <View style={styles.header}>
      <Picture
        source={vendor?.logo ?? sample?.vendor_logo ?? sample?.restaurant_icon}
        style={[styles.logo, {backgroundColor}]}
      />
      <View style={styles.texts}>
        <TokenText type={typography.title.page} accessibilityRole="header">
          {list.name}
        </TokenText>
        {list.description ? (
          <TokenText type={typography.bodyM.regular}>{list.description}</TokenText>
        ) : null}
        <TokenText type={typography.bodyS.regular} color="text/secondary">
          {facts.filter(Boolean).join(' · ')}
        </TokenText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {gap: section.m, padding: layout.m, paddingTop: layout.xs},
  logo: {
    width: primitiveSize[80],
    height: primitiveSize[80],
    borderRadius: semanticCornerRadius.container.l,
  },
  texts: {gap: component.xs},
});
