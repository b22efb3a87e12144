import {PROFILE_PACK_ENC_SECRET} from '@/constants/buildSettings';
import {decryptProfilePack} from '@/services/profilePack';

import {devBackend} from './app';
import {textTable} from './texts/textTable';
import {accountsIn} from './town/accounts';
import {changeWorld, getWorld} from './world';

type Reply = {status: number; headers: Headers; body: Record<string, unknown>};

/** Asks one route of a world as the holder of a token. */
async function ask(path: string, fields?: object, token = 't-guest', world = 'test') {
  const answer = await devBackend.request(`http://town/w/${world}/api/${path}`, {
    method: fields ? 'POST' : 'GET',
    headers: {Authorization: `Bearer ${token}`, 'Content-Type': 'application/json'},
    body: fields && JSON.stringify(fields),
  });
  const {status, headers} = answer;
  return {status, headers, body: await answer.json()} as Reply;
}

it('seals the profile for the token that asked', async () => {
  const {body} = await ask('customer/splash/profile-pack?enc=v1', undefined, 't-102');

  const open = (token: string) => decryptProfilePack(body, token, PROFILE_PACK_ENC_SECRET);
  expect(await open('t-102')).toMatchObject({userData: {id: 102, first_name: 'Omar'}});
  await expect(open('t-101')).rejects.toThrow();
});

it('keeps worlds apart, and lays changes over one of them', async () => {
  changeWorld(getWorld('changed'), {accounts: {102: {first_name: 'Basil'}, 101: null}});

  const ofToken = (token: string, world: string) => ask('customer/profile/get', {}, token, world);
  expect((await ofToken('t-102', 'changed')).body).toMatchObject({
    data: {first_name: 'Basil', last_name: 'Saleh'},
  });
  expect((await ofToken('t-101', 'changed')).status).toBe(401);
  expect((await ofToken('t-102', 'untouched')).body).toMatchObject({data: {first_name: 'Omar'}});
  expect(() => changeWorld(getWorld('changed'), {acounts: {}})).toThrow('accounts');
});

it('breaks what it is told to break, as often as it is told', async () => {
  changeWorld(getWorld('faulty'), {
    faults: [
      {path: 'customer/country/code', status: 500, message: 'Down'},
      {path: 'customer/country/code', answer: 'none'},
      {path: 'public/app/language', status: 503, times: 'always'},
    ],
  });
  const dialCodes = () => ask('customer/country/code', undefined, 't-guest', 'faulty');
  const texts = () => ask('public/app/language', undefined, 't-guest', 'faulty');

  expect(await dialCodes()).toMatchObject({status: 500, body: {message_en: 'Down'}});
  await expect(dialCodes()).rejects.toThrow();
  expect((await dialCodes()).status).toBe(200);
  expect([(await texts()).status, (await texts()).status]).toEqual([503, 503]);
});

describe('signing in', () => {
  const known = {phone_number: '55000102', country_id: 1};
  const unknown = {phone_number: '55000999', country_id: 1};

  it('sends an unknown number another way, without an address to follow', async () => {
    const {status, headers} = await ask('customer/login/v4/otp/send', unknown);
    expect([status, headers.get('Location')]).toEqual([302, null]);
  });

  it('wants the code that it sent, and not too many guesses', async () => {
    const verify = (otp: string) => ask('customer/login/v4/otp/verification', {...known, otp});
    expect((await verify('123456')).status).toBe(400);

    await ask('customer/login/v4/otp/send', known);
    expect((await verify('111111')).status).toBe(400);
    expect((await verify('123456')).body).toMatchObject({token: 't-102'});

    await ask('customer/login/v4/otp/send', known);
    for (const guess of ['1', '2', '3', '4', '5']) {
      await verify(guess);
    }
    expect((await verify('123456')).status).toBe(400);
  });

  it('registers a confirmed number, whose token ends with the account', async () => {
    const person = {mobile_number: '55000999', country_id: 1, firstname: 'Ida', lastname: 'Berg'};
    expect((await ask('customer/v4/registration', person)).status).toBe(400);

    await ask('customer/otp/registration/v2/send', unknown);
    await ask('customer/otp/registration/v2/verification', {...unknown, otp: '123456'});
    const withCode = await ask('customer/v4/registration', {...person, referral_code: 'nobody'});
    expect(withCode.body).toHaveProperty('referralCodeConfirmation');
    expect(withCode.body).not.toHaveProperty('token');

    const {body} = await ask('customer/v4/registration', person);
    const token = String(body.token);
    expect((await ask('customer/profile/delete', {}, token)).body.message).toBeTruthy();
    expect((await ask('customer/profile/get', {}, token)).status).toBe(401);
    expect(Object.values(accountsIn(getWorld('test')))).not.toContainEqual(
      expect.objectContaining({first_name: 'Ida'}),
    );
  });

  it('tells a guest from somebody whose token ended', async () => {
    expect((await ask('customer/profile/get', {})).status).toBe(403);
    expect((await ask('customer/profile/get', {}, 't-9')).status).toBe(401);
  });
});

const PLACES = '../maps/maps/api/place/autocomplete/json?language=ar&input=';
const STAY = {checkInDate: '2031-03-04', checkOutDate: '2031-03-06', occupancies: [{}]};

it.each([
  [`${PLACES}شارع المرفا`, undefined, 'شارع المرفأ'],
  [`${PLACES}شارع ٣٠٥`, undefined, 'شارع 305'],
  ['bookings/flights/autocomplete', {text: 'القاهره'}, 'مطار القاهرة الدولي'],
  ['bookings/auto-suggest', {text: 'المرفا القديم'}, 'المرفأ القديم'],
  ['bookings/search', {search: 'المئذنه', ...STAY}, 'إطلالة المئذنة'],
  ['bookings/events/search', {search: 'ليله'}, 'ليلة العود'],
  ['customer/search/suggestions', {search: 'تلفاز ٥٥'}, 'تلفاز 55'],
])('finds Arabic as people type it: %s', async (path, fields, name) => {
  const {body} = await ask(path, fields && {...fields, language_id: 1});
  expect(JSON.stringify(body)).toContain(name);
});

it.each([
  ['tea', /\btea\b/i],
  ['pie', /\bpie\b/i],
])('finds "%s" as a word before it finds it in others', async (search, word) => {
  const {body} = await ask('customer/v2/search', {search, search_type: 'product'});
  const {items} = body.data as {items: {name_english: string}[]};
  expect(items[0]?.name_english).toMatch(word);
});

it('has Arabic for every text', () => {
  const latin = Object.entries(textTable.keys.ar).filter(([, text]) => !/[ء-ي]/.test(String(text)));
  // The currency is written as its code in both languages.
  expect(latin.filter(([, text]) => text !== 'QAR')).toEqual([]);
});
