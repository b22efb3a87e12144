import type {CreateExperiments, Events} from '../analytics/types';
import type {AttributionDevice} from '../attribution/types';
import type {LogCommerceEvent} from '../commerceEvents/types';
import type {Messaging} from '../messaging/types';
import type {Push} from '../push/types';

/** The makers' packages that this build has. Where one is absent, its adapter takes the stand-in. */
export type Makers = {
  amplitude?: {events: Events; createExperiments: CreateExperiments};
  braze?: {messaging: Messaging};
  adjust?: {attribution: AttributionDevice};
  firebase?: {push: Push; logCommerceEvent: LogCommerceEvent};
};
