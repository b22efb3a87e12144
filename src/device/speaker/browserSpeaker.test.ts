import type * as Speaker from './index.web';

const press = {isOn: false, listeners: [] as (() => void)[]};
const heard: string[] = [];

/** As in Safari, long after the last press. */
class Sound {
  src = '';
  isFree = press.isOn;
  load() {
    this.isFree ||= press.isOn;
  }
  async play() {
    if (!this.isFree) {
      throw new Error('NotAllowedError');
    }
    heard.push(this.src);
  }
  pause() {}
  removeAttribute() {}
}

it('is heard in Safari long after a press, also when a scroll came first', async () => {
  Object.assign(globalThis, {
    Audio: Sound,
    addEventListener: (_: string, listener: () => void) => press.listeners.push(listener),
  });
  const clips = ['first', 'second', 'third', 'fourth', 'fifth'];
  const address = jest.spyOn(URL, 'createObjectURL');
  clips.forEach(clip => address.mockReturnValueOnce(clip));
  jest.spyOn(URL, 'revokeObjectURL').mockReturnValue();
  const {loadClip} = jest.requireActual<typeof Speaker>('./index.web');
  const touch = () => press.listeners.forEach(listener => listener());
  touch();
  press.isOn = true;
  touch();
  press.isOn = false;

  const load = () => loadClip(new Int16Array(1), 24_000, () => {});
  for (const _ of [1, 2, 3]) {
    const clip = load();
    clip.play();
    clip.release();
    clip.release();
  }
  // Each has a player of its own.
  const [last, next] = [load(), load()];
  last.play();
  next.play();
  expect(heard).toEqual(clips);
});
