import {act, waitFor} from '@testing-library/react-native';

import {leaveFor, leaveForAMinute, NIGHT} from '@test/leaveFor';
import {returnNetwork} from '@test/network';
import {renderOnScreen} from '@test/renderOnScreen';

import {checkInternetError} from '@/services/api/errors';

import {useRefreshAfterAbsence} from './useRefreshAfterAbsence';

const refresh = jest.fn(async () => {});

function Page({isReady = true}) {
  useRefreshAfterAbsence(refresh, isReady);
  return null;
}

it('asks once for each long absence, once there is something to replace and the network is back', async () => {
  const {redraw} = renderOnScreen(<Page isReady={false} />);
  refresh.mockRejectedValueOnce(checkInternetError());
  await leaveFor(NIGHT);
  expect(refresh).not.toHaveBeenCalled();
  await act(async () => redraw(<Page />));
  expect(refresh).toHaveBeenCalledTimes(1);

  const random = jest.spyOn(Math, 'random').mockReturnValue(0);
  await act(async () => returnNetwork());
  await waitFor(() => expect(refresh).toHaveBeenCalledTimes(2));
  random.mockRestore();

  await leaveForAMinute();
  await leaveFor(NIGHT, 'inactive');
  expect(refresh).toHaveBeenCalledTimes(2);
});
