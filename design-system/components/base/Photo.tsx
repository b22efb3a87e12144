import {Image, type ImageProps} from 'expo-image';

export type PhotoSource = ImageProps['source'];

type Props = {source: PhotoSource; fit?: 'cover' | 'contain'; style?: ImageProps['style']};

/** Every photograph of the package, so that caching and fading are tuned in one place. */
export function Photo({source, fit = 'cover', style}: Props) {
  const isRemote = typeof source === 'object' && source !== null && 'uri' in source;
  return (
    <Image
      source={source}
      contentFit={fit}
      transition={isRemote ? 150 : 0}
      // A reused list row must not show the picture of the row before.
      recyclingKey={isRemote ? source.uri : undefined}
      accessible={false}
      accessibilityLabel=""
      style={style}
    />
  );
}
