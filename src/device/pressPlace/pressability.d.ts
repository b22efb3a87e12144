declare module 'react-native/Libraries/Pressability/Pressability' {
  type Place = {pageX: number; pageY: number};
  type Region = {left: number; right: number; top: number; bottom: number};

  /** What decides for every button of React Native whether it was pressed. */
  export default class Pressability {
    constructor(config: {onPress: () => void});
    getEventHandlers(): Record<string, (event: object) => void>;
    _touchActivatePosition?: Place;
    _isTouchWithinResponderRegion: (this: Pressability, touch: Place, region: Region) => boolean;
  }
}
