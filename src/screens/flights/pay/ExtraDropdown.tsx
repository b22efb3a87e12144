import {Pressable, StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {ExtraOffer, PassengerEntry} from '@/records/flight';
import {ExtraField} from '@/screens/flights/extras/ExtraField';
import {
  choose,
  chosenOf,
  type LegKey,
  priceOf,
  type Service,
  stepQuantity,
} from '@/screens/flights/extras/extrasChoice';
import {QuantityRow} from '@/screens/flights/extras/QuantityRow';
import {useFareFormatter} from '@/screens/flights/extras/useFareFormatter';
import {eventsOf} from '@/screens/flights/pieces/flightEvent';
import {getPassengerName} from '@/screens/flights/pieces/passengerName';
import {wp} from '@/utils/sizing';

import type {ExtrasEdit} from './useExtrasEdit';

type Props = {
  dropdownKey: string;
  service: Service;
  leg: LegKey;
  passenger: PassengerEntry;
  offers: ExtraOffer[];
  edit: ExtrasEdit;
  isOpen: boolean;
  onOpen: (isOpen: boolean) => void;
};

const event = eventsOf('Price Breakdown');
const NONE = '#D32F2F';

/** The bag or the meal of one passenger on one way. */
export function ExtraDropdown(props: Props) {
  const {dropdownKey, service, leg, passenger, offers, edit, isOpen, onOpen} = props;
  const text = useText();
  const {currency} = useFareFormatter();
  const isBaggage = service === 'baggage';
  const selection = edit.selections[service];
  const choice = chosenOf(selection, passenger.id, leg);
  const quantity = choice?.quantity ?? 1;
  const name = getPassengerName(passenger);
  const facts = {passenger_id: passenger.id, leg};

  function select(offer: ExtraOffer) {
    event('flights_price_breakdown_select_extra', {
      component: 'select_option',
      type: service,
      ...facts,
      option_id: offer.id,
    });
    event('flights_extra_service_added', {
      service_type: service,
      service_value: offer.amount * quantity,
    });
    const next = {optionId: offer.id, ...(isBaggage && {quantity})};
    edit.change(service, choose(selection, passenger.id, leg, next));
    onOpen(false);
  }

  return (
    <>
      <ExtraField
        icon={isBaggage ? 'luggage' : 'restaurant'}
        prompt={
          isBaggage
            ? text('flights_select_baggage', 'Select baggage')
            : text('flights_select_meal', 'Select meal')
        }
        name={name}
        price={currency(priceOf(choice, offers))}
        offers={offers}
        chosenId={choice?.optionId}
        isOpen={isOpen}
        disabled={edit.isBusy}
        onToggle={() => {
          event('flights_price_breakdown_dropdown_toggled', {
            component: 'extras_dropdown',
            dropdown_key: dropdownKey,
          });
          onOpen(!isOpen);
        }}
        onChoose={select}
        none={
          <Pressable
            accessibilityRole="button"
            onPress={() => {
              haptic('impactLight');
              event('flights_price_breakdown_remove_extra', {
                component: 'remove_option',
                type: service,
                ...facts,
              });
              edit.change(service, choose(selection, passenger.id, leg, null));
              onOpen(false);
            }}
            style={styles.none}>
            <Icon name="close" size={wp(20)} color={NONE} />
            <CustomText type="P1_MEDIUM" color={colors.TextSelected}>
              {text('flights_none', 'None')}
            </CustomText>
          </Pressable>
        }
      />
      {isBaggage && choice && !isOpen && (
        <QuantityRow
          quantity={quantity}
          name={name}
          disabled={edit.isBusy}
          onStep={step => {
            event(`flights_price_breakdown_quantity_${step > 0 ? 'increase' : 'decrease'}`, {
              component: 'quantity_stepper',
              ...facts,
            });
            edit.change(service, stepQuantity(selection, passenger.id, leg, step, offers));
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  none: {flexDirection: 'row', alignItems: 'center', gap: wp(12), minHeight: wp(48)},
});
