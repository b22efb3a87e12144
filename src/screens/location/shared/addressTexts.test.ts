/*
 * Pins down how a country at the end and a grid code at the start are cut off an address, and
 * which similar texts must stay whole.
 */
import {removeCountry, removePlusCode} from './addressTexts';

// Only a shortened address loses the spaces after its commas.
it.each([
  ['12 Lime Street, Old Harbour, Vudiv', '12 Lime Street,Old Harbour'],
  ['Marina Walk, UAE', 'Marina Walk'],
  ['Oman', ''],
  ['12 Lime Street, Old Harbour', '12 Lime Street, Old Harbour'],
  ['Omanis Road, Old Harbour', 'Omanis Road, Old Harbour'],
  ['', ''],
])('takes the country off "%s"', (address, rest) => expect(removeCountry(address)).toBe(rest));

it('takes grid codes off, but no house numbers', () => {
  expect(removePlusCode('7HP4+QC Old Harbour')).toBe('Old Harbour');
  expect(removePlusCode('12 Lime Street')).toBe('12 Lime Street');
});
