import {useEffect, useEffectEvent, useState} from 'react';
import {AppState} from 'react-native';

import {useOwnCountry} from '@/components/form/phone/useOwnCountry';
import {STORAGE_KEYS} from '@/constants/storageKeys';
import {addressBook} from '@/device/contacts';
import {storage} from '@/device/storage';
import {openSystemSettings} from '@/device/systemSettings';
import {replyText} from '@/services/api/replyText';
import {
  recordContactsPermissionsRequestApproved,
  recordContactsPermissionsRequestDenied,
  recordContactsPermissionsRequestShown,
} from '@/store/wallet/walletAnalytics';

import {toWalletContacts, type WalletDeviceContact} from './deviceContacts';

type Found = {permission: 'unknown' | 'granted' | 'denied'; contacts?: WalletDeviceContact[]};

const log = (error: unknown) => console.warn('useWalletDeviceContacts:', replyText(error, ''));

const wasAsked = async () =>
  (await storage.getItem(STORAGE_KEYS.walletContactsAsked).catch(() => null)) === 'true';

async function requestAccess() {
  await storage.setItem(STORAGE_KEYS.walletContactsAsked, 'true').catch(log);
  recordContactsPermissionsRequestShown();
  const isGranted = await addressBook.requestAccess();
  (isGranted ? recordContactsPermissionsRequestApproved : recordContactsPermissionsRequestDenied)();
  return isGranted;
}

async function firstAccess(autoPrompt: boolean) {
  const isGranted = await addressBook.hasAccess().catch(() => false);
  return isGranted || (autoPrompt && !(await wasAsked()) && requestAccess());
}

/** Never rejects. */
async function find(access: Promise<boolean>, ownCountry: string): Promise<Found> {
  try {
    return (await access)
      ? {permission: 'granted', contacts: toWalletContacts(await addressBook.readAll(), ownCountry)}
      : {permission: 'denied'};
  } catch (error) {
    log(error);
    return {permission: 'denied'};
  }
}

/** The phone's contacts that have a number. With `autoPrompt` it asks for them once an installation. */
export function useWalletDeviceContacts(autoPrompt: boolean) {
  const [found, setFound] = useState<Found>({permission: 'unknown'});
  const [loading, setLoading] = useState(false);
  const ownCountry = useOwnCountry().iso2;

  async function load(access: Promise<boolean>) {
    setLoading(true);
    const next = await find(access, ownCountry);
    setFound(before => ({...before, ...next}));
    setLoading(false);
  }
  const reloadContacts = () => load(addressBook.hasAccess());

  const start = useEffectEvent(() => void find(firstAccess(autoPrompt), ownCountry).then(setFound));
  // The customer may come back from the settings, having allowed it there.
  const lookAgain = useEffectEvent(
    () => found.permission === 'denied' && !loading && void reloadContacts(),
  );
  useEffect(() => {
    start();
    const watching = AppState.addEventListener(
      'change',
      state => state === 'active' && lookAgain(),
    );
    return () => watching.remove();
  }, []);

  return {
    permission: found.permission,
    contacts: found.contacts ?? [],
    loading,
    promptForAccess: () => load(requestAccess()),
    openSettings: openSystemSettings,
    reloadContacts,
  };
}
