import {generateKeyPairSync, sign} from 'node:crypto';

import {signedCode} from './useSignedScripts';

const {privateKey, publicKey} = generateKeyPairSync('rsa', {modulusLength: 2048});
const key = publicKey.export({format: 'jwk'}).n!;

it('takes a script only as the owner of the key has signed it', () => {
  const code = 'dispatch({type: "مرحبا"});\nreturn 1;';
  const signature = sign('sha256', Buffer.from(code), privateKey).toString('base64');
  const script = `//signed ${signature}\n${code}`;
  expect(signedCode(script, key)).toBe(code);
  expect(signedCode(`${script} `, key)).toBeUndefined();
  expect(signedCode(code, key)).toBeUndefined();
  expect(signedCode(script, '')).toBeUndefined();
  const other = generateKeyPairSync('rsa', {modulusLength: 2048}).publicKey;
  expect(signedCode(script, other.export({format: 'jwk'}).n)).toBeUndefined();
});
