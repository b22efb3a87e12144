import {fireEvent, screen} from '@testing-library/react-native';

import {vendorsIn} from '@dev-backend/shops/town';
import {getWorld} from '@dev-backend/world';
import {renderOnScreen} from '@test/renderOnScreen';

import {SuggestionOnTracking} from './SuggestionOnTracking';

const page = (name: string) => ({name, params: {vendor_id: 1001, isVendor: false}});

it.each([
  [1, {screen: 'VendorDetails', params: page('VendorDetails').params}],
  [2, {state: {index: 1, routes: [page('VendorLandingPage'), page('VendorDetails')]}}],
] as const)('opens the product of a vendor of design %s', async (design, params) => {
  vendorsIn(getWorld('default'))[1001]!.design = design;
  const {asked} = renderOnScreen(<SuggestionOnTracking platform_id={1} vendor_id={1001} />);
  const card = (await screen.findAllByRole('button'))[1]!;
  fireEvent.press(card);

  expect(asked).toMatchObject([{payload: {name: 'Common', params}}]);
  const handed = design === 1 ? 'params' : 'state.routes.1.params';
  expect(asked[0]).toHaveProperty(
    `payload.params.${handed}.item.name_english`,
    card.props.accessibilityLabel,
  );
});
