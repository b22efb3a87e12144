import type {SerializedError} from '@reduxjs/toolkit';

import AnalyticService from '@/services/analytics/AnalyticService';
import type {PhoneNumberEntry} from '@/store/auth/loginPayload';

type ScreenType = 'login' | 'otp';

const buildAuthEventParams = (
  {countryCode, mobile, isValid}: PhoneNumberEntry,
  extra: {screen_type: ScreenType} & Record<string, unknown>,
) => ({
  country_mobile_code: countryCode ? `+${countryCode}` : null,
  phone_number: mobile || null,
  is_valid_phone: isValid,
  ...extra,
});

/** Records the steps of one page of the sign-in. */
export const authEvents = (screen_type: ScreenType, entry: PhoneNumberEntry) => ({
  record: (name: string, extra?: Record<string, unknown>) =>
    AnalyticService.recordEvent(name, null, buildAuthEventParams(entry, {screen_type, ...extra})),
  recordFailure: (name: string, {code, message}: SerializedError) =>
    AnalyticService.recordEvent(
      name,
      null,
      buildAuthEventParams(entry, {
        screen_type,
        error_code: code ?? null,
        error_message: message ?? null,
      }),
    ),
});

export type AuthEvents = ReturnType<typeof authEvents>;
