import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {CountryFlag} from '@/components/form/CountryFlag';
import {MOST_DIGITS, nationalDigits} from '@/components/form/phone/phoneNumber';
import {useOwnCountry} from '@/components/form/phone/useOwnCountry';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {leftToRight} from '@/i18n/bidi';
import {HOME_PHONE_COUNTRY} from '@/store/app/phoneCountries';
import {selectUserData} from '@/store/auth/authSlice';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {FormField} from './FormField';

type Props = {
  value: string;
  onChangeText: (digits: string) => void;
  onFocus?: () => void;
  error?: string;
};

/** The number that a rider calls: the customer's own, perhaps from abroad, or another one of this country. */
export function PhoneField({value, onChangeText, onFocus, error}: Props) {
  const text = useText();
  const {mobile_number} = useAppSelector(selectUserData);
  const own = useOwnCountry();
  const country = value === mobile_number ? own : HOME_PHONE_COUNTRY;
  return (
    <FormField
      label={text('contact_phone', 'Phone')}
      value={value}
      onChangeText={typed => onChangeText(nationalDigits(typed).slice(0, MOST_DIGITS))}
      onFocus={onFocus}
      error={error}
      keyboardType="phone-pad"
      autoComplete="tel-national"
      textContentType="telephoneNumber"
      lead={
        <View style={styles.country}>
          <CountryFlag country={country} />
          <CustomText type="P1_MEDIUM" color={colors.TextSelected}>
            {leftToRight(`+${country.callingCode}`)}
          </CustomText>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  country: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(6),
    paddingEnd: wp(10),
    borderEndWidth: 1,
    borderEndColor: colors.border,
  },
});
