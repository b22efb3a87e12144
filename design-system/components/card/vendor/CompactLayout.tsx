import {StyleSheet, View} from 'react-native';

import {semanticCornerRadius} from '../../../tokens/radius';
import {semanticSize} from '../../../tokens/size';
import {semanticSpacing} from '../../../tokens/spacing';
import {typography} from '../../../tokens/typography';
import {rowFrom, startSide} from '../../base/sides';
import {Label} from '../../label/Label';
import {CardHeart, heartRoom} from './CardHeart';
import {Hero} from './Hero';
import {LogoCircle} from './LogoCircle';
import {MetaRow} from './MetaRow';
import {TitleRow} from './TitleRow';
import {type LayoutProps, VendorTexts} from './VendorTexts';

/** A row for long lists, led by the photograph. */
export function CompactLayout({card, press}: LayoutProps) {
  return (
    <View style={[styles.row, rowFrom(startSide(card.arabic ?? false))]}>
      <View style={styles.photo}>
        <Hero card={card} press={press} height={100} radius={semanticCornerRadius.component.xl} />
      </View>
      <VendorTexts card={card} press={press} style={styles.texts}>
        <TitleRow densePro endRoom={heartRoom(card)} card={card} type={typography.bodyM.bold} />
        <MetaRow card={card} />
        {/* Beside a scheduled time there is no room for the pill. */}
        <MetaRow noTime timeOnly ad price cuisinesInline card={card} />
      </VendorTexts>
      <CardHeart card={card} />
    </View>
  );
}

/** The leanest row, led by the logo. */
export function CompactLogoLayout({card, press}: LayoutProps) {
  const {state, logo, closedText = '', arabic = false} = card;
  const isClosed = state === 'closed';
  return (
    <View style={[styles.row, rowFrom(startSide(arabic))]}>
      <LogoCircle
        logo={logo}
        diameter={semanticSize.component['2xl']}
        style={isClosed && styles.faint}
      />
      <VendorTexts card={card} press={press} style={styles.texts}>
        <TitleRow
          withAd
          densePro
          endRoom={heartRoom(card)}
          card={card}
          type={typography.bodyM.bold}
        />
        <MetaRow cuisinesInline clock={false} card={card} />
        {/* The veil has no room for its text on a logo. */}
        {isClosed && <Label label={closedText} arabic={arabic} />}
      </VendorTexts>
      <CardHeart card={card} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {alignItems: 'flex-start', gap: semanticSpacing.component.s},
  photo: {width: 132},
  texts: {flex: 1},
  faint: {opacity: 0.4},
});
