import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {PageFooter} from '@/components/PageFooter';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {ExtraServices} from '@/records/flight';
import {eventsOf} from '@/screens/flights/pieces/flightEvent';
import {wp} from '@/utils/sizing';

import {AddedBanner} from './AddedBanner';
import {lowestPrice, type Service} from './extrasChoice';
import {useFareFormatter} from './useFareFormatter';

type Props = {
  isOpen: boolean;
  /** Something was chosen of the other service. */
  isAdded: boolean;
  /** The service that it offers, after the other one was chosen. */
  type: Service;
  offers: ExtraServices['baggage'];
  hasExistingSelections: boolean;
  isLoading: boolean;
  onAdd: () => void;
  onContinueToPayment: () => void;
  onClose: () => void;
};

const event = eventsOf('Extra Service Confirm');

/** After the bags it offers meals, and the other way round; or leads on to the payment. */
export function ExtraServiceConfirmModal(props: Props) {
  const {isOpen, type, offers, hasExistingSelections: isEdit, isLoading} = props;
  const text = useText();
  const {currency} = useFareFormatter();
  const price = lowestPrice(offers);
  const words =
    type === 'baggage'
      ? {
          added: text('flights_extra_meal_added', 'Extra Meal Added successfully'),
          title: isEdit
            ? text('flights_edit_extra_baggage_question', 'Would you like to edit\nextra baggage?')
            : text('flights_add_extra_baggage_question', 'Would you like to add\nextra baggage?'),
          from: text('flights_baggage_start_from', 'Baggage start from'),
          yes: isEdit
            ? text('flights_yes_edit_baggage', 'Yes, edit baggage')
            : text('flights_yes_add_baggage', 'Yes, add baggage'),
        }
      : {
          added: text('flights_baggage_added', 'Baggage added successfully!'),
          title: isEdit
            ? text('flights_edit_meal_question', 'Would you like to edit your meal?')
            : text('flights_add_meal_question', 'Would you like to add a meal?'),
          from: text('flights_meal_start_from', 'Meal start from'),
          yes: isEdit
            ? text('flights_yes_edit_meal', 'Yes, edit Meal')
            : text('flights_yes_select_meal', 'Yes, select Meal'),
        };

  return (
    <Sheet
      isOpen={isOpen}
      label={words.title}
      isDismissible={!isLoading}
      onClose={cause => {
        if (cause === 'overlay') {
          event('flights_extra_service_confirm_backdrop_clicked', {component: 'backdrop'});
        }
        props.onClose();
      }}
      footer={
        <PageFooter isFlat>
          <ButtonV2
            size="medium"
            disabled={isLoading}
            onPress={() => {
              event('flights_extra_service_confirm_add_clicked', {component: 'add_button', type});
              props.onAdd();
            }}>
            {words.yes}
          </ButtonV2>
          <ButtonV2
            size="medium"
            variant="secondary"
            isLoading={isLoading}
            onPress={() => {
              event('flights_extra_service_confirm_continue_clicked', {
                component: 'continue_to_payment',
              });
              props.onContinueToPayment();
            }}>
            {text('flights_no_continue_to_payment', 'No, continue to payment')}
          </ButtonV2>
        </PageFooter>
      }>
      <SheetBody>
        <View style={styles.content}>
          {props.isAdded && (
            <AddedBanner service={type === 'baggage' ? 'meal' : 'baggage'} label={words.added} />
          )}
          <View style={styles.picture}>
            <Icon
              name={type === 'baggage' ? 'luggage' : 'restaurant'}
              size={wp(64)}
              color={colors.primary}
            />
          </View>
          <CustomText type="H3" textAlign="center" color={colors.TextSelected}>
            {words.title}
          </CustomText>
          {type === 'baggage' || price > 0 ? (
            <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
              {`${words.from} ${currency(price, {cents: true})}`}
            </CustomText>
          ) : null}
        </View>
      </SheetBody>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: wp(12)},
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(120),
    height: wp(120),
    borderRadius: wp(60),
    backgroundColor: colors.background,
  },
});
