/*
 * Gathers what the store and the phone know about the customer and passes it to the messaging and
 * events services. One list of text attributes is built first; it goes to messaging one attribute
 * at a time and then, as a whole, into the identify call. The standard profile fields and the
 * birth date follow in calls of their own. Each of these calls sits in its own attempt, labelled
 * with the phone's system.
 */
import {events} from '@/device/analytics/events';
import {deviceInfo} from '@/device/deviceInfo';
import {messaging} from '@/device/messaging';
import type {StandardProfile} from '@/device/messaging/types';
import type {Customer} from '@/records/customer';
import {GetPlatformName} from '@/services/platformName';
import type {RootState} from '@/store/store';

import {asText, attempt} from './attempt';
import type {EventProperties} from './eventProperties';

/**
 * Zero and false pass, so platform 0 and a customer who is not VIP are still reported. The text
 * 'undefined' is dropped like a missing value.
 */
const isKept = (value: unknown) =>
  value !== null && value !== undefined && value !== '' && value !== 'undefined';

const isHuawei = () =>
  deviceInfo.systemName === 'android' && deviceInfo.brand.toLowerCase() === 'huawei';

/**
 * Code '974' or '+974' with number '555' both give '+974555', because a leading plus is replaced
 * and not doubled. Without a mobile number the result is empty, even when a country code is known.
 */
function phoneOf({mobile_number, country_mobile_code = ''}: Partial<Customer>): string {
  const number = `${country_mobile_code}${mobile_number}`;
  return mobile_number ? number.replace(/^\+?/, '+') : '';
}

/** What describes the customer, as texts; what the caller adds wins. */
function attributesOf(state: RootState, extra: EventProperties): [string, string][] {
  const customer = state.auth.userData;
  const {latitude, longitude} = state.app.deliveryDetails ?? {};
  const platformId = state.platform.platform_id;
  const attributes: EventProperties = {
    id: customer.id,
    QMID: customer.QMID,
    nationality: customer.nationality,
    nationality_id: customer.nationality_id,
    address_version: customer.address_version,
    reference_id: customer.refrence_id,
    customer_zone: state.splash.splashData.customer_zone,
    AppVersion: deviceInfo.appVersion,
    DeviceOS: deviceInfo.systemName,
    Ishuawei: isHuawei() ? 'Yes' : 'No',
    platform_id: platformId,
    Platform_Name: GetPlatformName(platformId),
    latitude,
    longitude,
    is_vip: customer.is_vip,
    is_email_verified: customer.is_email_verified,
    isPro: Boolean(customer.pro_data?.pro_type),
    pro_type: customer.pro_data?.pro_type,
    ...extra,
  };
  // The filter must see the raw values: after asText a missing one could no longer be told from a
  // text. An extra that is present but undefined still replaces the customer's own value above,
  // and is then dropped here.
  return Object.entries(attributes)
    .filter(([, value]) => isKept(value))
    .map(([name, value]) => [name, asText(value)]);
}

function standardProfile(state: RootState, extra: EventProperties): Partial<StandardProfile> {
  const customer = state.auth.userData;
  const profile = {
    first_name: customer.first_name || extra.FirstName,
    last_name: customer.last_name || extra.LastName,
    email: customer.email,
    phone: phoneOf(customer),
    country: state.app.country?.english_name,
    language: state.app.languageId === 1 ? 'ar' : 'en',
    gender: customer.gender && (customer.gender === 1 ? 'male' : 'female'),
    home_city: state.app.deliveryDetails?.AddressDetailsForEdit?.location_name,
  };
  // Drops all falsy values, so an empty phone or a gender of 0 leaves its field out instead of
  // sending a blank.
  return Object.fromEntries(Object.entries(profile).filter(([, value]) => value));
}

/** A day without an hour is that day wherever the phone is. */
function readBirthDate(text: string | null | undefined): Date | null {
  // JavaScript reads a bare ISO date as midnight UTC, which is still the day before in the
  // Americas. With T00:00 added, '1990-05-01' is midnight on the phone's own clock, so getDate
  // gives 1. Missing text becomes '', which makes an invalid date and so null.
  const date = new Date(/^\d+-\d+-\d+$/.test(text ?? '') ? `${text}T00:00` : (text ?? ''));
  return Number.isNaN(date.getTime()) ? null : date;
}

/** Tells the services who the customer is. A failure costs only what it concerns. */
export function sendProfile(state: RootState, extra: EventProperties) {
  const customer = state.auth.userData;
  const system = deviceInfo.systemName;
  const attributes = attributesOf(state, extra);

  for (const [name, value] of attributes) {
    attempt(`${system} Braze alias/attr error for ${name}`, () =>
      messaging.setCustomUserAttribute(name, value),
    );
  }
  // The attributes are spread last, so an extra called Email or Phone replaces the field written
  // above it.
  attempt(`${system} Amplitude identify error:`, () =>
    events.identify({
      set: {
        Name:
          customer.customer_name ||
          `${customer.first_name ?? ''} ${customer.last_name ?? ''}`.trim(),
        Email: customer.email,
        Phone: phoneOf(customer),
        FirstName: customer.first_name,
        LastName: customer.last_name,
        Gender: customer.gender,
        DOB: customer.date_of_birth,
        'Customer zone': state.splash.splashData.customer_zone,
        ...Object.fromEntries(attributes),
      },
    }),
  );
  attempt(`${system} ❌ Braze profile fields error:`, () =>
    messaging.setStandardProfile(standardProfile(state, extra)),
  );
  attempt(`${system} ❌ Braze setDateOfBirth error:`, () => {
    const date = readBirthDate(customer.date_of_birth);
    if (date) {
      // getMonth counts from 0, so May comes as 4 and is sent as 5.
      messaging.setDateOfBirth(date.getFullYear(), date.getMonth() + 1, date.getDate());
    }
  });
}
