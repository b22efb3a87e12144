import {Hono} from 'hono';

import {type Asked, readNumber, type TownEnv} from '@dev-backend/asked';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {say, type Words} from '@dev-backend/words';
import {recordsOf} from '@dev-backend/world';

import {programJoin} from '@/records/routes/partner';

export const partnerRoutes = new Hono<TownEnv>();

export enum Program {
  CINEMA = 1,
  FITNESS = 2,
}

const WELCOMES: Record<number, Words> = {
  [Program.CINEMA]: [
    'You have joined the film club. Your first month is on us.',
    'انضممت إلى نادي الأفلام، وشهرك الأول هدية منّا.',
  ],
  [Program.FITNESS]: [
    'You have joined the fitness club. Your pass is on its way by email.',
    'انضممت إلى نادي اللياقة، وستصلك بطاقتك بالبريد الإلكتروني.',
  ],
};

/** By customer, the programmes that they have joined. */
const joinedIn = recordsOf('programs', (): Record<number, number[]> => ({}));

/** What a banner or tile carries that invites to the programme. */
export const programTarget = ({world, account}: Asked, program_id: Program) => ({
  program_id,
  has_already_joined: Boolean(account && joinedIn(world)[account.id]?.includes(program_id)),
});

serveCustomer(partnerRoutes, programJoin, (asked, context) => {
  const {account, fields, world} = asked;
  const id = readNumber(fields.program_id) ?? 0;
  const welcome = WELCOMES[id];
  const joined = (joinedIn(world)[account.id] ??= []);
  if (!welcome) {
    return refuse(context, 404, ['This programme has ended.', 'انتهى هذا البرنامج.']);
  }
  if (joined.includes(id)) {
    return refuse(context, 400, ['You have joined already.', 'سبق أن انضممت.']);
  }
  joined.push(id);
  return {message_en: say(welcome, asked)};
});
