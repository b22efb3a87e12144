import {type ReactNode, useEffect, useState} from 'react';
import {SvgXml} from 'react-native-svg';

import {Picture} from '@/components/Picture';

import {isSvg, loadSvg} from './svgMarkup';

type Props = {
  address?: string;
  size: number;
  /** Until the picture is there, and in its place when it fails. */
  placeholder: ReactNode;
};

function Drawing({address, size, placeholder}: Props & {address: string}) {
  const [markup, setMarkup] = useState('');
  useEffect(() => {
    let isWanted = true;
    loadSvg(address).then(
      drawing => isWanted && setMarkup(drawing),
      () => {},
    );
    return () => {
      isWanted = false;
    };
  }, [address]);
  return markup ? (
    <SvgXml xml={markup} width={size} height={size} onError={() => setMarkup('')} />
  ) : (
    placeholder
  );
}

function Photo({address, size, placeholder}: Props & {address: string}) {
  const [hasFailed, setFailed] = useState(false);
  return hasFailed ? (
    placeholder
  ) : (
    <Picture
      source={address}
      resizeMode="contain"
      onError={() => setFailed(true)}
      style={{width: size, height: size}}
    />
  );
}

/** A small picture of the back end, drawn or photographed. */
export function ServerPicture(props: Props) {
  const {address, placeholder} = props;
  if (!address) {
    return placeholder;
  }
  const Shown = isSvg(address) ? Drawing : Photo;
  return <Shown key={address} {...props} address={address} />;
}
