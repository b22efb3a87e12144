import {semanticCornerRadius, semanticSpacing, typography} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {PaintedPicture} from '@/components/PaintedPicture';
import {useDesignSystem} from '@/components/theme';
import {TokenText} from '@/components/TokenText';
import {useText} from '@/hooks/useText';
import type {PartnerReceipt} from '@/records/pearlRewards';
import {PearlsIcons} from '@/screens/pearls/look/PearlsIcons';
import {wp} from '@/utils/sizing';

const SPACE = semanticSpacing.layout.m;

/** A voucher as one card that stands by itself: the picture that is saved. Nothing in it fades in. */
export function PartnerVoucherReceipt({header = {}, body = {}, footer = {}}: PartnerReceipt) {
  const text = useText();
  const {colors, locale, isArabic} = useDesignSystem();
  const insets = useSafeAreaInsets();
  const {subtitle = '-'} = header;
  const base = {backgroundColor: colors['surface/base']};
  const card = {
    paddingTop: Math.max(insets.top, SPACE),
    paddingBottom: Math.max(insets.bottom, SPACE),
    backgroundColor: colors['surface/secondary'],
  };
  return (
    <View style={[styles.card, card]}>
      <View style={styles.row}>
        <View style={[styles.logo, base]}>{header.icon ? <Still uri={header.icon} /> : null}</View>
        <View style={styles.shrinks}>
          {header.title ? (
            <TokenText type={typography.bodyM.bold} numberOfLines={2}>
              {header.title}
            </TokenText>
          ) : null}
          {subtitle ? (
            <TokenText type={typography.bodyS.regular} color="text/secondary">
              {subtitle}
            </TokenText>
          ) : null}
        </View>
      </View>
      <View style={[styles.code, base]}>
        <View style={styles.square}>{body.image ? <Still uri={body.image} /> : null}</View>
        {body.serial_number ? (
          <TokenText type={typography.bodyM.bold} isCentred>
            {body.serial_number}
          </TokenText>
        ) : null}
      </View>
      {body.title && body.description ? (
        <View style={styles.terms}>
          <TokenText type={typography.bodyS.bold}>{body.title}</TokenText>
          <CustomText
            enableHighlight
            style={[typography.bodyS.regular[locale], {color: colors['text/base']}]}>
            {body.description}
          </CustomText>
        </View>
      ) : null}
      <View style={[styles.row, styles.footer, isArabic && styles.reversed]}>
        <TokenText type={typography.caption.regular} color="text/secondary" style={styles.shrinks}>
          {footer.text ? `${text('valid_until', 'Valid until')} ${footer.text}` : ''}
        </TokenText>
        <PearlsIcons.MovaroCare width={wp(30)} height={wp(24)} />
      </View>
    </View>
  );
}

const Still = ({uri}: {uri: string}) => (
  <PaintedPicture source={uri} resizeMode="contain" style={styles.fill} />
);

const styles = StyleSheet.create({
  card: {gap: SPACE, paddingHorizontal: SPACE, borderRadius: semanticCornerRadius.container.xl},
  row: {flexDirection: 'row', alignItems: 'center', gap: semanticSpacing.component.s},
  logo: {width: wp(38), height: wp(38), borderRadius: wp(19), overflow: 'hidden'},
  shrinks: {flexShrink: 1},
  code: {padding: SPACE, borderRadius: semanticCornerRadius.container.l},
  square: {aspectRatio: 1},
  fill: {flex: 1},
  terms: {gap: semanticSpacing.component['2xs']},
  footer: {justifyContent: 'space-between'},
  reversed: {flexDirection: 'row-reverse'},
});
