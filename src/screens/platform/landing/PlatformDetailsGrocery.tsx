import {PlatformListingScopeContext} from '@/shop/listingScope';
import {groceryPlatformListingConfig} from '@/store/listing/listings';

import PlatformDetails, {type LandingProps} from './PlatformDetails';

/** The grocery landing, as a page and as a tab. It has a listing of its own. */
export default function PlatformDetailsGrocery(props: LandingProps) {
  return (
    <PlatformListingScopeContext value={groceryPlatformListingConfig}>
      <PlatformDetails {...props} />
    </PlatformListingScopeContext>
  );
}
