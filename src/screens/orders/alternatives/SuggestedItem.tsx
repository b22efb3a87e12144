import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {PageFooter} from '@/components/PageFooter';
import {SectionCard} from '@/components/SectionCard';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {AlternativeItem, MissingProduct} from '@/records/alternatives';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  addAlternativeItem,
  moveOn,
  replaces,
  selectSuggestions,
  updateIndex,
} from '@/store/suggestions/suggestionsSlice';
import {wp} from '@/utils/sizing';

import {Alternative} from './Alternative';
import {MissingItem} from './MissingItem';
import {PriceDifference} from './PriceDifference';

type Props = {
  item: MissingProduct;
  index: number;
  /** To the order's own page: whoever no longer wants it cancels it there. */
  onTrack: () => void;
};

/** One missing item with its alternatives. A tile is only marked; the button makes it the choice. */
export function SuggestedItem({item, index, onTrack}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const chosen = useAppSelector(state =>
    selectSuggestions(state).addedItems.find(added => replaces(added, item)),
  );
  const [marked, setMarked] = useState<AlternativeItem>();
  const selected = marked ?? chosen;
  const hasOffers = item.suggested_products.length > 0;

  function replace() {
    if (selected) {
      haptic('impactLight');
      dispatch(addAlternativeItem(selected));
      setMarked(undefined);
      dispatch(moveOn());
    }
  }

  return (
    <>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <MissingItem item={item} />
        <SectionCard rowGap={4}>
          {hasOffers && (
            <CustomText type="H4" accessibilityRole="header">
              {text('alternatives_choose', 'Choose a replacement')}
            </CustomText>
          )}
          <CustomText type="P3" color={colors.TextUnselected}>
            {hasOffers
              ? text(
                  'alternatives_choose_line',
                  'You confirm any change in price before it is made.',
                )
              : text('alternatives_none', 'Nothing can take its place. Remove it to go on.')}
          </CustomText>
          {hasOffers && item.quantity > 1 && (
            <CustomText type="P3" color={colors.TextUnselected}>
              {text('alternatives_one_piece', 'One piece comes in place of all of them.')}
            </CustomText>
          )}
          <View accessibilityRole="radiogroup" style={styles.tiles}>
            {item.suggested_products.map(offer => (
              <Alternative
                key={offer.product_id}
                item={offer}
                selectedItem={selected}
                onSelect={setMarked}
              />
            ))}
          </View>
        </SectionCard>
        <ButtonV2 size="medium" variant="primary_text" onPress={onTrack}>
          {text('TRACK_ORDER', 'Track order')}
        </ButtonV2>
      </ScrollView>
      <PageFooter>
        {selected && <PriceDifference missing={item} alternative={selected} />}
        <View style={styles.buttons}>
          {index > 0 && (
            <ButtonV2 variant="secondary" onPress={() => dispatch(updateIndex(index - 1))}>
              {text('alternatives_previous', 'Previous')}
            </ButtonV2>
          )}
          <ButtonV2 flex disabled={!selected} onPress={replace}>
            {text('alternatives_replace', 'Replace')}
          </ButtonV2>
        </View>
      </PageFooter>
    </>
  );
}

const styles = StyleSheet.create({
  content: {gap: 8, paddingBottom: 4},
  tiles: {flexDirection: 'row', flexWrap: 'wrap', columnGap: wp(7), rowGap: 16, marginTop: 12},
  buttons: {flexDirection: 'row', gap: 8},
});
