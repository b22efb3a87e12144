const MALE = ['mr', 'mister', 'sir', 'السيد', 'سيد', 'mstr', 'master'];
const FEMALE = ['ms', 'mrs', 'miss', 'madam', 'السيدة', 'سيدة', 'الآنسة', 'آنسة'];

const bare = (title: string) => title.trim().toLowerCase().replace(/\.$/, '');

export const isMaleTitle = (title: string): boolean => MALE.includes(bare(title));

/** The usual title of a man or a woman, if it is among those that can be chosen. */
export const pickTitle = (titles: string[], isMale: boolean): string | undefined =>
  (isMale ? MALE : FEMALE)
    .map(wanted => titles.find(title => bare(title) === wanted))
    .find(Boolean);
