import {type Params, unread} from '@/records/common';
import {route, sends} from '@/records/route';
import {
  type AnyShape,
  converted,
  either,
  type Id,
  needed,
  type Read,
  record,
} from '@/records/shape';
import {sealedPack, startUp, textTable} from '@/records/startup';

/** What every request says of the app that asks. */
type AppFields = {
  AppVersion?: string;
  country_code?: Id;
  currency_code?: string;
  language_id?: number;
  device_type?: string;
};

/** App, position, phone and customer. */
export type SplashRequest = AppFields & {
  latitude?: number | null;
  longitude?: number | null;
  location_id?: number | null;
  userData?: {id?: number};
  fcmToken?: string | null;
  Device_id?: string;
  ishuawei?: boolean;
  device_os?: string;
  utmParams?: Params;
};

/** The replies of the start come bare or wrapped in `data`. */
const bareOrWrapped = <S extends AnyShape>(reply: S) =>
  either(
    converted(record({data: needed(reply)}), ({data}) => data as Read<S>),
    reply,
  );

/** It names neither customer nor place, so that a cache can answer for many. */
export const appConfig = route({
  method: 'GET',
  path: 'public/app/config',
  body: sends<Omit<AppFields, 'language_id'>>(),
  reply: bareOrWrapped(startUp),
  isForEverybody: true,
});

export const appLanguage = route({
  method: 'GET',
  path: 'public/app/language',
  reply: bareOrWrapped(textTable),
  isForEverybody: true,
});

/** A back end may also send the pack in the clear. */
export const splashProfilePack = route({
  method: 'GET',
  path: 'customer/splash/profile-pack',
  body: sends<Pick<AppFields, 'AppVersion' | 'country_code' | 'language_id'> & {enc: 'v1'}>(),
  reply: bareOrWrapped(either(sealedPack, startUp)),
});

export const splashBootstrap = route({
  method: 'POST',
  path: 'customer/splash/bootstrap',
  body: sends<SplashRequest>(),
  reply: bareOrWrapped(startUp),
});

/** The brands that the customer chose on the welcome pages. */
export const onboardingBrands = route({
  method: 'POST',
  path: 'customer/onboarding',
  body: sends<AppFields & {favoriteBrands: unknown[]}>(),
  reply: unread,
});
