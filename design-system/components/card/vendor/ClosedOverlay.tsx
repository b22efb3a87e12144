import {StyleSheet, View} from 'react-native';

import {useColors} from '../../../theme/useColors';
import {semanticSpacing} from '../../../tokens/spacing';
import {typography} from '../../../tokens/typography';
import {FixedText} from '../../base/FixedText';
import type {VendorCardProps} from './vendorCardProps';

type Props = {card: VendorCardProps; radius: number};

/** Veils what lies under it while the vendor is closed, and says so. */
export function ClosedOverlay({card: {state, closedText, arabic}, radius}: Props) {
  const colors = useColors();
  return (
    state === 'closed' && (
      <View style={[styles.veil, {borderRadius: radius, backgroundColor: colors['overlay/l']}]}>
        <FixedText
          style={[
            typography.bodyL.accent[arabic ? 'ar' : 'en'],
            styles.text,
            {color: colors['text/base']},
          ]}>
          {closedText}
        </FixedText>
      </View>
    )
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: semanticSpacing.component['2xs'],
    pointerEvents: 'none',
  },
  text: {textAlign: 'center'},
});
