import {act, render} from '@testing-library/react-native';
import {VideoView} from 'expo-video';
import {Platform, View} from 'react-native';

import type * as Sound from '@test/iphoneSound';
import {iphone} from '@test/iphoneSound';

import {openMicrophone} from '.';
import {Player} from '../video';

jest.unmock('@/device/microphone').unmock('@/device/video');
jest.mock('expo', () => ({useEventListener: () => {}}));
jest.mock('expo-video', () => {
  const {iphone: phone} = jest.requireActual<typeof Sound>('@test/iphoneSound');
  // Each video that begins, ends or repeats takes the session, a silent one too.
  const takeSession = () => void setTimeout(() => (phone.isHearing = false), 5);
  let repeats: ReturnType<typeof setInterval>;
  const player = {
    set muted(_: boolean) {
      takeSession();
    },
    play() {
      takeSession();
      repeats = setInterval(takeSession, 1000);
    },
    pause() {
      takeSession();
      clearInterval(repeats);
    },
  };
  return {useVideoPlayer: () => player, VideoView: () => null};
});
jest.mock('expo-audio', () => ({
  AudioModule: {AudioStream: jest.requireActual<typeof Sound>('@test/iphoneSound').AudioStream},
}));

it("keeps an iPhone's microphone while videos are on the page, or come", async () => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'ios');
  const Page = ({films}: {films: string[]}) => (
    <View>
      {films.map(film => (
        <Player key={film} source={film} isPlaying muted loop resizeMode="cover" />
      ))}
    </View>
  );
  const page = render(<Page films={['old.mp4']} />);
  const opening = openMicrophone(
    () => {},
    () => {},
  );
  await act(() => jest.advanceTimersByTimeAsync(2000));
  page.rerender(<Page films={['old.mp4', 'new.mp4']} />);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(iphone.isHearing).toBe(true);
  const close = await opening;
  act(close);
  expect(page.UNSAFE_getAllByType(VideoView)).toHaveLength(2);
});
