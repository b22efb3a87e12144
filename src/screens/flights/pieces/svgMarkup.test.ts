import {convertPercentRgbToHex} from './svgMarkup';

it.each([
  ['rgb(100%, 50%, 0%)', '#ff8000'],
  ['RGB(0%,0%,0%)', '#000000'],
  ['rgb( 0%,0%,0%)', 'rgb( 0%,0%,0%)'],
  ['rgb(255, 0, 0)', 'rgb(255, 0, 0)'],
])('writes %s as %s', (colour, written) => {
  expect(convertPercentRgbToHex(`<path fill="${colour}"/>`)).toBe(`<path fill="${written}"/>`);
});
