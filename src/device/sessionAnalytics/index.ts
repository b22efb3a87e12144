import {createStartGate} from '@/utils/startGate';

import {report} from '../outside/report';

const gate = createStartGate();

const tell = gate.behind((type: string, name: string, properties?: Record<string, unknown>) =>
  report('sessions', {type, name, properties}),
);

/**
 * Follows whole sessions on a share of the phones; a customer who is known earlier waits for the start.
 * No maker is chosen for it: its package would join `device/makers`.
 */
export const sessionAnalytics = {
  start(projectId: string, options: {logLevel: 'error'}) {
    if (projectId) {
      report('sessions', {type: 'start', name: projectId, properties: options});
      gate.open();
    }
  },
  setCustomUserId: (id: string) => tell('user', id),
  setCustomTag: (name: string, value: string) => tell('tag', name, {value}),
};
