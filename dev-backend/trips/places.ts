import {Hono} from 'hono';

import {readNumber, readText, type TownEnv} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {scenePicture} from '@dev-backend/town/pictures';
import {addressLine, postalAddress} from '@dev-backend/town/streets';
import {say, type Words} from '@dev-backend/words';
import {recordsOf} from '@dev-backend/world';

import type {Point} from '@/records/common';
import {
  rideContactAdd,
  rideContactsGet,
  savedPlaceAdd,
  savedPlaceDelete,
  savedPlacesGet,
  savedPlaceUpdate,
} from '@/records/routes/rides';
import {isRecord} from '@/records/shape';

export const ridePlaceRoutes = new Hono<TownEnv>();

type Label = 'home' | 'work' | 'other';
type Saved = {
  id: number;
  label_type: Label;
  /** These are the same in both languages once the customer has written them. */
  custom_name: Words;
  address_text: Words;
  coords: Point;
};

/** By customer. The ordinary one goes home, to work and to the gym. */
const savedPlacesIn = recordsOf('ridePlaces', (): Record<number, Saved[]> => {
  const addressIn = (language: 0 | 1, coords: Point) => {
    const {street, area} = postalAddress(coords, language);
    return addressLine([street, area], language);
  };
  const place = (id: number, label_type: Label, custom_name: Words, coords: Point): Saved => ({
    id,
    label_type,
    custom_name,
    address_text: [addressIn(0, coords), addressIn(1, coords)],
    coords,
  });
  return {
    102: [
      place(1, 'home', ['Home', 'المنزل'], {latitude: 25.3852, longitude: 51.5188}),
      place(2, 'work', ['Work', 'العمل'], {latitude: 25.2897, longitude: 51.5262}),
      place(3, 'other', ['Gym', 'النادي الرياضي'], {latitude: 25.3248, longitude: 51.5301}),
    ],
  };
});

const placesOf = ({world, account}: SignedIn) => (savedPlacesIn(world)[account.id] ??= []);

function readPlace({fields}: Pick<SignedIn, 'fields'>): Omit<Saved, 'id'> | null {
  const coords = isRecord(fields.coords) ? fields.coords : {};
  const [latitude, longitude] = [readNumber(coords.lat), readNumber(coords.lng)];
  const label = readText(fields.label_type);
  const [name, address] = [readText(fields.custom_name), readText(fields.address_text)];
  return latitude === undefined || longitude === undefined
    ? null
    : {
        label_type: label === 'home' || label === 'work' ? label : 'other',
        custom_name: [name, name],
        address_text: [address, address],
        coords: {latitude, longitude},
      };
}

const NO_PLACE = ['This place cannot be saved.', 'لا يمكن حفظ هذا المكان.'] as const;
const TAKEN = ['You have saved this one already.', 'لقد حفظت هذا المكان من قبل.'] as const;

serveCustomer(ridePlaceRoutes, savedPlacesGet, asked => ({
  saved_locations: placesOf(asked).map(place => ({
    ...place,
    custom_name: say(place.custom_name, asked),
    address_text: say(place.address_text, asked),
  })),
}));

serveCustomer(ridePlaceRoutes, savedPlaceAdd, (asked, context) => {
  const [places, place] = [placesOf(asked), readPlace(asked)];
  if (!place) {
    return refuse(context, 400, NO_PLACE);
  }
  // One home and one place of work.
  if (place.label_type !== 'other' && places.some(one => one.label_type === place.label_type)) {
    return refuse(context, 400, TAKEN);
  }
  places.push({...place, id: Math.max(0, ...places.map(({id}) => id)) + 1});
  return {};
});

serveCustomer(ridePlaceRoutes, savedPlaceUpdate, (asked, context) => {
  const place = readPlace(asked);
  const known = placesOf(asked).find(({id}) => id === Number(asked.fields.id));
  if (!place || !known) {
    return refuse(context, 404, NO_PLACE);
  }
  Object.assign(known, place);
  return {};
});

serveCustomer(ridePlaceRoutes, savedPlaceDelete, asked => {
  const {world, account, fields} = asked;
  savedPlacesIn(world)[account.id] = placesOf(asked).filter(({id}) => id !== Number(fields.id));
  return {};
});

type Contact = {id: string; display_name: string; phone_e164: string};

const contactsIn = recordsOf('rideContacts', (): Record<number, Contact[]> => ({
  102: [
    {id: 'c1', display_name: 'Dana Haddad', phone_e164: '+97455000111'},
    {id: 'c2', display_name: 'Omar Saleh', phone_e164: '+97455000121'},
  ],
}));

const contactsOf = ({world, account}: SignedIn) => (contactsIn(world)[account.id] ??= []);

serveCustomer(ridePlaceRoutes, rideContactsGet, asked => {
  return {
    contacts: contactsOf(asked),
    infoModal: {
      title: say(['Booking for somebody else', 'الحجز لشخص آخر'], asked),
      bannerUrl: scenePicture(asked, 'cover', '🚕 💬 👋', 'rider'),
      descriptions: [
        {
          icon: 'message-2-line',
          title: say(['They get a message', 'تصله رسالة'], asked),
          desc: say(
            ['With the car, its plate and the driver', 'فيها السيارة ولوحتها والسائق'],
            asked,
          ),
        },
        {
          icon: 'map-pin-line',
          title: say(['You follow the ride', 'تتابع المشوار'], asked),
          desc: say(['From the door to the end', 'من الباب حتى النهاية'], asked),
        },
        {
          icon: 'wallet-3-line',
          title: say(['You pay', 'أنت تدفع'], asked),
          desc: say(['Or they do, in cash', 'أو يدفع هو نقداً'], asked),
        },
      ],
    },
  };
});

serveCustomer(ridePlaceRoutes, rideContactAdd, (asked, context) => {
  const contacts = contactsOf(asked);
  const contact = {
    id: `c${contacts.length + 1}`,
    display_name: readText(asked.fields.display_name).trim(),
    phone_e164: readText(asked.fields.phone_e164),
  };
  if (!contact.display_name || !/^\+\d{11}$/.test(contact.phone_e164)) {
    return refuse(context, 400, ['Please check name and number.', 'يرجى مراجعة الاسم والرقم.']);
  }
  contacts.push(contact);
  return contact;
});
