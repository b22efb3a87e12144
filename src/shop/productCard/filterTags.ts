import type {Tag} from '@/records/common';

/** The pills of a product, and the one tag that floats over its picture. */
export const filterTags = (tags: readonly Tag[] = []) => ({
  badgeTags: tags.filter(tag => tag.design !== 'badge'),
  floatingTag: tags.find(tag => tag.design === 'badge'),
});
