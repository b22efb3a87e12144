import {semanticCornerRadius, semanticSpacing, typography} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {Picture} from '@/components/Picture';
import {useDesignSystem} from '@/components/theme';
import {TokenText} from '@/components/TokenText';
import {useText} from '@/hooks/useText';
import type {PartnerVoucherDetail} from '@/records/pearlRewards';
import {wp} from '@/utils/sizing';

const {component, layout} = semanticSpacing;

type Props = {detail: PartnerVoucherDetail; isActive: boolean};

/** What the customer shows at the partner's till. */
export function VoucherCard({detail: {partner, status, code_image, code, facts}, isActive}: Props) {
  const text = useText();
  const {colors, isArabic} = useDesignSystem();
  const base = {backgroundColor: colors['surface/base']};
  return (
    <View style={[styles.card, {backgroundColor: colors['surface/secondary']}]}>
      <View style={styles.header}>
        <Picture source={partner?.logo} style={[styles.logo, base]} />
        <TokenText type={typography.bodyM.bold} numberOfLines={1} style={styles.name}>
          {partner?.name}
        </TokenText>
        {status?.label ? (
          <View style={[styles.pill, base]}>
            <TokenText
              type={typography.caption.bold}
              color={isActive ? 'text/success' : 'text/secondary'}>
              {status.label}
            </TokenText>
          </View>
        ) : null}
      </View>
      <View style={[styles.codeCard, base, !isActive && styles.inactive]}>
        {code_image ? (
          <Picture
            source={code_image}
            resizeMode="contain"
            accessibilityLabel={text('voucher_qr_code', 'QR code of the voucher')}
            style={styles.code}
          />
        ) : null}
        {code ? (
          <TokenText type={typography.bodyM.bold} isCentred selectable style={styles.serial}>
            {code}
          </TokenText>
        ) : null}
      </View>
      <View style={[styles.facts, isArabic && styles.reversed]}>
        {facts.slice(0, 2).map(({label, value}, place) => (
          <View key={place} style={[styles.fact, (place === 1) !== isArabic && styles.atEnd]}>
            <TokenText type={typography.caption.regular} color="text/secondary">
              {label}
            </TokenText>
            <TokenText type={typography.bodyS.bold}>{value}</TokenText>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {gap: layout.m, padding: layout.m, borderRadius: semanticCornerRadius.container.xl},
  header: {flexDirection: 'row', alignItems: 'center', gap: component.xs},
  logo: {width: wp(32), height: wp(32), borderRadius: wp(16)},
  name: {flex: 1},
  pill: {
    paddingHorizontal: component.s,
    paddingVertical: component['2xs'],
    borderRadius: semanticCornerRadius.full,
  },
  codeCard: {borderRadius: semanticCornerRadius.container.l, overflow: 'hidden'},
  inactive: {opacity: 0.4},
  code: {width: '100%', minWidth: 260, aspectRatio: 1},
  serial: {paddingBottom: layout.m},
  facts: {flexDirection: 'row', justifyContent: 'space-between'},
  reversed: {flexDirection: 'row-reverse'},
  fact: {maxWidth: '50%', alignItems: 'flex-start', gap: component['3xs']},
  atEnd: {alignItems: 'flex-end'},
});
