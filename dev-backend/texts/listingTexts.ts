import type {Texts} from './textTable';

/** Landings, vendor cards and product tiles. */
export const listingTexts: Texts = {
  AD_TAG: ['Ad', 'إعلان'],
  login: ['Login', 'تسجيل الدخول'],
  Success: ['Success', 'تم بنجاح'],
  Vendor_added_to_favorite_successfully: ['Added to your favourites', 'تمت الإضافة إلى المفضلة'],
  Vendor_removed_from_favorite_successfully: [
    'Removed from your favourites',
    'تمت الإزالة من المفضلة',
  ],
};
