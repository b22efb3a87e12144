import {requestsIn} from '@dev-backend/requestLog';
import {getWorld} from '@dev-backend/world';

/**
 * The requests of this test to the path that ends so, the oldest first. Always ask by path: on a busy
 * machine another request may come between the one that you wait for and your look at the log.
 */
export const requestsTo = (path: string) =>
  requestsIn(getWorld('default'))
    .filter(request => request.path.endsWith(path))
    .reverse();

/** What they carried. */
export const sentTo = (path: string) => requestsTo(path).map(({fields}) => fields);
