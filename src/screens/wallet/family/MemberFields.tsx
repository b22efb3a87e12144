import {Input, PhoneInput} from '@brevant/design-system';

import {CountryFlag} from '@/components/form/CountryFlag';
import {useText} from '@/hooks/useText';
import {useWalletDs} from '@/screens/wallet/visuals/useWalletDs';
import {PHONE_COUNTRIES} from '@/store/app/phoneCountries';

import {HOME_CALLING_CODE, type PhoneNumber} from './memberNumber';

type Props = {
  name: string;
  onChangeName: (name: string) => void;
  number: PhoneNumber;
  change: {error: string | null; clearError: () => void};
  /** On a grey card, whose heading stands for the label. */
  isOnCard?: boolean;
};

function flagOf(callingCode: string) {
  const country = PHONE_COUNTRIES.find(one => `+${one.callingCode}` === callingCode);
  return country ? <CountryFlag country={country} size={28} /> : false;
}

/** A member's name, which may be changed, and their number, which may not. */
export function MemberFields({name, onChangeName, number, change, isOnCard = false}: Props) {
  const text = useText();
  const {c, arabic} = useWalletDs();
  const {mobile, callingCode} = number;
  return (
    <>
      <Input
        arabic={arabic}
        label={isOnCard ? undefined : text('name')}
        aria-label={text('name')}
        surfaceColor={c[isOnCard ? 'surface/secondary' : 'surface/base']}
        autoCapitalize="words"
        value={name}
        onChangeText={typed => {
          onChangeName(typed);
          change.clearError();
        }}
        error={change.error !== null}
        errorMessage={change.error ?? undefined}
      />
      <PhoneInput
        disabled
        size="md"
        arabic={arabic}
        value={mobile}
        digitCount={mobile.length}
        countryCode={callingCode}
        countryFlag={callingCode === HOME_CALLING_CODE ? undefined : flagOf(callingCode)}
        onChangeText={() => {}}
      />
    </>
  );
}
