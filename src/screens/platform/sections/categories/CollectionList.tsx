import {memo} from 'react';
import {Pressable, StyleSheet} from 'react-native';

import {List} from '@/components/List';
import {Picture} from '@/components/Picture';
import {SectionCard} from '@/components/SectionCard';
import {BG_DEFAULT} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {LandingCollection} from '@/records/listingEntries';
import {wp} from '@/utils/sizing';

const SIZE = wp(76);

type OnPress = {onPress: (collection: LandingCollection) => void};

function CollectionItem({
  item,
  index,
  onPress,
}: OnPress & {item: LandingCollection; index: number}) {
  const text = useText();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${text('collection_tile', 'Collection')} ${index + 1}`}
      onPress={() => onPress(item)}
      style={({pressed}) => pressed && styles.pressed}>
      <Picture source={item.category_img} style={styles.picture} />
    </Pressable>
  );
}

type Props = OnPress & {item: {items: readonly LandingCollection[]}};

/** A rail of pictures, each of which stands for a list. */
export const CollectionList = memo(function CollectionList({item: section, onPress}: Props) {
  return (
    <SectionCard fullFlow>
      <List
        horizontal
        data={section.items}
        keyExtractor={({id}) => String(id)}
        estimatedItemSize={SIZE}
        gap={wp(12)}
        contentContainerStyle={styles.rail}
        renderItem={entry => <CollectionItem {...entry} onPress={onPress} />}
      />
    </SectionCard>
  );
});

const styles = StyleSheet.create({
  rail: {paddingHorizontal: wp(12)},
  picture: {width: SIZE, height: SIZE, borderRadius: wp(14), backgroundColor: BG_DEFAULT},
  pressed: {opacity: 0.8},
});
