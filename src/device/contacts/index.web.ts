import {IS_OPERATOR_BUILD} from '@/constants/buildSettings';

import {storage} from '../storage';
import type {AddressBook, DeviceContact} from './types';

const hasStandIn = !IS_OPERATOR_BUILD;
const ALLOWED = 'standInContactsAllowed';

/** People of the local back end's town, written in the ways that address books have. */
const STAND_IN: DeviceContact[] = [
  {id: '1', givenName: 'Ahmed', familyName: 'Sabri', numbers: ['+974 5500 0131']},
  {id: '2', givenName: 'Amal', familyName: 'Sabri', numbers: ['5500 0132']},
  {id: '3', givenName: 'Daniel', familyName: 'Reyes', numbers: ['', '00974 5500-0121']},
  {id: '4', givenName: 'Dentist', numbers: ['+974 4400 0999']},
  {id: '5', givenName: 'Noor', familyName: 'Haddad', numbers: ['+97455000101']},
  {id: '6', givenName: 'Omar', familyName: 'Saleh', numbers: ['+974 5500 0102']},
  {id: '7', givenName: 'Voicemail', numbers: ['*100#']},
  {id: '8', givenName: 'Ziad', familyName: 'Sabri', numbers: ['+966 5500 0102']},
  {id: '9', givenName: 'ليلى', familyName: 'عزيز', numbers: ['٥٥٠٠٠١١١']},
  {numbers: ['+974 5500 0151']},
];

/** A browser has no address book. Only developers get the stand-in: its numbers may be somebody's. */
export const addressBook: AddressBook = {
  isAvailable: hasStandIn,
  hasAccess: async () => hasStandIn && (await storage.getItem(ALLOWED)) !== null,
  async requestAccess() {
    await storage.setItem(ALLOWED, 'true');
    return hasStandIn;
  },
  readAll: () => Promise.resolve(hasStandIn ? STAND_IN : []),
};
