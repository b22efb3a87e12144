import {useState} from 'react';
import {View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {OptionRow} from '@/components/OptionRow';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {PassengerEntry} from '@/records/flight';
import {fullNameIn, inOrderShown, trimmed} from '@/screens/flights/form/definitions';
import {FormFields} from '@/screens/flights/form/FormFields';
import {useFieldPlaces} from '@/screens/flights/form/useFieldPlaces';
import {useFlightForm} from '@/screens/flights/form/useFlightForm';
import {selectUserData} from '@/store/auth/authSlice';
import {selectFlightsState} from '@/store/flights/flightsSlice';
import {useAppSelector} from '@/store/hooks';
import {selectProfile} from '@/store/profile/profileSlice';

import {ConfirmationModal} from './ConfirmationModal';
import {getConfirmationData} from './confirmationRows';
import {fillFromAccount} from './fillFromAccount';
import {startingValues} from './startingValues';

type Props = {entry: PassengerEntry; onDone: (entry: PassengerEntry) => void};

const EVENTS = {prefix: 'flights_add_passenger', screen: 'Add Passenger'} as const;

/** Asks what the airline wants to know of a passenger. Only "Confirm" hands it on. */
export function PassengerForm({entry, onDone}: Props) {
  const text = useText();
  const customer = useAppSelector(selectUserData);
  const profile = useAppSelector(selectProfile);
  const {passengerFormFields: definitions, passengersInformation} =
    useAppSelector(selectFlightsState);
  const fields = inOrderShown(definitions);
  const form = useFlightForm(
    definitions,
    () => startingValues(definitions, entry, passengersInformation, customer),
    entry.type,
  );
  const {scroll, placeCard, place, showField} = useFieldPlaces();
  const [isConfirming, setConfirming] = useState(false);
  const {values, phone, passportImage} = form;

  const handleFillFromAccount = () =>
    form.fill(fillFromAccount(definitions, {values, phone, passportImage}, {customer, profile}));

  const save = () => {
    const {isValid, firstInvalidKey} = form.validateAllFields();
    if (isValid) {
      setConfirming(true);
    } else if (firstInvalidKey) {
      showField(firstInvalidKey);
    }
  };
  const confirmationData = getConfirmationData(
    fields,
    {...form, values: trimmed(values)},
    {
      uploaded: text('flights_uploaded', 'Uploaded'),
      male: text('flights_male', 'Male'),
      female: text('flights_female', 'Female'),
    },
  );
  const handleFinalSubmit = () =>
    onDone({
      ...entry,
      data: {
        data: trimmed(values),
        countryCode: phone.countryCode,
        mobile: phone.mobile,
        ...(passportImage && {passportImage}),
      },
      isCompleted: true,
      subtitle: fullNameIn(definitions, values),
    });

  return (
    <Page
      title={entry.label}
      footer={
        <PageFooter>
          <ButtonV2 onPress={save}>{text('SaveButton', 'Save')}</ButtonV2>
        </PageFooter>
      }>
      <PageScroll ref={scroll}>
        {entry.type === 'adult' && (
          <Card>
            <OptionRow
              isAction
              icon="user-line"
              iconColor={colors.primary}
              title={text('flights_fill_from_account', 'Fill in my details')}
              subtitle={customer.customer_name}
              onPress={handleFillFromAccount}
            />
          </Card>
        )}
        <View onLayout={placeCard}>
          <Card>
            <FormFields
              fields={fields}
              form={form}
              traveller={entry.type}
              events={EVENTS}
              onPlace={place}
            />
          </Card>
        </View>
      </PageScroll>
      <ConfirmationModal
        isOpen={isConfirming}
        data={confirmationData}
        onConfirm={handleFinalSubmit}
        onClose={() => setConfirming(false)}
      />
    </Page>
  );
}
