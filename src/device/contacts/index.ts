import {Contact, ContactField, getPermissionsAsync, requestPermissionsAsync} from 'expo-contacts';
import {PermissionsAndroid, Platform} from 'react-native';

import {inTurn} from '../permissions/inTurn';
import type {AddressBook} from './types';

// On Android the package's own question would also be for writing contacts.
const READ_CONTACTS = 'android.permission.READ_CONTACTS';
const FIELDS = [ContactField.GIVEN_NAME, ContactField.FAMILY_NAME, ContactField.PHONES] as const;

export const addressBook: AddressBook = {
  isAvailable: true,
  hasAccess: async () =>
    Platform.OS === 'android'
      ? PermissionsAndroid.check(READ_CONTACTS)
      : (await getPermissionsAsync()).granted,
  requestAccess: () =>
    inTurn(async () =>
      Platform.OS === 'android'
        ? (await PermissionsAndroid.request(READ_CONTACTS)) === 'granted'
        : (await requestPermissionsAsync()).granted,
    ),
  readAll: async () =>
    (await Contact.getAllDetails(FIELDS)).map(({id, givenName, familyName, phones}) => ({
      id,
      givenName,
      familyName,
      numbers: phones.map(({number}) => number ?? ''),
    })),
};
