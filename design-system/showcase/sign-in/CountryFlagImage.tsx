import {Photo, type PhotoSource} from '../../components/base/Photo';

type CountryFlagImageProps = {source: PhotoSource; size?: number};

export function CountryFlagImage({source, size = 44}: CountryFlagImageProps) {
  return <Photo source={source} style={{width: size, height: size, borderRadius: size / 2}} />;
}
