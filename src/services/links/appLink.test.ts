import {isAppLink, isInAppDeeplink} from './appLink';

it.each([
  ['kelvadi://open?vendor_id=1', true, true],
  ['HTTPS://WWW.Movaro.app/offers?vendor_id=1', true, true],
  ['https://movaro.app.example/?vendor_id=1', false, false],
  ['maps://route', false, true],
  ['kelvadi://?order_id=5', false, true],
  ['kelvadi://cancelled', false, true],
  ['offers/today', false, false],
])('%s opens here: %s, leaves the page: %s', (url, isOurs, leaves) => {
  expect([isAppLink(url), isInAppDeeplink(url)]).toEqual([isOurs, leaves]);
});
