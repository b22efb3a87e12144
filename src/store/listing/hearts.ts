import {SectionKind} from '@/constants/listing';
import type {Flag} from '@/records/common';
import type {ListingSection, VendorEntry} from '@/records/listing';
import type {updateFavoiritesOfVendorAction} from '@/store/favourites/favouritesRequests';
import type {addFavoriteVendorAction} from '@/store/home/favouriteVendorRequest';
import {fulfilled} from '@/store/outcomes';

import {isSwimline, type Sections} from './sections';

export const heartChanged = fulfilled<typeof addFavoriteVendorAction>('home/favouriteVendor');

/** On the favourites page, which may lie over a listing. */
export const favouriteRemoved = fulfilled<typeof updateFavoiritesOfVendorAction>(
  'favourites/update_vendor',
);

/** By vendor id. */
export type ChangedHearts = Record<number, Flag>;

const railVendors = (entry: VendorEntry) =>
  !isSwimline(entry) ? [entry] : entry.items_type === SectionKind.VENDORS ? entry.items : [];

function vendorsOf(section: ListingSection) {
  if (section.items_type === SectionKind.VENDORS) {
    return section.items.flatMap(railVendors);
  }
  const holdsCards =
    section.items_type === SectionKind.VENDORS_HORIZONTAL ||
    section.items_type === SectionKind.STARS_GRID ||
    section.items_type === SectionKind.STARS_PAGER;
  return holdsCards ? section.items : [];
}

/** Sets the vendors' hearts wherever they are listed: one may stand in a rail and in the main list. */
export function setHearts(state: Sections, hearts: ChangedHearts) {
  for (const vendor of Object.values(state.entities).flatMap(vendorsOf)) {
    if (vendor.favourite !== undefined) {
      vendor.favourite = hearts[vendor.id] ?? vendor.favourite;
    }
  }
}

export const setHeart = (state: Sections, vendorId: number, favourite: Flag) =>
  setHearts(state, {[vendorId]: favourite});

/** Stores the rails of one vendor as that vendor, which is how they are drawn. */
export function unwrapSingles(state: Sections, key: string) {
  const section = state.entities[key];
  if (section?.items_type === SectionKind.VENDORS) {
    section.items = section.items.map(entry => {
      const [only, ...others] = railVendors(entry);
      return only && others.length === 0 ? only : entry;
    });
  }
}
