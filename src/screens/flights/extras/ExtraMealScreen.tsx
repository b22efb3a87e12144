import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {eventsOf} from '@/screens/flights/pieces/flightEvent';
import {getPassengerName} from '@/screens/flights/pieces/passengerName';

import {ExtraCard} from './ExtraCard';
import {choose, chosenOf, priceOf} from './extrasChoice';
import {ExtrasPage} from './ExtrasPage';
import {IncludedCard} from './IncludedCard';
import {useExtrasPage} from './useExtrasPage';
import {useFareFormatter} from './useFareFormatter';

const event = eventsOf('Extra Meal');

/** One meal for each passenger and way. */
export default function ExtraMealScreen() {
  const text = useText();
  const {currency} = useFareFormatter();
  const page = useExtrasPage('meal');
  const {leg, offers, selection, change} = page;
  return (
    <ExtrasPage
      service="meal"
      title={text('flights_extra_meal', 'Meals on board')}
      added={text('flights_extra_meal_added', 'Meal added successfully')}
      page={page}>
      {page.included.map(entry => entry.title && <IncludedCard key={entry.title} {...entry} />)}
      {page.passengers.map(passenger => {
        const {id} = passenger;
        const choice = chosenOf(selection, id, leg);
        return (
          <ExtraCard
            key={id}
            passenger={passenger}
            price={currency(priceOf(choice, offers), {cents: true})}
            icon="restaurant"
            prompt={text('flights_select_meal', 'Select meal')}
            offers={offers}
            chosenId={choice?.optionId}
            isOpen={page.openPassenger === id}
            disabled={page.isBusy}
            onToggle={() => {
              event('flights_extra_meal_dropdown_clicked', {
                component: 'meal_dropdown',
                passenger_id: id,
              });
              page.togglePassenger(id);
            }}
            onChoose={offer => {
              event('flights_extra_meal_selected', {
                component: 'meal_option',
                passenger_id: id,
                option_id: offer.id,
              });
              change(choose(selection, id, leg, {optionId: offer.id}));
              page.togglePassenger(id);
            }}
            end={
              choice && (
                <CircleButtonV2
                  variant="danger"
                  iconName="delete-bin"
                  iconColor={colors.danger}
                  disabled={page.isBusy}
                  accessibilityLabel={`${text('flights_remove_meal', 'Remove meal')}: ${getPassengerName(passenger)}`}
                  onPress={() => {
                    event('flights_extra_meal_delete_clicked', {
                      component: 'delete_meal',
                      passenger_id: id,
                    });
                    change(choose(selection, id, leg, null));
                  }}
                />
              )
            }
          />
        );
      })}
    </ExtrasPage>
  );
}
