import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {ChoiceRow} from '@/components/ChoiceRow';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Tag} from '@/components/Tag';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import type {ExtraOffer, PassengerEntry} from '@/records/flight';
import {getPassengerName} from '@/screens/flights/pieces/passengerName';
import {wp} from '@/utils/sizing';

import {titleOf} from './extrasChoice';

type Props = {
  passenger: PassengerEntry;
  /** Of what this passenger has chosen, as it is written. */
  price: string;
  icon: string;
  /** Above the choice, in its box. */
  label?: string;
  prompt: string;
  offers: ExtraOffer[];
  chosenId: string | undefined;
  isOpen: boolean;
  onToggle: () => void;
  onChoose: (offer: ExtraOffer) => void;
  /** Beside the box. */
  end?: ReactNode;
  /** Below it. */
  children?: ReactNode;
};

/** What one passenger takes along: a box that opens the list of offers. */
export function ExtraCard(props: Props) {
  const {passenger, price, icon, label, prompt, offers, chosenId, isOpen} = props;
  const {currency} = useCurrencyFormatter();
  const chosen = offers.find(({id}) => id === chosenId);
  const name = getPassengerName(passenger);
  const title = chosen ? titleOf(chosen) : prompt;
  return (
    <Card title={passenger.label} subtitle={name} end={<Tag tone="brand" label={price} />}>
      <View style={styles.line}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={[label, title, name].filter(Boolean).join(', ')}
          aria-expanded={isOpen}
          onPress={() => {
            haptic('impactLight');
            props.onToggle();
          }}
          style={({pressed}) => [styles.box, pressed && styles.pressed]}>
          <Icon name={icon} size={wp(20)} color={chosen ? colors.primary : colors.TextUnselected} />
          <View style={styles.words}>
            {label ? (
              <CustomText type="P3" color={colors.TextUnselected}>
                {label}
              </CustomText>
            ) : null}
            <CustomText
              type="P2_MEDIUM"
              line={1}
              color={chosen ? colors.TextSelected : colors.TextUnselected}>
              {title}
            </CustomText>
          </View>
          <Icon
            name={isOpen ? 'arrow-up-s' : 'arrow-down-s'}
            size={wp(20)}
            color={colors.TextUnselected}
          />
        </Pressable>
        {props.end}
      </View>
      {isOpen && (
        <View accessibilityRole="radiogroup">
          {offers.map(offer => (
            <ChoiceRow
              key={offer.id}
              title={titleOf(offer)}
              isChosen={offer.id === chosenId}
              onPress={() => props.onChoose(offer)}
              end={
                <CustomText type="P2_MEDIUM" color={colors.TextSelected}>
                  {currency(offer.amount, {cents: true})}
                </CustomText>
              }
            />
          ))}
        </View>
      )}
      {props.children}
    </Card>
  );
}

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    minHeight: wp(52),
    paddingVertical: wp(8),
    paddingHorizontal: wp(12),
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: wp(16),
  },
  pressed: {opacity: 0.6},
  words: {flex: 1, gap: 2},
});
