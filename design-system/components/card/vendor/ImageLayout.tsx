import {StyleSheet} from 'react-native';

import {semanticCornerRadius} from '../../../tokens/radius';
import {semanticSize} from '../../../tokens/size';
import {semanticSpacing} from '../../../tokens/spacing';
import {BadgePrime} from '../../badge/BadgePrime';
import {offsetFrom, startSide} from '../../base/sides';
import {Hero} from './Hero';
import {LogoCircle} from './LogoCircle';
import {MetaRow} from './MetaRow';
import {TitleRow} from './TitleRow';
import {type LayoutProps, VendorTexts} from './VendorTexts';

const INSET = semanticSpacing.component.s;

/** A large photograph, or pages of dishes, with the vendor's marks on it. */
export function ImageLayout({card, press}: LayoutProps) {
  const {logo, prime, carouselItems = []} = card;
  const atStart = offsetFrom(startSide(card.arabic ?? false), INSET);
  return (
    <>
      <Hero
        heart
        card={card}
        press={press}
        height={180}
        radius={semanticCornerRadius.component['2xl']}
        pages={carouselItems}
        marks={
          <>
            {carouselItems.length === 0 && (
              <LogoCircle
                shadow
                logo={logo}
                diameter={semanticSize.image.m}
                style={[styles.logo, atStart]}
              />
            )}
            {prime && <BadgePrime style={[styles.prime, atStart]} />}
          </>
        }
      />
      <VendorTexts card={card} press={press}>
        <TitleRow withAd card={card} />
        <MetaRow price cuisinesInline card={card} />
      </VendorTexts>
    </>
  );
}

const styles = StyleSheet.create({
  logo: {position: 'absolute', bottom: INSET},
  prime: {position: 'absolute', top: INSET},
});
