/** An iPhone has one sound session. Whatever else takes or ends it leaves an open microphone deaf, without a word. */
export const iphone = {isHearing: false};

/** The stream of `expo-audio`. */
export class AudioStream {
  addListener = () => ({remove() {}});
  start = async () => void (iphone.isHearing = true);
  stop() {}
  release() {}
}
