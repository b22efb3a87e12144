import type {Tag} from '@/records/common';
import type {Product} from '@/records/product';

const isStampTag = ({type = ''}: Tag) => /stamp/i.test(type);

/** The card shows the stamp as an icon in place of its tag. */
export const stripVendorProductStampTags = (product: Product): Product =>
  product.tags.some(isStampTag)
    ? {...product, tags: product.tags.filter(tag => !isStampTag(tag))}
    : product;

export const shouldShowVendorProductStampIcon = ({num_stamps_earn = 0, stamps_icon}: Product) =>
  num_stamps_earn > 0 && Boolean(stamps_icon);
