import {type RouteProp, useRoute} from '@react-navigation/native';
import {useEffect, useState} from 'react';

import {useSnackbar} from '@/components/feedback';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useLoad} from '@/hooks/useLoad';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';
import type {Flag} from '@/records/common';
import type {Preference} from '@/records/customer';
import type {Id} from '@/records/shape';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch} from '@/store/hooks';
import {
  getNotificationPreferences,
  updateNotificationPreferences,
} from '@/store/profile/preferenceRequests';

import {buildPermissionSnapshot} from './preferenceRules';

/** The notices that the customer may switch, saved one after another. */
export function useNotifications() {
  const text = useText();
  const dispatch = useAppDispatch();
  const {openToast} = useSnackbar();
  const {params} = useRoute<RouteProp<CommonParams, 'Notifications'>>();
  const [preferences, setPreferences] = useState<Preference[]>([]);
  const {send} = useSend();

  useEffect(() => {
    AnalyticService.recordEvent('notification_clicked', null, {
      source: params?.source ?? 'account_menu',
      screen: 'notifications',
    });
  }, [params]);

  const fetchPreferences = async (signal?: AbortSignal) =>
    (await dispatch(getNotificationPreferences(undefined, {signal})).unwrap()).data?.preferences;

  const loading = useLoad(async signal => setPreferences((await fetchPreferences(signal)) ?? []));

  /** The switch moves at once, and moves back when the change was not saved. */
  async function save(id: Id, status: Flag) {
    const changed = preferences.map(one => (one.id === id ? {...one, status} : one));
    haptic('impactLight');
    setPreferences(changed);
    try {
      const {data} = await dispatch(
        updateNotificationPreferences({subscription: {id, status}}),
      ).unwrap();
      return data?.preferences?.length ? data.preferences : ((await fetchPreferences()) ?? changed);
    } catch (error) {
      setPreferences(preferences);
      throw error;
    }
  }

  const handleToggle = ({id}: Preference, isOn: boolean) =>
    send({
      request: () => save(id, isOn ? 1 : 0),
      keep: saved => {
        setPreferences(saved);
        AnalyticService.recordEvent('permission_updated', null, buildPermissionSnapshot(saved));
      },
      onFailed: () =>
        openToast({
          title: text('notifications_save_failed', "Couldn't save. Please try again"),
          type: 'negative',
          showCaption: false,
          arabic: isRTL(),
        }),
    });

  return {...loading, preferences, handleToggle};
}
