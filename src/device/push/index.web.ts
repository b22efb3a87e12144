import type {Notice} from '@/records/outside';

import {deviceInfo} from '../deviceInfo';
import {onOutside} from '../outside/channel';
import {launchEvent} from '../outside/launch';
import {showBanner} from './banner';
import type {Push, PushMessage} from './types';

const toMessage = ({title, body, data}: Notice): PushMessage => ({
  notification: {title, body},
  data,
});

/** The local back end sends the notices, and the page shows them as a phone would. */
export const push: Push = {
  checkPermission: async () => 'granted',
  requestPermission: async () => {},
  getToken: async () => `browser-${await deviceInfo.getUniqueId()}`,
  deleteToken: async () => {},
  onTokenRefresh: () => () => {},
  onMessage: listener => onOutside('notice', notice => listener(toMessage(notice))),
  onOpened: listener =>
    onOutside('notice', notice =>
      showBanner(crypto.randomUUID(), {
        title: notice.title,
        text: notice.body,
        onOpen: () => listener(toMessage(notice)),
      }),
    ),
  async getInitialNotice() {
    const event = await launchEvent();
    return event?.kind === 'notice' ? toMessage(event) : null;
  },
  acceptBackgroundMessages: () => {},
};
