import {type RouteProp, useRoute} from '@react-navigation/native';
import {Fragment, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {Card} from '@/components/Card';
import {NothingHere} from '@/components/EmptyScreen';
import Loader from '@/components/Loader';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import type {RideParams} from '@/navigation/verticalParams';
import type {SavedRideLocation} from '@/records/ride';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {myAddressesAPI} from '@/store/rideBooking/rideBookingRequests';
import {selectRideBooking} from '@/store/rideBooking/rideBookingSlice';
import {wp} from '@/utils/sizing';

import {PlaceLine, PlaceRow} from './PlaceRow';
import {PLACE_ICONS, useRideTo} from './savedPlace';
import {useRemovePlace} from './useRemovePlace';

/** The saved places: a tap rides there, and in edit mode they can be changed. */
export default function GoSavedAddress() {
  const text = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const places = useAppSelector(state => selectRideBooking(state).savedAddresses);
  const load = useLoad(signal => dispatch(myAddressesAPI(undefined, {signal})).unwrap());
  const {params} = useRoute<RouteProp<RideParams, 'GoSavedAddress'>>();
  const onAddressClick = useRideTo(params?.fills);
  const {onDeleteLocation, isRemoving} = useRemovePlace();
  const [isEditing, setEditing] = useState(false);

  const onEditAddress = (place: SavedRideLocation) => {
    haptic('impactLight');
    go('RIDE_NAVIGATOR', 'GoAddressSelection', {
      address: {...place, ...place.coords},
      address_label: place.label_type,
      update_address: true,
    });
  };
  const press = (action: () => void) => () => {
    haptic('impactLight');
    action();
  };
  return (
    <Page
      title={text('my_save_location', 'My Saved Location')}
      // What is known already shows at once, also when it could not be asked for again.
      load={places.length > 0 ? undefined : load}
      action={
        !isEditing && (
          <ButtonV2
            size="xs"
            variant="secondary"
            icon="ri-pencil-line"
            onPress={press(() => setEditing(true))}>
            {text('edit', 'Edit')}
          </ButtonV2>
        )
      }
      footer={
        <PageFooter>
          {isEditing ? (
            <ButtonV2 size="medium" onPress={press(() => setEditing(false))}>
              {text('done', 'Done')}
            </ButtonV2>
          ) : (
            <ButtonV2
              size="medium"
              icon="ri-add-line"
              onPress={press(() =>
                go('RIDE_NAVIGATOR', 'GoAddressSelection', {go_button: 'other'}),
              )}>
              {text('add_new_address', 'Add new address')}
            </ButtonV2>
          )}
        </PageFooter>
      }>
      {places.length > 0 ? (
        <PageScroll>
          <Card style={styles.card}>
            {places.map((place, index) => (
              <Fragment key={place.id}>
                {index > 0 && <PlaceLine />}
                <PlaceRow
                  icon={PLACE_ICONS[place.label_type]}
                  title={place.custom_name}
                  below={place.address_text}
                  onPress={() => onAddressClick(place)}
                  end={
                    isEditing && (
                      <EditButtons
                        name={place.custom_name}
                        onRemove={() => onDeleteLocation(place)}
                        onEdit={() => onEditAddress(place)}
                      />
                    )
                  }
                />
              </Fragment>
            ))}
          </Card>
        </PageScroll>
      ) : (
        <NothingHere
          icon="ri-map-pin-line"
          title={text('no_saved_places', 'No saved places yet')}
          message={text('no_saved_places_hint', 'Save the places you often ride to.')}
        />
      )}
      {isRemoving && <Loader />}
    </Page>
  );
}

type EditButtonsProps = {name: string; onRemove: () => void; onEdit: () => void};

function EditButtons({name, onRemove, onEdit}: EditButtonsProps) {
  const text = useText();
  return (
    <View style={styles.buttons}>
      <CircleButtonV2
        iconName="ri-delete-bin-6-line"
        iconColor={colors.red.tag}
        accessibilityLabel={`${text('remove', 'Remove')} ${name}`}
        onPress={onRemove}
      />
      <CircleButtonV2
        iconName="ri-edit-2-line"
        accessibilityLabel={`${text('edit', 'Edit')} ${name}`}
        onPress={onEdit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {gap: 0, paddingVertical: 6},
  buttons: {flexDirection: 'row', gap: wp(8)},
});
