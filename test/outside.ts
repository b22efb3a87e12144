import {logReport} from '@dev-backend/town/outside';
import {getWorld} from '@dev-backend/world';

import type {onOutside as RealOnOutside} from '@/device/outside/channel';
import type {report as RealReport} from '@/device/outside/report';
import type {LocalNotices} from '@/device/push/localTypes';
import type {Push} from '@/device/push/types';

const world = getWorld('default');

/** The roads to and from the local back end, without a connection that stays and without a timer. */
export const onOutside: typeof RealOnOutside = (kind, listener) => {
  const listen: typeof listener = event => event.kind === kind && listener(event);
  world.signals.on('outside', listen);
  return () => world.signals.off('outside', listen);
};

export const report: typeof RealReport = (service, entry) => logReport(world, service, entry);

/** A notice counts as tapped as soon as it arrives. */
export const push: Push = {
  checkPermission: async () => 'granted',
  requestPermission: async () => {},
  getToken: async () => 'push-token',
  deleteToken: async () => {},
  onTokenRefresh: () => () => {},
  onMessage: () => () => {},
  onOpened: listener => onOutside('notice', listener),
  getInitialNotice: async () => null,
  acceptBackgroundMessages: () => {},
};

export const localNotices: LocalNotices = {
  configure: async () => {},
  show: async () => {},
  createChannel: async ({channelName}) => channelName,
  cancelAll: async () => {},
  cancel: async () => {},
};
