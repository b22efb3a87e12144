import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {type LegKey, offersOf} from '@/screens/flights/extras/extrasChoice';
import {getPassengerName} from '@/screens/flights/pieces/passengerName';
import {selectFlightsState} from '@/store/flights/flightsSlice';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {ExtraDropdown} from './ExtraDropdown';
import type {ExtrasEdit} from './useExtrasEdit';

type Props = {leg: LegKey; title: string; edit: ExtrasEdit; lines: ReactNode[]};

/** The extras of one way: as they are priced, or as a choice for each passenger. */
export function EditableExtrasLeg({leg, title, edit, lines}: Props) {
  const text = useText();
  const {extraServices, passengersInformation} = useAppSelector(selectFlightsState);
  const [openKey, setOpenKey] = useState<string | null>(null);
  const services = (['baggage', 'meal'] as const)
    .map(service => ({service, offers: offersOf(extraServices, service)[leg]}))
    .filter(({offers}) => offers.length > 0);
  if (services.length === 0) {
    return null;
  }
  const isEditing = edit.leg === leg;
  return (
    <View style={styles.leg}>
      <View style={styles.head}>
        <CustomText type="P2_BOLD" color={colors.TextSelected} style={styles.title}>
          {title}
        </CustomText>
        {!isEditing && (
          <ButtonV2
            size="xs"
            variant="secondary"
            icon="pencil"
            disabled={edit.isBusy}
            accessibilityLabel={`${text('edit', 'Edit')}: ${title}`}
            onPress={() => {
              setOpenKey(null);
              edit.edit(leg);
            }}>
            {text('edit', 'Edit')}
          </ButtonV2>
        )}
      </View>
      {isEditing ? (
        <>
          {passengersInformation.map(passenger => (
            <View key={passenger.id} style={styles.passenger}>
              <View style={styles.head}>
                <Icon name="user" size={wp(18)} color={colors.TextUnselected} />
                <CustomText type="P2_MEDIUM" line={1} style={styles.title}>
                  {getPassengerName(passenger)}
                </CustomText>
              </View>
              {services.map(({service, offers}) => {
                const key = `${passenger.id}-${leg}-${service}`;
                return (
                  <ExtraDropdown
                    key={key}
                    dropdownKey={key}
                    service={service}
                    leg={leg}
                    passenger={passenger}
                    offers={offers}
                    edit={edit}
                    isOpen={openKey === key}
                    onOpen={isOpen => setOpenKey(isOpen ? key : null)}
                  />
                );
              })}
            </View>
          ))}
          <View style={styles.head}>
            <ButtonV2
              flex
              size="small"
              variant="secondary"
              disabled={edit.isBusy}
              onPress={edit.cancel}>
              {text('CANCEL', 'Cancel')}
            </ButtonV2>
            <ButtonV2
              flex
              size="small"
              isLoading={edit.isBusy}
              onPress={() => void edit.handleUpdate()}>
              {text('flights_update', 'Update')}
            </ButtonV2>
          </View>
        </>
      ) : lines.length > 0 ? (
        lines
      ) : (
        <CustomText type="P2" color={colors.TextUnselected}>
          {text('flights_no_extras_selected', 'No extras selected')}
        </CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  leg: {gap: wp(8), paddingTop: wp(12), borderTopWidth: 1, borderTopColor: colors.background},
  head: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  title: {flex: 1},
  passenger: {gap: wp(8), marginBottom: wp(8)},
});
