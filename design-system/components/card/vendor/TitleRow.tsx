import {StyleSheet, View} from 'react-native';

import {useColors} from '../../../theme/useColors';
import {semanticSpacing} from '../../../tokens/spacing';
import {type TypeEntry, typography} from '../../../tokens/typography';
import {BadgeIcon} from '../../badge/BadgeIcon';
import {BadgePill} from '../../badge/BadgePill';
import {FadingText} from '../../base/FadingText';
import {rowFrom, sidePaddings, startSide, textStyle} from '../../base/sides';
import type {VendorCardProps} from './vendorCardProps';

type Props = {
  card: VendorCardProps;
  type?: TypeEntry;
  densePro?: boolean;
  /** Carries the "Ad" pill at its far end. */
  withAd?: boolean;
  /** Kept clear at its end, for what overlaps the row there. */
  endRoom?: number;
};

export function TitleRow({
  card: {name, state, pro, ad, arabic = false},
  type = typography.bodyL.bold,
  densePro = false,
  withAd = false,
  endRoom = 0,
}: Props) {
  const colors = useColors();
  const color = colors[state === 'closed' ? 'text/secondary' : 'text/base'];
  return (
    <View
      style={[
        styles.row,
        rowFrom(startSide(arabic)),
        arabic ? sidePaddings(endRoom, 0) : sidePaddings(0, endRoom),
      ]}>
      <FadingText
        text={name}
        textStyle={[type[arabic ? 'ar' : 'en'], textStyle(arabic), {color}]}
        arabic={arabic}
        fadeColor={colors['surface/base']}
        style={styles.name}
      />
      {pro && <BadgeIcon type="pro" dense={densePro} style={styles.badge} />}
      {withAd && ad && (
        <>
          <View style={styles.spacer} />
          <BadgePill type="ad" arabic={arabic} style={styles.badge} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {alignSelf: 'stretch', alignItems: 'center', gap: semanticSpacing.component['2xs']},
  name: {flexShrink: 1},
  badge: {alignSelf: 'center'},
  spacer: {flex: 1},
});
