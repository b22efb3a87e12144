import {preferencesGet, preferenceUpdate} from '@/records/routes/profile';
import {createRouteAction, REPEATABLE} from '@/store/createRequestAction';

export const getNotificationPreferences = createRouteAction(
  'notifications/getPreferences',
  preferencesGet,
);

export const updateNotificationPreferences = createRouteAction(
  'notifications/updatePreferences',
  preferenceUpdate,
  REPEATABLE,
);
