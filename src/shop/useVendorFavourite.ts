import {ATTRIBUTION_TOKENS} from '@/constants/attributionTokens';
import {PlatformType} from '@/constants/enumerations';
import {showSystemAlert} from '@/device/systemAlert';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import type {Vendor} from '@/records/vendor';
import AnalyticService from '@/services/analytics/AnalyticService';
import {addFavoriteVendorAction} from '@/store/home/favouriteVendorRequest';
import {useAppDispatch} from '@/store/hooks';

import {useListingScope} from './listingScope';
import {useFavourite} from './useFavourite';

/**
 * Gives the `favouriteAction` of the cards in one section. `entityId` is that section's key. A list
 * that no partition holds takes its hearts from `selectHearts`.
 */
export function useVendorFavourite(entityId?: string | number) {
  const text = useText();
  const dispatch = useAppDispatch();
  const toggle = useFavourite();
  const isPresent = usePresence();
  // The grocery and market partitions take only the hearts that name their vertical.
  const platform_id = useListingScope()?.platformId ?? PlatformType.RESTAURANT;

  async function change(vendor: Vendor) {
    const {id, favourite} = vendor;
    const done = await toggle({
      key: `vendor ${id}`,
      isFavourite: favourite,
      send: status =>
        dispatch(addFavoriteVendorAction({vendor_id: id, platform_id, status, entityId})).unwrap(),
    });
    if (!done) {
      return;
    }
    AnalyticService.recordEvent('Bookmark vendor', ATTRIBUTION_TOKENS.bookmarkVendor);
    if (isPresent()) {
      showSystemAlert({
        title: text('Success', 'Success'),
        message:
          done === 'added'
            ? text('Vendor_added_to_favorite_successfully', 'Added to your favourites')
            : text('Vendor_removed_from_favorite_successfully', 'Removed from your favourites'),
        buttons: [{text: text('OK', 'OK')}],
      });
    }
  }

  return (vendor: Vendor) => void change(vendor);
}
