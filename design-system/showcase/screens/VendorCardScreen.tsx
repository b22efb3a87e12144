/*
 * Shows a VendorCard with controls for its type, its state and its optional content. The screen
 * keeps those choices and the favourite mark, picks texts by language, and derives the card's
 * props from them. Some content depends on the type as well as on a tick, so a ticked box doesn't
 * show up on every type.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {BadgePill} from '../../components/badge/BadgePill';
import {FixedText} from '../../components/base/FixedText';
import {Photo} from '../../components/base/Photo';
import {VendorCard} from '../../components/card/VendorCard';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {ChecksRow} from '../controls/ChecksRow';
import {Chips} from '../controls/Chips';
import {SegmentedRow} from '../controls/SegmentedRow';
import {StackRow} from '../controls/StackRow';
import {Playground, stageBleed} from '../Playground';
import {burger} from '../samples';
import type {ScreenProps} from '../screen';

/**
 * The 'image', 'items', 'prime' and 'primeSimple' values are compared by name in the render below;
 * renaming one means changing those tests too.
 */
const TYPES = [
  {label: 'Image', value: 'image'},
  {label: 'Compact', value: 'compact'},
  {label: 'Compact logo', value: 'compactLogo'},
  {label: 'Items', value: 'items'},
  {label: 'Prime', value: 'prime'},
  {label: 'Prime simple', value: 'primeSimple'},
] as const;
const STATES = [
  {label: 'Default', value: 'default'},
  {label: 'New', value: 'new'},
  {label: 'Closed', value: 'closed'},
  {label: 'Schedule', value: 'scheduleDelivery'},
] as const;
/**
 * Each value is a key of the `content` state. 'carousel' takes effect for the 'image' type alone,
 * as its label says.
 */
const CONTENT = [
  {label: 'PRO', value: 'pro'},
  {label: 'Ad', value: 'ad'},
  {label: 'PRIME', value: 'prime'},
  {label: 'Logo', value: 'logo'},
  {label: 'Labels', value: 'labels'},
  {label: 'Item carousel (image)', value: 'carousel'},
] as const;

/**
 * Both languages need the same keys, since one is picked at run time and read without a fallback.
 * The discount and the price read the same in both.
 */
const TEXTS = {
  en: {
    name: 'Burger Barn',
    primeName: 'Saffron House',
    cuisines: 'Burgers, Sandwiches',
    deliveryTime: '45 mins',
    schedule: 'Tomorrow from 9:00',
    closed: 'Temporarily closed',
    chefRole: 'Chef',
    chefName: 'Laila Haddad',
    discount: '-25%',
    item: 'Chickenburger',
    price: 'QAR 12',
  },
  ar: {
    name: 'برغر بارن',
    primeName: 'بيت الزعفران',
    cuisines: 'برغر، ساندويتش',
    deliveryTime: '45 دقيقة',
    schedule: 'غداً من 9:00',
    closed: 'مغلق مؤقتاً',
    chefRole: 'الشيف',
    chefName: 'ليلى حداد',
    discount: '-25%',
    item: 'برغر الدجاج',
    price: 'QAR 12',
  },
};
/**
 * One number for each tile in the 'items' type. They serve as React keys; the tiles are otherwise
 * alike.
 */
const FOUR = [0, 1, 2, 3];

export function VendorCardScreen({c, arabic}: ScreenProps) {
  const [type, setType] = useState<(typeof TYPES)[number]['value']>('image');
  // The schedule and closed texts are passed whatever the state, so switching state changes this
  // one prop.
  const [state, setState] = useState<(typeof STATES)[number]['value']>('default');
  // Lives in the screen and not in the card, so the mark stays when the type or state changes. A
  // press flips the value from the latest render.
  const [favorite, setFavorite] = useState(false);
  // ChecksRow edits this object as a whole. `logo` and `labels` are turned into content or an
  // empty value, while `pro`, `prime` and `ad` go to the card as plain booleans.
  const [content, setContent] = useState({
    pro: false,
    ad: true,
    prime: false,
    logo: true,
    labels: true,
    carousel: false,
  });
  const texts = TEXTS[arabic ? 'ar' : 'en'];
  // The carousel repeats this same object three times.
  const item = {image: burger, title: texts.item, price: texts.price};

  // A photo with a one-line name beneath it, used as a child of the card for the 'items' type. A
  // name wider than the tile is cut short instead of wrapping, which keeps the tiles the same
  // height.
  const tile = (key: number) => (
    <View key={key} style={styles.tile}>
      <Photo source={burger} style={styles.tilePhoto} />
      <FixedText
        numberOfLines={1}
        style={[typography.bodyS.medium[arabic ? 'ar' : 'en'], {color: c['text/base']}]}>
        {texts.item}
      </FixedText>
    </View>
  );

  // With `type` 'prime' the card gets the prime name, four thumbnails and the chef's details;
  // 'primeSimple' gets the prime name without the rest. Ticking the carousel under 'compact' still
  // passes undefined, and the tick takes effect on return to 'image'. The `&&` forms give false
  // for the other types, which styles, spreads and children all accept as nothing.
  return (
    <Playground
      c={c}
      stageStyle={type === 'items' && stageBleed}
      stage={
        <View style={styles.stage}>
          <VendorCard
            type={type}
            state={state}
            name={type === 'prime' || type === 'primeSimple' ? texts.primeName : texts.name}
            cuisines={texts.cuisines}
            deliveryTime={texts.deliveryTime}
            rating="5.0"
            priceLevel={2}
            scheduleText={texts.schedule}
            closedText={texts.closed}
            image={burger}
            logo={content.logo ? burger : undefined}
            pro={content.pro}
            prime={content.prime}
            ad={content.ad}
            labels={
              content.labels && (
                <>
                  <BadgePill type="percentageDiscount" label={texts.discount} arabic={arabic} />
                  <BadgePill type="freeDelivery" arabic={arabic} />
                </>
              )
            }
            carouselItems={type === 'image' && content.carousel ? [item, item, item] : undefined}
            {...(type === 'prime' && {
              thumbnails: [burger, burger, burger, burger],
              chefName: texts.chefName,
              chefRole: texts.chefRole,
              chefAvatar: burger,
            })}
            favorite={favorite}
            onFavoritePress={() => setFavorite(!favorite)}
            onPress={() => {}}
            arabic={arabic}>
            {type === 'items' && FOUR.map(tile)}
          </VendorCard>
        </View>
      }>
      <StackRow label="Type" c={c}>
        <Chips options={TYPES} value={type} onChange={setType} c={c} />
      </StackRow>
      <SegmentedRow label="State" options={STATES} value={state} onChange={setState} c={c} />
      <ChecksRow
        label="Content"
        options={CONTENT}
        value={content}
        onChange={setContent}
        c={c}
        last
      />
    </Playground>
  );
}
VendorCardScreen.title = 'Vendor Card';

/**
 * The tile and its photo share the width of 108, so the name below is limited to the photo's
 * width. Change the two together.
 */
const styles = StyleSheet.create({
  stage: {alignSelf: 'stretch', paddingTop: semanticSpacing.component.xs},
  tile: {width: 108, gap: semanticSpacing.component.xs},
  tilePhoto: {width: 108, height: 108, borderRadius: semanticCornerRadius.container.s},
});
