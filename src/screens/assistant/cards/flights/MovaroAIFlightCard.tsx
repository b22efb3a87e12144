import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {formatCurrency} from '@/i18n/money';
import type {AssistantFlight} from '@/records/assistantTravel';
import {AirlineLogo} from '@/screens/flights/shared/AirlineLogo';
import {normalize, wp} from '@/utils/sizing';

import {FlightLeg} from './FlightLeg';
import {offerFacts} from './offerFacts';

type Props = {item: AssistantFlight; onPress: () => void};

export const CARD_WIDTH = wp(200);

/** A flight in an answer of the assistant: its ways, and what it costs everybody. */
export function MovaroAIFlightCard({item, onPress}: Props) {
  const text = useText();
  const {carrier, amount, currency, out, back} = offerFacts(item);
  const label = text('assistant_flight', '[AIRLINE] flight [FROM] to [TO]')
    .replace('[AIRLINE]', carrier.name)
    .replace('[FROM]', out.depCode)
    .replace('[TO]', out.arrCode);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label.trim()}
      onPress={onPress}
      style={({pressed}) => [styles.card, pressed && styles.pressed]}>
      <View style={styles.carrier}>
        <AirlineLogo logoUrl={carrier.logoUrl} code={carrier.code} />
        <CustomText type="P3_BOLD" line={1} color={colors.TextSelected} style={styles.name}>
          {carrier.name}
        </CustomText>
        {back && (
          <View style={styles.badge}>
            <Icon name="arrow-left-right" size={10} color={colors.primary} />
            <CustomText type="P4" line={1} color={colors.primary}>
              {text('assistant_round_trip', 'Round trip')}
            </CustomText>
          </View>
        )}
      </View>
      <View style={styles.divider} />
      <FlightLeg {...out} />
      {back && (
        <>
          <View style={styles.between}>
            <View style={styles.line} />
            <Icon name="arrow-left-right" size={14} color={colors.TextUnselected} />
            <View style={styles.line} />
          </View>
          <FlightLeg {...back} />
        </>
      )}
      {amount !== undefined && (
        <View style={styles.price}>
          <CustomText type="P1_BOLD" line={1} color={colors.TextSelected}>
            {formatCurrency(amount, currency)}
          </CustomText>
          {back && (
            <CustomText type="P4" line={1} color={colors.TextUnselected}>
              {text('assistant_total', '/ total')}
            </CustomText>
          )}
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    gap: wp(10),
    width: CARD_WIDTH,
    padding: wp(12),
    borderRadius: normalize(20),
    backgroundColor: colors.white,
  },
  pressed: {opacity: 0.7},
  carrier: {flexDirection: 'row', alignItems: 'center', gap: wp(4)},
  name: {flex: 1},
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingVertical: 2,
    paddingHorizontal: wp(4),
    borderRadius: normalize(10),
    backgroundColor: '#F3EAFD',
  },
  divider: {height: 1, backgroundColor: colors.background},
  between: {flexDirection: 'row', alignItems: 'center', gap: wp(6)},
  line: {flex: 1, height: 1, backgroundColor: colors.background},
  price: {flexDirection: 'row', alignItems: 'baseline', gap: wp(4), marginTop: 'auto'},
});
