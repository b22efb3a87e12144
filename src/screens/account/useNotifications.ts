import type {SerializedError} from '@reduxjs/toolkit';
import {type RouteProp, useRoute} from '@react-navigation/native';
import {useEffect, useRef, useState} from 'react';

import {useSnackbar} from '@/components/feedback';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch} from '@/store/hooks';
import {
  getNotificationPreferences,
  type NotificationPreference,
  updateNotificationPreferences,
} from '@/store/profile/preferenceRequests';

import {buildPermissionSnapshot} from './preferenceRules';
import {useLoad} from '@/hooks/useLoad';

/** The notices that the customer may switch, saved one after another. */
export function useNotifications() {
  const text = useText();
  const dispatch = useAppDispatch();
  const {openToast} = useSnackbar();
  const {params} = useRoute<RouteProp<CommonParams, 'Notifications'>>();
  const [preferences, setPreferences] = useState<NotificationPreference[]>([]);
  const isSaving = useRef(false);

  useEffect(() => {
    AnalyticService.recordEvent('notification_clicked', null, {
      source: params?.source ?? 'account_menu',
      screen: 'notifications',
    });
  }, [params]);

  const showError = (title: string) =>
    openToast({title, type: 'negative', showCaption: false, arabic: isRTL()});

  const loading = useLoad(async () => {
    try {
      const reply = await dispatch(getNotificationPreferences()).unwrap();
      setPreferences(reply?.preferences ?? []);
    } catch (error) {
      const {message} = error as SerializedError;
      showError(message || text('something_went_wrong', 'Something went wrong'));
      throw error;
    }
  });

  const save = async (id: number, status: 0 | 1) => {
    const saved = await dispatch(updateNotificationPreferences({id, status})).unwrap();
    if (saved?.preferences?.length) {
      return saved.preferences;
    }
    return (await dispatch(getNotificationPreferences()).unwrap())?.preferences;
  };

  const handleToggle = async ({id}: NotificationPreference, isOn: boolean) => {
    if (isSaving.current) {
      return;
    }
    haptic('impactLight');
    isSaving.current = true;
    const next = isOn ? 1 : 0;
    const changed = preferences.map(one =>
      one.id === id ? ({...one, status: next} as const) : one,
    );
    setPreferences(changed);
    try {
      const saved = (await save(id, next)) ?? changed;
      setPreferences(saved);
      AnalyticService.recordEvent('permission_updated', null, buildPermissionSnapshot(saved));
    } catch {
      setPreferences(preferences);
      showError(text('notifications_save_failed', "Couldn't save. Please try again"));
    } finally {
      isSaving.current = false;
    }
  };
  return {...loading, preferences, handleToggle};
}
