import {createDecipheriv, createHash} from 'node:crypto';

import {SIGN_IN_PASS_PHRASE} from '@/constants/buildSettings';
import {smsCode} from '@/device/smsCode';
import {getMobileCountryCodeListAction} from '@/store/app/appRequests';
import {saveCountryData} from '@/store/country/countrySlice';
import store from '@/store/store';

import {buildHashKey, buildLoginPayload} from './loginPayload';

const entry = {countryCode: '966', mobile: '500000123', isValid: true};

/** What the back end does with the sealed mark. */
function open(sealed: string): string {
  const bytes = Buffer.from(sealed, 'base64');
  const digest = (...parts: Buffer[]) => createHash('md5').update(Buffer.concat(parts)).digest();
  const secret = Buffer.concat([Buffer.from(SIGN_IN_PASS_PHRASE), bytes.subarray(8, 16)]);
  const first = digest(secret);
  const second = digest(first, secret);
  const vector = digest(second, secret);
  const cipher = createDecipheriv('aes-256-cbc', Buffer.concat([first, second]), vector);
  return cipher.update(bytes.subarray(16), undefined, 'utf8') + cipher.final('utf8');
}

it('seals the mark of the app anew each time, and goes without one', async () => {
  const hashes = jest.spyOn(smsCode, 'getHashes').mockResolvedValue(['FA+9qCX9VSu']);
  const keys = [await buildHashKey(), await buildHashKey()];
  expect(keys.map(open)).toEqual(['FA+9qCX9VSu', 'FA+9qCX9VSu']);
  expect(keys[0]).not.toBe(keys[1]);

  hashes.mockResolvedValueOnce([]);
  expect(await buildHashKey()).toBe('');
  hashes.mockRejectedValueOnce(new Error('no SMS reader'));
  expect(await buildHashKey()).toBe('');
});

it('names the country of the number and the market of the app', async () => {
  const build = () => buildLoginPayload(store.getState(), entry);
  expect(await build()).toMatchObject({
    country_mobile_code: '+966',
    phone_number: '500000123',
    country_id: 1,
    country_code: 1,
    currency_code: 'QAR',
  });

  await store.dispatch(getMobileCountryCodeListAction());
  const kuwait = {code: 4, english_name: 'Kuwait', flagImg: '', currency_en: 'KWD', GCC: true};
  store.dispatch(saveCountryData(kuwait));
  expect(await build()).toMatchObject({country_id: 2, country_code: 4, currency_code: 'KWD'});
});
