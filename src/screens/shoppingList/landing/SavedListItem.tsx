import {semanticCornerRadius, semanticSpacing, typography} from '@brevant/design-system';
import {Pressable, StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {Picture} from '@/components/Picture';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import {useText} from '@/hooks/useText';
import type {ShoppingList} from '@/records/shoppingList';
import {itemCount} from '@/screens/shoppingList/pieces/itemCount';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

const {component, layout, section} = semanticSpacing;

export const LIST_CONFIG = {gap: section.s, padding: layout.s, numColumns: 2};

const {gap, padding, numColumns} = LIST_CONFIG;
const WIDTH = Math.floor((SCREEN_WIDTH - padding * numColumns - gap) / numColumns);

const Previews = ({images = []}: {images?: string[]}) => (
  <View style={styles.previews}>
    {[0, 1, 2, 3].map(place => (
      <View key={place} style={styles.slot}>
        {images[place] ? (
          <Picture source={images[place]} resizeMode="contain" style={StyleSheet.absoluteFill} />
        ) : null}
        <View style={styles.veil} />
      </View>
    ))}
  </View>
);

type Props = Pick<ShoppingList, 'name' | 'active_items_count' | 'preview_images'> & {
  onPress: () => void;
};

export function SavedListItem({name, active_items_count, preview_images, onPress}: Props) {
  const text = useText();
  const backgroundColor = useDesignSystem().colors['surface/secondary'];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${name}, ${active_items_count}`}
      onPress={onPress}
      style={({pressed}) => [styles.card, {backgroundColor}, pressed && styles.pressed]}>
      <View style={styles.texts}>
        <TokenText type={typography.bodyM.accent} numberOfLines={1}>
          {name}
        </TokenText>
        <TokenText type={typography.bodyS.regular} color="text/secondary" numberOfLines={1}>
          {itemCount(active_items_count, text)}
        </TokenText>
      </View>
      <Previews images={preview_images} />
    </Pressable>
  );
}

export function SavedListItemSkeleton() {
  const backgroundColor = useDesignSystem().colors['surface/secondary'];
  return (
    <View style={[styles.card, {backgroundColor, width: WIDTH}]}>
      <View style={[styles.texts, styles.bones]}>
        <Bone width={120} height={18} radius={4} />
        <Bone width={80} height={14} radius={4} />
      </View>
      <Previews />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    maxWidth: WIDTH,
    gap: component.xs,
    padding: component.xs,
    borderRadius: semanticCornerRadius.container.l,
  },
  pressed: {opacity: 0.85, transform: [{scale: 0.98}]},
  texts: {padding: component['2xs']},
  bones: {gap: 6},
  previews: {flexDirection: 'row', flexWrap: 'wrap', gap: component['2xs']},
  slot: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: wp(60),
    height: 76,
    borderRadius: semanticCornerRadius.component.xl,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  veil: {flex: 1, backgroundColor: 'rgba(255, 255, 255, 0.04)'},
});
