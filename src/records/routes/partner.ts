import {done} from '@/records/common';
import {type BodyOf, route, sends} from '@/records/route';

import type {profileUpdate} from './profile';

/** The same record goes to the profile first. */
export type ProgramJoinRequest = BodyOf<typeof profileUpdate> & {program_id: number};

export const programJoin = route({
  method: 'POST',
  path: 'customer/program/join',
  body: sends<ProgramJoinRequest>(),
  reply: done,
});
