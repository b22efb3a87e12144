import {Pressable, StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

type Props = {
  logo?: string;
  /** Its first letter stands in for the logo. */
  placeholderText?: string;
  title?: string;
  subtitle?: string;
  /** These two only say whether their pill shows. */
  phone?: string | boolean;
  whatsapp?: string | boolean;
  onCallPress?: () => void;
  onWhatsappPress?: () => void;
  onVendorPress?: () => void;
};

const LINE = isRTL() ? 20 : 18;

function Pill({label, party, onPress}: {label: string; party?: string; onPress?: () => void}) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={`${label} ${party ?? ''}`.trim()}
      onPress={onPress}
      style={styles.pill}>
      <CustomText type="P2_BOLD" lineHeight={LINE}>
        {label}
      </CustomText>
    </TouchableOpacity>
  );
}

/** One party of an order, with the ways to reach it. */
export function ContactInfoCard(props: Props) {
  const {logo, placeholderText, title, subtitle, phone, whatsapp, onVendorPress} = props;
  const text = useText();
  return (
    <View style={styles.card}>
      <Pressable
        accessibilityRole={onVendorPress && 'button'}
        disabled={!onVendorPress}
        onPress={onVendorPress}
        style={styles.party}>
        {logo ? (
          <Picture source={logo} style={styles.logo} />
        ) : (
          <View aria-hidden style={[styles.logo, styles.letter]}>
            <CustomText type="H4" color="#B8860B">
              {(placeholderText || 'M').charAt(0).toUpperCase()}
            </CustomText>
          </View>
        )}
        <View style={styles.lines}>
          <CustomText type="P2_BOLD" line={1} lineHeight={LINE} color={colors.TextSelected}>
            {title}
          </CustomText>
          <CustomText fontSize={13} line={1} lineHeight={LINE} color={colors.TextUnselected}>
            {subtitle}
          </CustomText>
        </View>
      </Pressable>
      {phone ? (
        <Pill label={text('track_call', 'Call')} party={title} onPress={props.onCallPress} />
      ) : null}
      {whatsapp ? (
        <Pill
          label={text('track_whatsapp', 'Whatsapp')}
          party={title}
          onPress={props.onWhatsappPress}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: wp(66),
    paddingHorizontal: wp(12),
    borderRadius: wp(22),
    backgroundColor: colors.background,
  },
  party: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: wp(10)},
  logo: {width: wp(40), height: wp(40), borderRadius: wp(20)},
  letter: {alignItems: 'center', justifyContent: 'center', backgroundColor: colors.border},
  lines: {flex: 1},
  pill: {
    justifyContent: 'center',
    height: wp(40),
    paddingHorizontal: wp(18),
    borderRadius: wp(20),
    backgroundColor: colors.white,
  },
});
