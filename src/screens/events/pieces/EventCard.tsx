import {Pressable, StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {Tag} from '@/components/Tag';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {EventCard as EventItem} from '@/records/event';
import {hp, normalize, wp} from '@/utils/sizing';

import {EventPrice, useEventPrice} from './EventPrice';
import {useEventHeart} from './useEventHeart';

type Props = {
  event: EventItem;
  /** A wide row, or a narrow column for a rail. */
  variant: 'horizontal' | 'vertical';
  imagePriority?: 'low' | 'normal';
  onPress: () => void;
};

export const EVENT_COLUMN = wp(164);
export const EVENT_ROW_HEIGHT = wp(112);

/** The last tag of each kind counts. */
const processTags = (tags: EventItem['tags']) => ({
  rating: tags.findLast(({type}) => type === 'rating'),
  restriction: tags.findLast(({type}) => type === 'restriction'),
  category: tags.findLast(({type}) => type === 'category'),
});

/** One event in any list of the vertical. */
export function EventCard({event, variant, imagePriority = 'normal', onPress}: Props) {
  const text = useText();
  const toggle = useEventHeart('Event Card');
  const {id, name, is_favourite: isFavourite} = event;
  const {rating, restriction, category} = processTags(event.tags);
  const isRow = variant === 'horizontal';
  const prices = {
    price: event.price,
    // 0 is no promotion here: what is free has a price of 0.
    offer: event.promotion_price || undefined,
    isHidden: event.hide_price,
  };
  const spoken = [name, event.super_text, useEventPrice(prices)?.charged, rating?.text];
  return (
    <View style={isRow ? styles.row : styles.column}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={spoken.filter(Boolean).join(', ')}
        onPress={onPress}
        style={({pressed}) => [
          isRow ? styles.rowBody : styles.columnBody,
          pressed && styles.pressed,
        ]}>
        <View>
          <Picture
            source={event.logo ?? event.image?.logo}
            priority={imagePriority}
            style={isRow ? styles.small : styles.large}
          />
          {restriction?.title ? (
            <Tag tone="dark" label={restriction.title} style={styles.age} />
          ) : null}
        </View>
        <View style={[styles.texts, isRow && styles.fill]}>
          {event.super_text && !event.is_date_hide ? (
            <CustomText type="P3" line={1} color={colors.primary}>
              {event.super_text}
            </CustomText>
          ) : null}
          <CustomText type="P1_MEDIUM" line={2} color={colors.TextSelected} style={styles.name}>
            {name}
          </CustomText>
          <CustomText type="P3" line={1} color={colors.TextUnselected}>
            {[rating?.text && `★ ${rating.text}`, category?.title].filter(Boolean).join(' · ')}
          </CustomText>
          <EventPrice {...prices} />
        </View>
      </Pressable>
      {id !== undefined && (
        <View style={styles.heart}>
          <CircleButtonV2
            size="small"
            iconName={isFavourite ? 'heart-fill' : 'heart-line'}
            iconColor={isFavourite ? colors.favourite : undefined}
            accessibilityLabel={`${
              isFavourite
                ? text('event_heart_off', 'Remove from favourites')
                : text('event_heart_on', 'Add to favourites')
            }: ${name}`}
            onPress={() => toggle({id, name, isFavourite})}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {minHeight: EVENT_ROW_HEIGHT},
  rowBody: {flexDirection: 'row', gap: wp(12)},
  column: {width: EVENT_COLUMN},
  columnBody: {gap: hp(8)},
  pressed: {opacity: 0.8},
  small: {
    width: EVENT_ROW_HEIGHT,
    height: EVENT_ROW_HEIGHT,
    borderRadius: normalize(20),
    backgroundColor: colors.border,
  },
  large: {
    width: EVENT_COLUMN,
    height: EVENT_COLUMN,
    borderRadius: normalize(20),
    backgroundColor: colors.border,
  },
  age: {position: 'absolute', bottom: wp(8), start: wp(8)},
  texts: {gap: hp(3)},
  fill: {flex: 1, justifyContent: 'center', paddingEnd: wp(36)},
  name: {flexShrink: 1},
  heart: {position: 'absolute', top: wp(6), end: wp(6)},
});
