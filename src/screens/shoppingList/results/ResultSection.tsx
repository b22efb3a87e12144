import {
  ButtonIconSecondary,
  ButtonSecondary,
  ChevronForward,
  semanticCornerRadius,
  semanticSize,
  semanticSpacing,
  typography,
} from '@brevant/design-system';
import {Pressable, StyleSheet, View} from 'react-native';

import {Icon} from '@/components/Icon';
import {List} from '@/components/List';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import {numbered} from '@/screens/shoppingList/pieces/numbered';
import {type OfferActions, OfferedProduct} from '@/screens/shoppingList/pieces/OfferedProduct';
import {
  CARD_WIDTH,
  ProductCardGrocerySkeleton,
} from '@/screens/shoppingList/pieces/ProductCardGrocery';
import {useAppSelector} from '@/store/hooks';
import {selectIsSearching} from '@/store/shoppingList/selectors';
import {MAX_RESULTS} from '@/store/shoppingList/shoppingListRequests';

const {component, layout, section} = semanticSpacing;

type EmptyProps = {hasFailed?: boolean; onRetryPress: () => void};

function EmptyRail({hasFailed, onRetryPress}: EmptyProps) {
  const text = useText();
  const isSearching = useAppSelector(selectIsSearching);
  if (isSearching) {
    return (
      <View style={[styles.rail, styles.bones]}>
        {[1, 2, 3, 4].map(place => (
          <ProductCardGrocerySkeleton key={place} />
        ))}
      </View>
    );
  }
  return hasFailed ? (
    <View style={[styles.nothing, styles.failure]}>
      <TokenText type={typography.title.section} isCentred>
        {text('load_failed_title')}
      </TokenText>
      <ButtonSecondary
        size="sm"
        arabic={isRTL()}
        label={text('retry', 'Try again')}
        onPress={onRetryPress}
      />
    </View>
  ) : (
    <View style={styles.nothing}>
      <TokenText type={typography.title.section} isCentred>
        {text('no_results_found', 'No results found')}
      </TokenText>
      <TokenText type={typography.bodyM.regular} color="text/secondary" isCentred>
        {text('no_products_found', 'Try checking your spelling or use another keyword')}
      </TokenText>
    </View>
  );
}

function SeeAll({onPress}: {onPress: () => void}) {
  const text = useText();
  const {colors, isArabic} = useDesignSystem();
  const backgroundColor = colors['surface/secondary'];
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => [styles.seeAll, {backgroundColor}, pressed && styles.pressed]}>
      <ChevronForward arabic={isArabic} size={semanticSize.icon.xl} color={colors['icon/base']} />
      <TokenText type={typography.bodyM.bold} isCentred>
        {text('see_all', 'See all')}
      </TokenText>
    </Pressable>
  );
}

type Props = OfferActions &
  EmptyProps & {
    /** The keyword. */
    title: string;
    products: Product[];
    /** Counted from 1. */
    position: number;
    onEditPress: () => void;
    onSeeAllPress: () => void;
  };

/** What the vendor has for one keyword. */
export function ResultSection(props: Props) {
  const {title, products, position, onEditPress, onSeeAllPress, ...others} = props;
  const {hasFailed, onRetryPress, ...actions} = others;
  const text = useText();
  return (
    <View>
      <View style={styles.header}>
        <TokenText
          type={typography.title.section}
          numberOfLines={1}
          accessibilityRole="header"
          style={styles.title}>
          {`${numbered(position)} ${title}`}
        </TokenText>
        <ButtonIconSecondary
          size="sm"
          icon={<Icon name="pencil-line" />}
          accessibilityLabel={`${text('edit', 'Edit')}, ${title}`}
          onPress={onEditPress}
        />
      </View>
      {products.length === 0 ? (
        <EmptyRail hasFailed={hasFailed} onRetryPress={onRetryPress} />
      ) : (
        <List
          horizontal
          data={products}
          gap={section['2xs']}
          estimatedItemSize={CARD_WIDTH}
          keyExtractor={({id}) => String(id)}
          contentContainerStyle={styles.rail}
          ListFooterComponent={
            products.length >= MAX_RESULTS ? <SeeAll onPress={onSeeAllPress} /> : null
          }
          renderItem={({item}) => <OfferedProduct {...actions} product={item} keyword={title} />}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: component.s,
    paddingHorizontal: layout.s,
    paddingVertical: component.l,
  },
  title: {flex: 1},
  rail: {paddingHorizontal: layout.s, paddingBottom: component.l},
  bones: {flexDirection: 'row', gap: section['2xs'], overflow: 'hidden'},
  nothing: {gap: component['2xs'], paddingHorizontal: layout.xs, paddingBottom: layout.xl},
  failure: {alignItems: 'center', gap: component.s},
  seeAll: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: component.xs,
    width: 84,
    aspectRatio: 0.5,
    borderRadius: semanticCornerRadius.container.l,
  },
  pressed: {opacity: 0.8, transform: [{scale: 0.98}]},
});
