import {use, useState} from 'react';
import {Image, type ImageStyle, Platform, type StyleProp} from 'react-native';

import {RedrawContext} from '@/device/map/redraw';

import {AnotherTry} from './images/AnotherTry';
import {loadPictures, Picture, type ResizeMode} from './Picture';

type Props = {
  source: string | undefined;
  resizeMode?: ResizeMode;
  onLoadStart?: () => void;
  /** Also after a failure. */
  onLoadEnd?: () => void;
  style: StyleProp<ImageStyle>;
};

/** Shown by React Native itself, which knows no drawings on Android. */
const isOwn = (address: string) =>
  Platform.OS === 'android' && !/^data:image\/svg|\.svg([?#]|$)/i.test(address);

type OwnProps = Props & {source: string; onLoad: () => void};

function OwnPicture({source, onLoadEnd, ...others}: OwnProps) {
  const [{count, missing}, setAttempt] = useState({count: 1, missing: ''});
  return (
    <>
      <Image
        {...others}
        key={count}
        source={{uri: source}}
        resizeMethod="resize"
        fadeDuration={0}
        onLoadEnd={onLoadEnd}
        onError={() => {
          setAttempt({count, missing: source});
          onLoadEnd?.();
        }}
      />
      {missing === source && (
        <AnotherTry address={source} onDue={() => setAttempt({count: count + 1, missing: ''})} />
      )}
    </>
  );
}

/**
 * Every picture in a view that is itself made into one, such as a `MapMarker`. `Picture` keeps photos in
 * the memory of Android's graphics chip, and to paint them from there ends the app.
 */
export function PaintedPicture({source, ...others}: Props) {
  const redraw = use(RedrawContext);
  return source && isOwn(source) ? (
    <OwnPicture {...others} source={source} onLoad={redraw} />
  ) : (
    <Picture {...others} source={source} transition={0} loading="eager" onLoad={redraw} />
  );
}

/** `loadPictures` for those that are shown so. */
export async function loadPaintedPictures(addresses: (string | undefined)[]) {
  const wanted = addresses.filter(
    // One that brings its picture along has nothing to load, and Android would refuse it.
    (address): address is string => Boolean(address) && !address?.startsWith('data:'),
  );
  await Promise.all(
    wanted.map(address => (isOwn(address) ? Image.prefetch(address) : loadPictures([address]))),
  );
}
