import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {useColors} from '../../../theme/useColors';
import {semanticSpacing} from '../../../tokens/spacing';
import {typography} from '../../../tokens/typography';
import {FixedText} from '../../base/FixedText';
import {Photo} from '../../base/Photo';
import {scrolledPage} from '../../base/scrolledPage';
import {alignTo, endSide, offsetFrom, startSide} from '../../base/sides';
import {Sideways} from '../../base/Sideways';
import {PaginationDots} from '../../pagination-dots/PaginationDots';
import type {CardPress} from '../parts/useCardPress';
import {HeroScrim} from './HeroScrim';
import type {VendorCardCarouselItem} from './vendorCardProps';

type Props = {
  items: readonly VendorCardCarouselItem[];
  height: number;
  press?: CardPress;
  arabic?: boolean;
};

/** The vendor's dishes, one page as wide as the hero for each. */
export function HeroCarousel({items, height, press, arabic = false}: Props) {
  const [width, setWidth] = useState(0);
  const [page, setPage] = useState(0);
  return (
    <View
      style={StyleSheet.absoluteFill}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}>
      <Sideways
        pagingEnabled
        scrollEventThrottle={32}
        onScroll={({nativeEvent}) =>
          setPage(scrolledPage(nativeEvent.contentOffset.x, width, items.length))
        }>
        {items.map((item, index) => (
          <View key={index} style={{width, height}}>
            <Photo source={item.image} style={StyleSheet.absoluteFill} />
            {press && <Pressable {...press} style={StyleSheet.absoluteFill} />}
            <HeroScrim />
            <ItemTexts item={item} arabic={arabic} />
          </View>
        ))}
      </Sideways>
      <PaginationDots
        inverse
        size="s"
        count={items.length}
        page={page}
        style={[styles.dots, offsetFrom(endSide(arabic), component.s)]}
      />
    </View>
  );
}

function ItemTexts({item, arabic}: {item: VendorCardCarouselItem; arabic: boolean}) {
  const colors = useColors();
  const locale = arabic ? 'ar' : 'en';
  const color = colors['text/base-inverse-constant'];
  return (
    <View style={[styles.texts, {alignItems: alignTo(startSide(arabic))}]}>
      <FixedText numberOfLines={1} style={[typography.title.section[locale], {color}]}>
        {item.price}
      </FixedText>
      <FixedText numberOfLines={1} style={[typography.bodyS.medium[locale], {color}]}>
        {item.title}
      </FixedText>
    </View>
  );
}

const {component} = semanticSpacing;

const styles = StyleSheet.create({
  dots: {position: 'absolute', bottom: component.s},
  texts: {
    position: 'absolute',
    start: component.s,
    end: component.s,
    bottom: component.s,
    gap: component['3xs'],
    pointerEvents: 'none',
  },
});
