import {Hono} from 'hono';

import {readNumber, readText, type TownEnv} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {type Account, accountsIn} from '@dev-backend/town/accounts';
import {findDialCode} from '@dev-backend/town/countries';
import type {Words} from '@dev-backend/words';
import {recordsOf, type World} from '@dev-backend/world';

import {familyAdd, familyEdit, familyNumberCheck} from '@/records/routes/wallet';
import type {Sent} from '@/records/shape';
import type {family} from '@/records/wallet';

type Member = {id: number; customer_id: number; name: string; isRemoved?: true};
type Owner = Pick<SignedIn, 'world' | 'account'>;

const familiesIn = recordsOf('families', (): Record<number, Member[]> => ({
  131: [
    {id: 13_101, customer_id: 132, name: 'Amal'},
    {id: 13_102, customer_id: 133, name: 'Ziad'},
  ],
}));

export const membersOf = ({world, account}: Owner) =>
  (familiesIn(world)[account.id] ?? []).filter(({isRemoved}) => !isRemoved);

const fullNumber = ({country_id, mobile_number}: Account) =>
  `${findDialCode(country_id)?.country_mobile_code}${mobile_number}`;

const customerWith = (world: World, number: unknown) =>
  Object.values(accountsIn(world)).find(account => fullNumber(account) === readText(number));

export const familyOf = (owner: Owner): Sent<typeof family> => ({
  members: membersOf(owner).flatMap(({id, customer_id, name}) => {
    const account = accountsIn(owner.world)[customer_id];
    if (!account) {
      return [];
    }
    const phone = fullNumber(account);
    return {
      id,
      name,
      phone,
      mobile_number: phone,
      customer_id,
      country_id: account.country_id,
      status: 1,
    };
  }),
});

export const NO_CUSTOMER: Words = [
  'This number is not registered with Movaro.',
  'هذا الرقم غير مسجّل في موفارو.',
];
export const OWN_NUMBER: Words = ['This is your own number.', 'هذا رقمك أنت.'];
export const NO_MEMBER: Words = ['This person is not in your family.', 'هذا الشخص ليس ضمن عائلتك.'];
const IS_MEMBER: Words = ['This person is already in your family.', 'هذا الشخص ضمن عائلتك بالفعل.'];
const NO_NAME: Words = ['Please enter a name.', 'يرجى إدخال الاسم.'];

/** The wallet's checks and the transfer say no inside a 200. */
export const saidNo = (status: 400 | 404, [message_en, message_ar]: Words) => ({
  status,
  message_en,
  message_ar,
});

function objection(owner: Owner, other: Account) {
  if (other.id === owner.account.id) {
    return OWN_NUMBER;
  }
  return membersOf(owner).some(({customer_id}) => customer_id === other.id) ? IS_MEMBER : undefined;
}

export const familyRoutes = new Hono<TownEnv>();

serveCustomer(familyRoutes, familyNumberCheck, (asked, context) => {
  const other = customerWith(asked.world, asked.fields.mobile_number);
  if (!other) {
    return {...saidNo(404, NO_CUSTOMER), status: 200, data: {is_registered: false}};
  }
  const words = objection(asked, other);
  return words ? refuse(context, 400, words) : {status: 200, data: {is_registered: true}};
});

serveCustomer(familyRoutes, familyAdd, (asked, context) => {
  const {world, account, fields} = asked;
  const other = customerWith(world, fields.mobile_number);
  const name = readText(fields.nickname);
  const words = other && (objection(asked, other) ?? (name ? undefined : NO_NAME));
  if (!other || words) {
    return refuse(context, 400, words ?? NO_CUSTOMER);
  }
  const all = (familiesIn(world)[account.id] ??= []);
  all.push({id: account.id * 100 + all.length + 1, customer_id: other.id, name});
  return {data: {family: familyOf(asked)}};
});

serveCustomer(familyRoutes, familyEdit, (asked, context) => {
  const {fields} = asked;
  const member = membersOf(asked).find(({id}) => id === readNumber(fields.family_member_id));
  const name = readText(fields.nickname);
  if (!member) {
    return refuse(context, 404, NO_MEMBER);
  }
  if (readNumber(fields.status) === 0) {
    member.isRemoved = true;
  } else if (name) {
    member.name = name;
  } else {
    return refuse(context, 400, NO_NAME);
  }
  return {data: {family: familyOf(asked)}};
});
