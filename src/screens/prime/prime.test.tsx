import {StackActions} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {vendorsIn} from '@dev-backend/shops/town';
import {getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {createScreenStack} from '@/components/screenStack';
import {PlatformType} from '@/constants/enumerations';
import {storage} from '@/device/storage';
import {commonScreens} from '@/navigation/commonScreens';
import {rootNavigationRef} from '@/navigation/rootReference';
import {setHomeIsLoading} from '@/store/listing/filterSlice';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {selectPrimeVendorCategories, selectPrimeVendorsList} from '@/store/prime/primeSelectors';

const PATH = 'customer/v4/vendors/list';

const AFTER_THE_WELCOME = {timeout: 15_000};
const Pages = createScreenStack<Record<'Start' | 'Prime' | 'Chef', undefined>>({
  Start: {component: () => null},
  Prime: {component: commonScreens.PRIME_VERTICAL.component},
  Chef: {component: commonScreens.PRIME_CHEF_DETAILS.component},
});

const open = (page: string, params?: object) =>
  act(() => rootNavigationRef.dispatch(StackActions.push(page, params)));
const back = () => act(() => rootNavigationRef.goBack());
const fail = (path = PATH) => faultsIn(getWorld('default')).push({path, status: 500, times: 1});
const reachEnd = () => fireEvent(screen.getByTestId('prime_list'), 'endReached');
const windows = () =>
  sentTo(PATH).map(({start, end, cuisines}) => [start, end, (cuisines as number[]).length]);
/** What has not entered yet takes no taps. */
const pressUntil = (role: string, name: string, check: () => void) =>
  waitFor(() => {
    fireEvent.press(screen.getByRole(role, {name}));
    check();
  }, AFTER_THE_WELCOME);
const tryAgain = async () =>
  fireEvent.press(await screen.findByText('Try again', {}, AFTER_THE_WELCOME));

function start() {
  const {store, asked} = renderOnScreen(<Pages />);
  const vendors = () => selectPrimeVendorsList(store.getState());
  const expectVendors = (count: number) =>
    waitFor(() => expect(vendors()).toHaveLength(count), AFTER_THE_WELCOME);
  return {store, asked, vendors, expectVendors};
}

it('ends its first welcome over a failed page, and repeats a failed window', async () => {
  const {store, vendors, expectVendors} = start();
  // One that nobody can read fills a window too.
  vendorsIn(getWorld('default'))[11103]!.id = Number.NaN;
  fail();
  open('Prime');
  await tryAgain();
  await expectVendors(49);
  expect(await storage.getItem('ALREADY_SEEN')).toBe('true');

  fail();
  reachEnd();
  await tryAgain();
  await expectVendors(59);
  reachEnd();
  const asked = [
    [0, 50, 0],
    [0, 50, 0],
    [50, 100, 0],
    [50, 100, 0],
  ];
  expect(windows()).toEqual(asked);

  // Another address has other vendors, also when the former one's are still on their way.
  const changeAddress = () => act(() => void store.dispatch(setHomeIsLoading(true)));
  const former = holdAnswer(PATH);
  changeAddress();
  await former.isAnswered();
  const latest = holdAnswer(PATH);
  changeAddress();
  await latest.isAnswered();
  await former.release();
  expect(vendors()).toHaveLength(0);
  await latest.release();
  await expectVendors(49);
  expect(windows()).toEqual([...asked, [0, 50, 0], [0, 50, 0]]);
}, 60_000);

it('starts a cuisine from the top, whatever is under way, and leaves nothing behind', async () => {
  await storage.setItem('ALREADY_SEEN', 'true');
  const {store, vendors, expectVendors} = start();
  open('Prime');
  await expectVendors(50);
  expect(store.getState().platform.platform_id).toBe(PlatformType.PRIME);
  const late = holdAnswer(PATH);
  await waitFor(
    () => {
      reachEnd();
      expect(windows()).toHaveLength(2);
    },
    {...AFTER_THE_WELCOME, interval: 600},
  );
  await late.isAnswered();

  await pressUntil('checkbox', 'French', () => expect(vendors()).toHaveLength(0));
  await late.release();
  await expectVendors(10);
  // A new address has other vendors, of the same cuisine.
  const header = selectPrimeVendorCategories(store.getState());
  act(() => void store.dispatch(setHomeIsLoading(true)));
  expect(vendors()).toHaveLength(0);
  await expectVendors(10);
  expect(vendors().map(one => one.slogan_tag_english)).toEqual(Array(10).fill('French'));
  expect(windows()).toEqual([
    [0, 50, 0],
    [50, 100, 0],
    [0, 50, 1],
    [0, 50, 1],
  ]);
  expect(selectPrimeVendorCategories(store.getState())).toBe(header);
  await pressUntil('checkbox', 'French', () => expect(vendors()).toHaveLength(0));
  await expectVendors(50);
  expect(selectPrimeVendorCategories(store.getState())[0]).not.toBe(header[0]);

  act(() => void store.dispatch(updatePlatformId(PlatformType.FLOWERS)));
  back();
  await expectVendors(0);
  expect(store.getState().platform.platform_id).toBe(PlatformType.FLOWERS);
}, 60_000);

it("opens a chef's only restaurant, also after another chef's page has covered this one", async () => {
  const {asked} = start();
  fail('customer/chefs/7');
  open('Chef', {chef_id: 7});
  await tryAgain();
  await screen.findByRole('header', {name: 'Dana Saleh'});
  open('Chef', {chef_id: 2});
  await screen.findByRole('header', {name: 'Marco Bellini'});
  expect(screen.queryByText('Go to restaurant')).toBeNull();

  back();
  fireEvent.press(await screen.findByText('Go to restaurant'));
  expect(asked.at(-1)?.payload).toMatchObject({
    params: {
      screen: 'VendorDetails',
      params: {
        vendor_id: 11101,
        platform_id: PlatformType.PRIME,
        img_url: expect.stringContaining('cover') as string,
        passedDetails: {name_english: 'Danat'},
      },
    },
  });
});
