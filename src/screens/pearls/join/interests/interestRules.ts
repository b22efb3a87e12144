import type {InterestId, PearlOnboardingContent} from '@/records/pearlsClub';
import {resolveLabel} from '@/screens/pearls/join/resolveLabel';

export type Chip = {id: InterestId; label: string};
export type Category = Chip & {image: {uri: string}};

export type Interests = {id: string; title: string} & (
  | {type: 'categories'; items: Category[]}
  | {type: 'chips'; chipLayout: 'rows' | 'wrap'; chips: Chip[]}
);

/** The chosen items by section, in the order of choosing. A section without any has no entry. */
export type Preferences = Record<string, InterestId[]>;

type ApiSection = PearlOnboardingContent['sections'][number];

const chipOf = ({id, name}: ApiSection['items'][number]) => ({
  id,
  label: resolveLabel(name).trim(),
});

/** One picture makes tiles of the whole section. */
export function mapApiSectionToInterestSection({key, title, items}: ApiSection): Interests {
  const section = {id: key, title: resolveLabel(title)};
  return items.some(({image}) => image)
    ? {
        ...section,
        type: 'categories',
        items: items.map(item => ({...chipOf(item), image: {uri: item.image ?? ''}})),
      }
    : {...section, type: 'chips', chipLayout: 'rows', chips: items.map(chipOf)};
}

export function splitIntoTwoRows<Entry>(entries: Entry[]): [Entry[], Entry[]] {
  const half = Math.ceil(entries.length / 2);
  return [entries.slice(0, half), entries.slice(half)];
}

export function toggled(preferences: Preferences, section: string, id: InterestId): Preferences {
  const {[section]: before = [], ...others} = preferences;
  const after = before.includes(id) ? before.filter(one => one !== id) : [...before, id];
  return after.length > 0 ? {...preferences, [section]: after} : others;
}
