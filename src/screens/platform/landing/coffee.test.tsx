import {screen} from '@testing-library/react-native';

import {expectAsked, PATH, pressChip, startLandings} from '@test/landingPages';
import {sentTo} from '@test/requests';

import {PlatformType} from '@/constants/enumerations';
import {ChipId} from '@/constants/listing';

const mockPhone = {latitude: 25.31, longitude: 51.49};
jest.mock('@/device/position', () => ({
  askPermission: async () => true,
  hasPermission: async () => true,
  readPosition: async () => mockPhone,
}));

const {COFFEE} = PlatformType;

it("asks for coffee around the customer's position, also after a chip", async () => {
  const {open} = await startLandings();
  // A few steps from where the phone is found next.
  const stampCoords = {latitude: 25.3101, longitude: 51.4901};
  open(COFFEE, {stampCoords, stampLocationName: 'Palm Gate'});
  await screen.findByText('Palm Gate');
  await pressChip('Offers');
  await expectAsked({...stampCoords, filter_by: [{id: ChipId.OFFERS}]});
  expect(sentTo(PATH)).toHaveLength(2);
});

it("finds the customer's position itself when a banner has opened the coffee landing", async () => {
  const {open} = await startLandings();
  open(COFFEE);
  await expectAsked({...mockPhone, filter_by: []});
  await pressChip('Offers');
  await expectAsked({...mockPhone, filter_by: [{id: ChipId.OFFERS}]});
});
