import {route} from '@/records/route';
import {record} from '@/records/shape';

/** The customer's programme of inviting friends. */
export const inviteGet = route({
  method: 'POST',
  path: 'customer/invite',
  // TODO(invite): declare the programme's fields, and serve them from the local back end.
  reply: record({}),
});
