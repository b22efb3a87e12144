import {SIGN_IN_PASS_PHRASE} from '@/constants/buildSettings';
import {deviceInfo} from '@/device/deviceInfo';
import {smsCode} from '@/device/smsCode';
import type {LoginPayload} from '@/records/routes/signIn';
import {marketFields} from '@/store/country/market';
import type {RootState} from '@/store/store';

/** What the phone number field hands over. */
export type PhoneNumberEntry = {
  /** The calling code without its plus. */
  countryCode: string;
  mobile: string;
  isValid: boolean;
};

/** Sealed anew each time. A phone that gives no mark gets its code all the same, to be typed. */
export async function buildHashKey(): Promise<string> {
  try {
    const [hash] = await smsCode.getHashes();
    // The cipher is large, and nothing else needs it.
    const {sealWithPassPhrase} = await import('@/device/crypto/passPhrase');
    return hash ? sealWithPassPhrase(hash, SIGN_IN_PASS_PHRASE) : '';
  } catch {
    return '';
  }
}

export async function buildLoginPayload(
  state: RootState,
  {countryCode, mobile}: PhoneNumberEntry,
): Promise<LoginPayload> {
  const country_mobile_code = `+${countryCode}`;
  // Of countries that share a code the first one, as accounts were registered under it.
  const country = state.app.countryMobileCodeList.find(
    one => one.country_mobile_code === country_mobile_code,
  );
  return {
    country_mobile_code,
    phone_number: mobile,
    country_id: country?.id ?? 1,
    ...marketFields(state),
    hash_key: await buildHashKey(),
    device_os: deviceInfo.systemName,
    ishuawei: false,
    AppVersion: deviceInfo.appVersion,
  };
}

/** The same phone asks for a registration code. */
export const toRegistrationPayload = async (payload: LoginPayload) => ({
  ...payload,
  location_id: undefined,
  hash_key: await buildHashKey(),
});
