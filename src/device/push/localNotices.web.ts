import {removeAllBanners, removeBanner, showBanner} from './banner';
import type {LocalNotices} from './localTypes';

export const localNotices: LocalNotices = {
  configure: async () => {},
  async show({id = crypto.randomUUID(), title, message}) {
    showBanner(id, {title, text: message});
  },
  createChannel: async ({channelName}) => channelName,
  cancelAll: async () => removeAllBanners(),
  cancel: async id => removeBanner(id),
};
