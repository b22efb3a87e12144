/*
 * Draws a vendor in one of several layouts and scales the whole card while it is pressed. The
 * press hook runs once at the root; its scale moves the outer view, and its press handlers go down
 * with the card to the chosen layout.
 */
import {Animated, StyleSheet} from 'react-native';

import {semanticSpacing} from '../../tokens/spacing';
import {useCardPress} from './parts/useCardPress';
import {CompactLayout, CompactLogoLayout} from './vendor/CompactLayout';
import {ImageLayout} from './vendor/ImageLayout';
import {ItemsLayout} from './vendor/ItemsLayout';
import {PrimeLayout} from './vendor/PrimeLayout';
import type {VendorCardProps} from './vendor/vendorCardProps';
import type {LayoutProps} from './vendor/VendorTexts';

/** A restaurant or shop in a listing. */
export function VendorCard(card: VendorCardProps) {
  const {scale, press} = useCardPress(card.name, card.onPress);
  // The caller's style comes last, so a transform in it would replace the press scale.
  return (
    <Animated.View style={[styles.card, {transform: [{scale}]}, card.style]}>
      <Layout card={card} press={press} />
    </Animated.View>
  );
}

function Layout(props: LayoutProps) {
  switch (props.card.type) {
    case 'compact':
      return <CompactLayout {...props} />;
    case 'compactLogo':
      return <CompactLogoLayout {...props} />;
    case 'items':
      return <ItemsLayout {...props} />;
    case 'prime':
      return <PrimeLayout {...props} />;
    case 'primeSimple':
      return <PrimeLayout simple {...props} />;
    case 'image':
    // A card without a type gets the image layout, as does a value that slips past the type check.
    case undefined:
    default:
      return <ImageLayout {...props} />;
  }
}

const styles = StyleSheet.create({card: {gap: semanticSpacing.component.xs}});
