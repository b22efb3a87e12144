import {act, fireEvent, screen} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {AudioChat} from './AudioChat';

const SAMPLES = new Int16Array(4);

function record(stopRecording: () => Promise<Int16Array | null>) {
  const heard = {sendAudioMessage: jest.fn(), onCancelRecording: jest.fn()};
  renderOnScreen(
    <AudioChat
      isRecording
      startRecording={async () => {}}
      stopRecording={stopRecording}
      maxRecordingDuration={3}
      {...heard}
    />,
  );
  return heard;
}

it('sends a recording that reaches its limit', async () => {
  jest.useFakeTimers();
  const {sendAudioMessage} = record(async () => SAMPLES);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.getByText('0:02 / 3')).toBeOnTheScreen();
  expect(sendAudioMessage).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText('0:03 / 3')).toBeOnTheScreen();
  expect(sendAudioMessage.mock.calls).toEqual([[SAMPLES]]);
  screen.unmount();
  jest.useRealTimers();
});

it('says when a recording is lost, and lets the customer begin anew', async () => {
  const {onCancelRecording} = record(() => Promise.reject(new Error('The phone has no room')));
  fireEvent.press(screen.getByRole('button', {name: 'Send the recording'}));
  expect(await screen.findByText(/voice message was not sent/)).toBeOnTheScreen();
  expect(onCancelRecording).toHaveBeenCalledTimes(1);
});
