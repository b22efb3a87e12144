// The keyed sections that every listing partition holds, and the changes that answers make to them.
import {createSelector} from '@reduxjs/toolkit';

import {PAGE_LENGTH, SectionKind, Slug} from '@/constants/listing';
import type {ListingSection, Section, Swimline, VendorEntry} from '@/records/listing';

export type Sections = {ids: string[]; entities: Record<string, ListingSection>};
export const noSections: Sections = {ids: [], entities: {}};

type OfKind<Kind extends SectionKind> = Extract<Section, {items_type: Kind}>;
export type VendorsSection = OfKind<SectionKind.VENDORS>;
export type ProductsPage = OfKind<SectionKind.PAGINATED_PRODUCTS>;

export const isSwimline = (entry: VendorEntry): entry is Swimline =>
  'is_swimline' in entry && entry.is_swimline === true;

/** The vertical's main list of vendors. */
export const isDefaultVendors = <S extends Section>(section: S): section is S & VendorsSection =>
  section.items_type === SectionKind.VENDORS && section.category_slug === Slug.DEFAULT;

export const isSortRow = <S extends Section>(section: S): section is S & OfKind<SectionKind.SORT> =>
  section.items_type === SectionKind.SORT;

export const isProductsPage = <S extends Section>(section: S): section is S & ProductsPage =>
  section.items_type === SectionKind.PAGINATED_PRODUCTS;

export const findDefaultProductsSection = (sections?: Section[]) => sections?.find(isProductsPage);

/**
 * Where the next page begins after one request for several: the back end may have sent fewer vendors than
 * asked. The rails between them are no vendors.
 */
export function nextStart(asked: number, list?: Section) {
  const rails = list && isDefaultVendors(list) ? list.items.filter(isSwimline).length : 0;
  return Math.min(asked, Math.max((list?.sentCount ?? 0) - rails, PAGE_LENGTH));
}

const inOrder = (ids: Sections['ids'], entities: Sections['entities']) =>
  ids.flatMap(key => entities[key] ?? []);

/** Makes the selector of a partition's sections: the same list for as long as none changes. */
export const sectionsSelector = <State>(partition: (state: State) => Sections) =>
  createSelector(
    [(state: State) => partition(state).ids, (state: State) => partition(state).entities],
    inOrder,
  );

export function removeSections(state: Sections) {
  state.ids = [];
  state.entities = {};
}

/** Replaces all sections and gives them as stored. Of two with one key the first stays. */
export function replaceSections(state: Sections, sections: Section[]): ListingSection[] {
  const byKey = new Map<string, ListingSection>();
  sections.forEach((section, position) => {
    const uniqueKey = section.uniqueKey || `key_${position}`;
    if (!byKey.has(uniqueKey)) {
      byKey.set(uniqueKey, {...section, uniqueKey});
    }
  });
  state.ids = [...byKey.keys()];
  state.entities = Object.fromEntries(byKey);
  return [...byKey.values()];
}

/** The key of the last such section; empty when there is none. */
export const keyOf = (sections: ListingSection[], matches: (section: Section) => boolean) =>
  sections.filter(matches).at(-1)?.uniqueKey ?? '';

/** Puts a filtered list in the place of the main one, and gives the key that it has now. */
export function replaceVendors(state: Sections, key: string, vendors?: VendorsSection): string {
  const stored = state.entities[key];
  if (!vendors) {
    if (stored) {
      stored.items = [];
    }
    return key;
  }
  const uniqueKey = key || Slug.DEFAULT;
  if (!state.ids.includes(uniqueKey)) {
    state.ids.push(uniqueKey);
  }
  state.entities[uniqueKey] = {...vendors, uniqueKey};
  return uniqueKey;
}

const idOf = (entry: object) => ('id' in entry && !('items' in entry) ? entry.id : undefined);

/** Adds a page to its section. The order may shift between two requests, so doubles are left out. */
export function appendPage(state: Sections, key: string, page?: Section) {
  const stored = state.entities[key];
  if (!page || stored?.items_type !== page.items_type) {
    return;
  }
  const items: object[] = stored.items;
  const listed = new Set(items.map(idOf));
  listed.delete(undefined);
  items.push(...page.items.filter(entry => !listed.has(idOf(entry))));
}
