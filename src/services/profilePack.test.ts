import {sealPack} from '@dev-backend/town/profilePack';

import {PROFILE_PACK_ENC_SECRET as SECRET} from '@/constants/buildSettings';

import {decryptProfilePack} from './profilePack';

const pack = {userData: {first_name: 'بسمة'}};
const sealed = sealPack(pack, 't-102', 7);

it('opens a pack for the token that it was sealed for', async () => {
  expect(await decryptProfilePack(sealed, 't-102', SECRET)).toEqual(pack);
});

it.each([
  ['another token', sealed, 't-101', SECRET, 'GCM authentication failed'],
  ['too few bytes', {...sealed, enc: 'AAAA'}, 't-102', SECRET, 'GCM authentication failed'],
  ['no secret', sealed, 't-102', '', 'missing PROFILE_PACK_ENC_SECRET'],
  ['another scheme', {...sealed, v: 'v2'}, 't-102', SECRET, 'unsupported scheme version "v2"'],
])('refuses %s', async (_, envelope, token, secret, reason) => {
  await expect(decryptProfilePack(envelope, token, secret)).rejects.toThrow(reason);
});
