import type {onOutside as RealOnOutside} from '@/device/outside/channel';
import type {report as RealReport} from '@/device/outside/report';
import {logReport} from '@dev-backend/town/outside';
import {getWorld} from '@dev-backend/world';

const world = getWorld('default');

/** The roads to and from the local back end, without a connection that stays and without a timer. */
export const onOutside: typeof RealOnOutside = (kind, listener) => {
  const listen: typeof listener = event => event.kind === kind && listener(event);
  world.signals.on('outside', listen);
  return () => world.signals.off('outside', listen);
};

export const report: typeof RealReport = (service, entry) => logReport(world, service, entry);
