import {StyleSheet, View} from 'react-native';

import {useColors} from '../../../theme/useColors';
import {semanticCornerRadius} from '../../../tokens/radius';
import {shadowM} from '../../../tokens/shadow';
import {semanticSize} from '../../../tokens/size';
import {semanticSpacing} from '../../../tokens/spacing';
import {typography} from '../../../tokens/typography';
import {BadgePrime} from '../../badge/BadgePrime';
import {FixedText} from '../../base/FixedText';
import {alignTo, endSide, offsetFrom, rowFrom, startSide} from '../../base/sides';
import {Hero} from './Hero';
import {LogoCircle} from './LogoCircle';
import {MetaRow} from './MetaRow';
import {TitleRow} from './TitleRow';
import type {VendorCardProps} from './vendorCardProps';
import {type LayoutProps, VendorTexts} from './VendorTexts';

const {component} = semanticSpacing;
const LOGO = semanticSize.component['2xl'];

/** A prime vendor on a plate of its own; in full with its dishes and its chef. */
export function PrimeLayout({card, press, simple = false}: LayoutProps & {simple?: boolean}) {
  const colors = useColors();
  const arabic = card.arabic ?? false;
  const plateColors = {
    backgroundColor: colors['surface/base'],
    borderColor: colors['border/subtle'],
  };
  return (
    <View style={[styles.plate, shadowM, plateColors]}>
      <Hero
        heart
        card={card}
        press={press}
        height={simple ? 140 : 220}
        radius={semanticCornerRadius.component['2,5xl']}
        thumbnails={!simple}
        marks={<BadgePrime style={[styles.mark, offsetFrom(startSide(arabic), component.s)]} />}
      />
      {simple && (
        <LogoCircle
          shadow
          logo={card.logo}
          diameter={LOGO}
          style={[styles.logo, offsetFrom(endSide(arabic), component.m)]}
        />
      )}
      <VendorTexts
        card={card}
        press={press}
        style={styles.texts}
        footer={!simple && <Chef card={card} />}>
        <TitleRow
          card={card}
          type={simple ? typography.bodyL.accent : typography.title.section}
          endRoom={simple && card.logo !== undefined ? LOGO + component.xs : 0}
        />
        <MetaRow price cuisinesInline card={card} />
      </VendorTexts>
    </View>
  );
}

function Chef({card}: {card: VendorCardProps}) {
  const colors = useColors();
  const {chefName, chefRole, chefAvatar, arabic = false} = card;
  const locale = arabic ? 'ar' : 'en';
  return (
    chefName && (
      <View style={[styles.chef, rowFrom(startSide(arabic))]}>
        <LogoCircle logo={chefAvatar} diameter={semanticSize.component.m} />
        <View style={{alignItems: alignTo(startSide(arabic))}}>
          <FixedText
            numberOfLines={1}
            style={[typography.bodyS.bold[locale], {color: colors['text/base']}]}>
            {chefName}
          </FixedText>
          <FixedText
            numberOfLines={1}
            style={[typography.caption.regular[locale], {color: colors['text/secondary']}]}>
            {chefRole}
          </FixedText>
        </View>
      </View>
    )
  );
}

const styles = StyleSheet.create({
  plate: {
    borderRadius: semanticCornerRadius.component['3xl'],
    borderWidth: StyleSheet.hairlineWidth,
    padding: component['2xs'],
  },
  mark: {position: 'absolute', top: component.s},
  texts: {padding: component.s},
  chef: {alignItems: 'center', gap: component.xs, paddingTop: component.xs},
  // Half on the photograph, half below it.
  logo: {position: 'absolute', top: component['2xs'] + 140 - LOGO / 2},
});
