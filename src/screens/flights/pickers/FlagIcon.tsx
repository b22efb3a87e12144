import {CustomText} from '@/components/CustomText';
import {CountryFlag} from '@/components/form/CountryFlag';
import {Picture} from '@/components/Picture';
import {countryNamed} from '@/store/app/phoneCountries';
import {wp} from '@/utils/sizing';

type Props = {
  /** An address or an emoji. */
  icon?: string;
  countryName: string;
  size?: number;
};

/** A country's round flag. Many systems draw an emoji flag as two letters, so it comes last. */
export function FlagIcon({icon = '', countryName, size = 24}: Props) {
  const side = wp(size);
  const country = countryNamed(countryName);
  if (/^https?:\/\//.test(icon)) {
    return <Picture source={icon} style={{width: side, height: side, borderRadius: side / 2}} />;
  }
  return country ? (
    <CountryFlag country={country} size={size} />
  ) : (
    <CustomText aria-hidden fontSize={side}>
      {icon || '🌍'}
    </CustomText>
  );
}
