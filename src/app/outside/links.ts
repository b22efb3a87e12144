import {STORAGE_KEYS} from '@/constants/storageKeys';
import {attribution} from '@/device/attribution';
import {openedLinks} from '@/device/openedLinks';
import {storage} from '@/device/storage';
import {attempt} from '@/services/analytics/attempt';
import {isAppLink} from '@/services/links/appLink';
import {readOutsideRequest} from '@/services/links/outsideRequest';
import {getStore} from '@/services/storeAccess';
import InAppStoryService from '@/services/stories/InAppStoryService';
import {setUTMParams} from '@/store/services/servicesRequests';
import {updateNotificationFlow} from '@/store/services/servicesSlice';
import {readQuery} from '@/utils/query';

type Data = Record<string, unknown>;
type HuaweiNotice = {notification?: {_data?: Data}};

/**
 * Leaves what a notice or link asks for in the store. The home tabs open it: at once in a running app,
 * and as soon as they are there after a cold start.
 */
export function onOpenNotification(
  data: Data,
  isFromBackground: boolean,
  source: 'push' | 'deeplink' = 'push',
) {
  const request = readOutsideRequest((data as HuaweiNotice).notification?._data ?? data, source);
  if (!request) {
    return;
  }
  if (isFromBackground) {
    // An open story would cover the page.
    void InAppStoryService.closeStoryReader();
  }
  getStore().dispatch(updateNotificationFlow(request));
}

/**
 * The attribution service tells a link from before the installation only once, and choosing a language in
 * the first run starts the app anew. So the link is kept until home shows.
 */
export const deferredLink = {
  keep: (url: string) => storage.setItem(STORAGE_KEYS.deferredLink, url).catch(() => {}),
  forget: () => storage.removeItem(STORAGE_KEYS.deferredLink).catch(() => {}),
  /** Its campaign is stored already, as that of the installation. */
  async openAgain() {
    const url = await storage.getItem(STORAGE_KEYS.deferredLink).catch(() => null);
    if (url && isAppLink(url)) {
      onOpenNotification(readQuery(url), false, 'deeplink');
    }
  },
};

/** A link that launched the app, or reached it while it was running. */
export async function handleUrl({url, isFromBackground}: {url: string; isFromBackground: boolean}) {
  if (!isAppLink(url)) {
    return;
  }
  const canOpen = await openedLinks.canOpen(url).catch(() => undefined);
  if (canOpen === false) {
    console.log('🔗 Deep link is not supported:', url);
  }
  if (canOpen) {
    attempt('Adjust link error:', () => attribution.evaluateUrl(url));
    void getStore().dispatch(setUTMParams(url));
    onOpenNotification(readQuery(url), isFromBackground, 'deeplink');
  }
}
