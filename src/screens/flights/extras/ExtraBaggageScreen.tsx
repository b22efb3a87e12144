import {useText} from '@/hooks/useText';
import {eventsOf} from '@/screens/flights/pieces/flightEvent';
import {getPassengerName} from '@/screens/flights/pieces/passengerName';

import {ExtraCard} from './ExtraCard';
import {choose, chosenOf, priceOf, stepQuantity} from './extrasChoice';
import {ExtrasPage} from './ExtrasPage';
import {QuantityRow} from './QuantityRow';
import {useExtrasPage} from './useExtrasPage';
import {useFareFormatter} from './useFareFormatter';

const event = eventsOf('Extra Baggage');

/** Bags for each passenger, and how many. */
export default function ExtraBaggageScreen() {
  const text = useText();
  const {currency} = useFareFormatter();
  const page = useExtrasPage('baggage');
  const {leg, offers, selection, change} = page;
  return (
    <ExtrasPage
      service="baggage"
      title={text('flights_extra_baggage', 'Extra baggage')}
      added={text('flights_baggage_added', 'Baggage added successfully')}
      page={page}>
      {page.passengers.map(passenger => {
        const {id} = passenger;
        const choice = chosenOf(selection, id, leg);
        return (
          <ExtraCard
            key={id}
            passenger={passenger}
            price={currency(Math.round(priceOf(choice, offers)))}
            icon="luggage"
            label={text('flights_checked_bag', 'Checked bag')}
            prompt={text('flights_select_baggage', 'Select baggage')}
            offers={offers}
            chosenId={choice?.optionId}
            isOpen={page.openPassenger === id}
            disabled={page.isBusy}
            onToggle={() => {
              event('flights_extra_baggage_dropdown_clicked', {
                component: 'baggage_dropdown',
                passenger_id: id,
              });
              page.togglePassenger(id);
            }}
            onChoose={offer => {
              event('flights_extra_baggage_selected', {
                component: 'baggage_option',
                passenger_id: id,
                option_id: offer.id,
              });
              const quantity = choice?.quantity ?? 1;
              change(choose(selection, id, leg, {optionId: offer.id, quantity}));
              page.togglePassenger(id);
            }}>
            <QuantityRow
              quantity={choice ? (choice.quantity ?? 1) : 0}
              name={getPassengerName(passenger)}
              disabled={page.isBusy}
              onStep={step => {
                event(`flights_extra_baggage_quantity_${step > 0 ? 'increase' : 'decrease'}`, {
                  component: 'stepper',
                  passenger_id: id,
                });
                change(stepQuantity(selection, id, leg, step, offers));
              }}
            />
          </ExtraCard>
        );
      })}
    </ExtrasPage>
  );
}
