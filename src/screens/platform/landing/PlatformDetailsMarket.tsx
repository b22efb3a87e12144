import {PlatformListingScopeContext} from '@/shop/listingScope';
import {marketPlatformListingConfig} from '@/store/listing/listings';

import PlatformDetails, {type LandingProps} from './PlatformDetails';

/** The market landing, as a page and as a tab. It has a listing of its own. */
export default function PlatformDetailsMarket(props: LandingProps) {
  return (
    <PlatformListingScopeContext value={marketPlatformListingConfig}>
      <PlatformDetails {...props} />
    </PlatformListingScopeContext>
  );
}
