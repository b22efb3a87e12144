import {useRef} from 'react';

import {ViewMap} from '@/screens/platform/shared/ViewMap';
import {MapAppPicker, type MapAppPickerHandle} from '@/screens/vendorPage/shared/MapAppPicker';
import type {PageVendor} from '@/screens/vendorPage/shared/useVendorOf';

import {logoOf} from './vendorFacts';

/** Where a take-away order is collected, with the way there. */
export function PickUpMap({vendor}: {vendor: PageVendor}) {
  const picker = useRef<MapAppPickerHandle>(null);
  const latitude = vendor.latitude ?? vendor.vendor_lat;
  const longitude = vendor.longitude ?? vendor.vendor_lng;
  if (latitude === undefined || longitude === undefined) {
    return null;
  }
  return (
    <>
      <ViewMap
        latitude={latitude}
        longitude={longitude}
        restLogo={logoOf(vendor)}
        vendorAvailability={vendor.location_name}
        onPress={() => void picker.current?.open({latitude, longitude})}
      />
      <MapAppPicker ref={picker} />
    </>
  );
}
