import {SearchEntry} from '@brevant/design-system';
import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {PageTitle} from '@/components/headers/PageTitle';
import {CenterPin} from '@/components/map/CenterPin';
import {MapButton} from '@/components/map/MapButton';
import {MapTopBar} from '@/components/map/MapTopBar';
import {PhoneMark} from '@/components/map/PhoneMark';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {AppMap} from '@/device/map';
import {useText} from '@/hooks/useText';
import type {LocationParams} from '@/navigation/params';
import {initialLocData} from '@/screens/location/shared/initialLocData';
import {StartPage} from '@/screens/startup/shared/StartPage';
import {hp, wp} from '@/utils/sizing';

import {PinCard} from './picker/PinCard';
import {useConfirmPoint} from './picker/useConfirmPoint';
import {useFirstStart} from './picker/useFirstStart';
import {useMapPicker} from './picker/useMapPicker';
import {PlaceSearch} from './shared/PlaceSearch';
import {useRedemptionScreen} from './useRedemptionScreen';

/** The customer puts a pin on the map: the next delivery place, or the point of a saved address. */
export default function AddressLocationChoose({route}: {route: {params?: LocationParams}}) {
  const {params = {}} = route;
  const text = useText();
  const navigation = useNavigation();
  const {camera, region, pin, position, isWaiting, goTo, onMove, onSettled} = useMapPicker(
    params.addressObject,
    params.from_cart_set,
  );
  const firstStart = useFirstStart();
  const {confirm, isSaving, opensForm} = useConfirmPoint(params, firstStart.start);
  useRedemptionScreen(params.isMyAddressModalPearlRedeemOpen);
  const [isSatelite, setSatelite] = useState(initialLocData.isSatelite);
  const [isSearching, setSearching] = useState(initialLocData.ToggleSearch);

  if (firstStart.retry) {
    return (
      <StartPage
        status={firstStart.isRetrying ? 'retrying' : 'failed'}
        reason={firstStart.reason}
        onRetry={firstStart.retry}
      />
    );
  }
  return (
    <View style={styles.screen}>
      <FocusedStatusBar barStyle="dark-content" />
      <PageTitle title={text('deliver_here', 'Deliver here')} />
      <View style={styles.map}>
        <AppMap
          camera={camera}
          region={region}
          kind={isSatelite ? 'satellite' : 'standard'}
          onMove={onMove}
          onSettled={onSettled}>
          {position.phone && <PhoneMark point={position.phone} />}
        </AppMap>
        <CenterPin isLifted={pin.status === 'moving' && !isWaiting} />
        <View style={styles.tools}>
          <MapButton
            isOn={isSatelite}
            iconName="ri-earth-line"
            label={text('satellite_map', 'Satellite picture')}
            onPress={() => setSatelite(!isSatelite)}
          />
          <MapButton
            isOn
            iconName="ri-navigation-fill"
            label={text('my_location', 'My location')}
            onPress={() => void position.locate()}
          />
        </View>
      </View>
      <MapTopBar
        onBack={navigation.canGoBack() ? undefined : null}
        middle={
          <SearchEntry
            arabic={isRTL()}
            placeholder={text('search_place', 'Search for a street or place')}
            style={shadows.floating}
            onPress={() => setSearching(true)}
          />
        }
      />
      <PinCard
        pin={pin}
        isLocating={isWaiting}
        isSaving={isSaving}
        label={
          opensForm
            ? text('add_address_details', 'Add address details')
            : text('deliver_here', 'Deliver here')
        }
        isRefused={position.isRefused}
        onAllow={() => void position.locate({leadsToSettings: true})}
        onConfirm={() => {
          // A position that comes later would move the pin away from what is being saved.
          position.stop();
          confirm(pin);
        }}
      />
      {isSearching && (
        <PlaceSearch
          near={pin.currentLocation}
          onClose={() => setSearching(false)}
          onPlace={place => {
            setSearching(false);
            goTo(place);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.white},
  // Reaches under the round corners of the card.
  map: {flex: 1, marginBottom: -28, backgroundColor: colors.background},
  tools: {position: 'absolute', end: wp(16), bottom: 28 + hp(16), gap: hp(12)},
});
