import {report} from '../outside/report';

let isOn = false;

function tell(type: string, name: string, properties?: Record<string, unknown>) {
  if (isOn) {
    report('sessions', {type, name, properties});
  }
}

/** Follows whole sessions on a share of the phones. The vendor's package belongs here. */
export const sessionAnalytics = {
  start(projectId: string, options: {logLevel: 'error'}) {
    isOn = projectId !== '';
    tell('start', projectId, options);
  },
  setCustomUserId: (id: string) => tell('user', id),
  setCustomTag: (name: string, value: string) => tell('tag', name, {value}),
};
