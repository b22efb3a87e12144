import {invite} from '@/records/invite';
import {route} from '@/records/route';
import {record} from '@/records/shape';

/** The customer's programme of inviting friends. */
export const inviteGet = route({
  method: 'POST',
  path: 'customer/invite',
  reply: record({data: invite}),
});
