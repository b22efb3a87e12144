import {useRef} from 'react';

import {MapAppPicker, type MapAppPickerHandle} from '@/components/map/MapAppPicker';
import {ViewMap} from '@/components/map/ViewMap';
import {useText} from '@/hooks/useText';
import type {PageVendor} from '@/shop/useVendorOf';
import {vendorStateOf} from '@/shop/vendorState';

import {logoOf} from './vendorFacts';

/** Where a take-away order is collected, with the way there. */
export function PickUpMap({vendor}: {vendor: PageVendor}) {
  const text = useText();
  const picker = useRef<MapAppPickerHandle>(null);
  const latitude = vendor.latitude ?? vendor.vendor_lat;
  const longitude = vendor.longitude ?? vendor.vendor_lng;
  if (latitude === undefined || longitude === undefined) {
    return null;
  }
  const state =
    vendorStateOf(vendor) === 'closed'
      ? text('Closed', 'Closed')
      : text('vendor_open_now', 'Open now');
  return (
    <>
      <ViewMap
        latitude={latitude}
        longitude={longitude}
        restLogo={logoOf(vendor)}
        vendorAvailability={[state, vendor.location_name].filter(Boolean).join(' · ')}
        onPress={() => void picker.current?.open({latitude, longitude})}
      />
      <MapAppPicker ref={picker} />
    </>
  );
}
