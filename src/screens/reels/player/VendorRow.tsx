import {BadgeIcon, Clock, semanticSize, Star, typography} from '@brevant/design-system';
import {Pressable, StyleSheet, View} from 'react-native';

import {Picture} from '@/components/Picture';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import {formatMinutes, formatRating} from '@/i18n/measures';
import type {ReelVendor} from '@/records/reels';
import {REEL_FOOTER_GAP, REEL_VENDOR_LOGO_SIZE, SPACE} from '@/screens/reels/constants';

import {LIGHT} from './overVideo';

type FactProps = {icon: typeof Clock; gap: number; children: string | number};

function Fact({icon: Drawing, gap, children}: FactProps) {
  return (
    <View style={[styles.line, {gap}]}>
      <Drawing size={semanticSize.icon.s} color={LIGHT['icon/base-inverse-constant']} />
      <TokenText
        type={typography.bodyS.medium}
        color="text/base-inverse-constant"
        numberOfLines={1}>
        {children}
      </TokenText>
    </View>
  );
}

export function VendorRow({vendor, onPress}: {vendor: ReelVendor; onPress: () => void}) {
  const {name_english, restaurant_icon, is_pro_vendor, rating, eta, time_unit} = vendor;
  const {colors, isArabic} = useDesignSystem();
  const etaLabel = vendor.eta_label ?? (eta && formatMinutes(eta, time_unit));
  return (
    <Pressable accessibilityRole="button" testID="reel_vendor" onPress={onPress} style={styles.row}>
      <Picture
        source={restaurant_icon}
        style={[styles.logo, {backgroundColor: colors['surface/secondary']}]}
      />
      <View style={styles.texts}>
        <View style={[styles.line, styles.nameLine]}>
          <TokenText
            type={typography.bodyL.accent}
            color="text/base-inverse-constant"
            numberOfLines={1}
            style={styles.name}>
            {name_english}
          </TokenText>
          {is_pro_vendor && <BadgeIcon type="pro" dense arabic={isArabic} style={styles.pro} />}
        </View>
        {etaLabel || rating ? (
          <View style={styles.line}>
            {etaLabel ? (
              <Fact icon={Clock} gap={SPACE['2xs']}>
                {etaLabel}
              </Fact>
            ) : null}
            {rating ? (
              <Fact icon={Star} gap={SPACE['3xs']}>
                {formatRating(rating)}
              </Fact>
            ) : null}
          </View>
        ) : null}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: REEL_FOOTER_GAP},
  logo: {
    width: REEL_VENDOR_LOGO_SIZE,
    height: REEL_VENDOR_LOGO_SIZE,
    borderRadius: REEL_VENDOR_LOGO_SIZE / 2,
  },
  texts: {flex: 1, gap: SPACE['3xs']},
  line: {flexDirection: 'row', alignItems: 'center', gap: SPACE.xs},
  nameLine: {paddingTop: SPACE['3xs']},
  name: {flexShrink: 1},
  pro: {alignSelf: 'center'},
});
