import type {Flag} from '@/records/common';
import type {Preference} from '@/records/customer';
import {ApiClient} from '@/services/api/ApiClient';
import {createRequestAction} from '@/store/createRequestAction';

export type NotificationPreference = Partial<Preference> & Pick<Preference, 'id'>;
type Preferences = {preferences?: NotificationPreference[]} | undefined;

const PATH = 'customer/notifications/preferences';

export const getNotificationPreferences = createRequestAction<Preferences, void>(
  'notifications/getPreferences',
  async () => (await ApiClient.get(PATH)).data.data,
);

export const updateNotificationPreferences = createRequestAction<
  Preferences,
  {id: number; status: Flag}
>(
  'notifications/updatePreferences',
  async subscription => (await ApiClient.post(PATH, {subscription})).data.data,
);
