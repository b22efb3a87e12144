import {report} from '../outside/report';

/** Events of the push vendor's own analytics, by its names. The vendor's package belongs here. */
export async function logCommerceEvent(name: string, parameters?: Record<string, unknown>) {
  report('commerce', {type: 'event', name, properties: parameters});
}
