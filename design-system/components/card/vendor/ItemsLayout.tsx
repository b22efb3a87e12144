import {StyleSheet, View} from 'react-native';

import {semanticSize} from '../../../tokens/size';
import {semanticSpacing} from '../../../tokens/spacing';
import {rowFrom, startSide} from '../../base/sides';
import {Sideways} from '../../base/Sideways';
import {CardHeart, heartRoom} from './CardHeart';
import {ClosedOverlay} from './ClosedOverlay';
import {LogoCircle} from './LogoCircle';
import {MetaRow} from './MetaRow';
import {TitleRow} from './TitleRow';
import {type LayoutProps, VendorTexts} from './VendorTexts';

/** The vendor above a strip of its products, which runs to the edges of the screen. */
export function ItemsLayout({card, press}: LayoutProps) {
  const {logo, children, arabic = false} = card;
  return (
    <>
      <View style={[styles.vendor, rowFrom(startSide(arabic))]}>
        <LogoCircle logo={logo} diameter={semanticSize.component.xl} />
        <VendorTexts card={card} press={press} style={styles.texts}>
          <TitleRow withAd endRoom={heartRoom(card)} card={card} />
          <MetaRow price priceBeforeRating cuisinesInline card={card} />
        </VendorTexts>
        <CardHeart card={card} />
      </View>
      <View>
        <Sideways contentContainerStyle={styles.items}>{children}</Sideways>
        <ClosedOverlay card={card} radius={0} />
      </View>
    </>
  );
}

const {component, layout} = semanticSpacing;

const styles = StyleSheet.create({
  vendor: {alignItems: 'flex-start', gap: component.s, marginHorizontal: layout.s},
  texts: {flex: 1},
  items: {gap: component.s, paddingHorizontal: layout.s},
});
