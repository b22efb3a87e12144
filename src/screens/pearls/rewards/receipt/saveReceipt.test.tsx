import {fireEvent, screen} from '@testing-library/react-native';
import {View} from 'react-native';

import {holdAnswer} from '@test/holdAnswer';
import {renderOnScreen} from '@test/renderOnScreen';

import {loadPaintedPictures} from '@/components/PaintedPicture';
import {saveToGallery} from '@/device/files';
import {askPermission} from '@/device/photo';
import {removeTempCaptureFile} from '@/device/viewCapture';

import {SaveReceiptButton} from './SaveReceiptButton';

jest.mock('@/components/PaintedPicture', () => ({
  ...jest.requireActual<object>('@/components/PaintedPicture'),
  loadPaintedPictures: jest.fn(),
}));
jest.mock('@/device/files', () => ({saveToGallery: jest.fn()}));
jest.mock('@/device/photo', () => ({askPermission: jest.fn()}));
jest.mock('@/device/viewCapture', () => ({
  captureView: async (_: unknown, name: string) => `file:///cache/${name}`,
  removeTempCaptureFile: jest.fn(),
}));

const VOUCHER = 11301;
const NAME = 'voucher-PRL-6005-11301.png';
const FAILED = 'Could not save receipt to your gallery.';

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(askPermission).mockResolvedValue('granted');
  jest.mocked(saveToGallery).mockResolvedValue('content://pictures/7');
});

const open = (id = VOUCHER) =>
  renderOnScreen(<SaveReceiptButton redemptionId={id} />, {customer: 113});
const save = async () =>
  fireEvent.press(await screen.findByRole('button', {name: 'Download as Image', busy: false}));

it('tells a refusal of the gallery, leaves no file behind, and saves on the next try', async () => {
  jest.mocked(saveToGallery).mockRejectedValueOnce(new Error('The disk is full'));
  open();
  await save();
  await screen.findByText(FAILED);
  expect(removeTempCaptureFile).toHaveBeenCalledWith(`file:///cache/${NAME}`);

  await save();
  await screen.findByText('Receipt saved to your gallery.');
  expect(saveToGallery).toHaveBeenLastCalledWith(`file:///cache/${NAME}`, NAME);
});

it.each([
  ["somebody else's voucher", 11501, FAILED, () => {}],
  [
    'a code that does not load',
    VOUCHER,
    FAILED,
    () => jest.mocked(loadPaintedPictures).mockRejectedValueOnce(new Error('No picture')),
  ],
  [
    'a refused permission',
    VOUCHER,
    'Permission Required',
    () => jest.mocked(askPermission).mockResolvedValue('denied'),
  ],
])('saves nothing for %s', async (_, id, told, arrange) => {
  arrange();
  open(id);
  await save();
  await screen.findByText(told);
  expect(saveToGallery).not.toHaveBeenCalled();
});

it('tells that nothing was saved when its screen closes meanwhile', async () => {
  const {redraw} = open();
  const answer = holdAnswer(`customer/loyalty/redemptions/${VOUCHER}/download`);
  await save();
  await answer.isAnswered();
  redraw(<View />);
  await answer.release();
  await screen.findByText(FAILED);
  expect(saveToGallery).not.toHaveBeenCalled();
});
