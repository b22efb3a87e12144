import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';
import AnalyticService from '@/services/analytics/AnalyticService';
import type {RootState} from '@/store/store';

import type {StartPosition} from './findPosition';

/** Tells the analytics services who is here. The first start of a customer sends the long profile. */
export async function reportCustomer(state: RootState, position: StartPosition): Promise<void> {
  const customer = state.auth.userData;
  if (customer.id) {
    await reportSignedIn(state, position);
  }
  AnalyticService.profileSet({
    FirstName: customer.first_name || '',
    LastName: customer.last_name || '',
  });
}

async function reportSignedIn(state: RootState, position: StartPosition) {
  const {userData: customer} = state.auth;
  const {tier_level, tier_name, available_pearls, progress_pearls} = customer.loyalty_data ?? {};
  const common = {
    Phone: `${customer.country_mobile_code ?? ''}${customer.mobile_number ?? ''}`,
    isLoggedIn: true,
    LoyaltyLevel: tier_level,
    LoyaltyLevelName: tier_name,
    LoyaltyBalance: available_pearls,
    LoyaltyProgress: progress_pearls,
  };

  AnalyticService.setLastKnownLocation(position);
  if (await storage.getItem(STORAGE_KEYS.profileSent)) {
    const country = state.country.country_data;
    AnalyticService.profileSet({
      ...common,
      Identity: customer.id,
      Country: country?.english_name,
      Country_Code: country?.code,
    });
    return;
  }
  AnalyticService.profileSet({
    ...common,
    Name: customer.customer_name || '',
    Identity: customer.id || '',
    Email: customer.email || '',
    'MSG-email': true,
    'MSG-push': true,
    'MSG-sms': true,
    'MSG-whatsapp': true,
  });
  await storage.setItem(STORAGE_KEYS.profileSent, 'yes');
}
