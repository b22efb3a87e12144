import {IMAGE_HOSTS} from '@/constants/buildSettings';
import {either, jsonText, list, type Read, record, text} from '@/records/shape';

/**
 * An address of our own hosts may wrap a picture that lives on a partner's host; that one loads from
 * there. Callers differ in the partners they know.
 */
function imageAddress<Address extends string | null | undefined>(
  address: Address,
  partners: readonly string[],
): Address | string {
  if (!address || !partners.some(host => address.includes(host))) {
    return address;
  }
  const own = IMAGE_HOSTS.own.find(host => address.includes(host));
  return own ? address.replace(`https://${own}/`, '') : address;
}

export const ProductImageValidation = <Address extends string | null | undefined>(
  address: Address,
) => imageAddress(address, IMAGE_HOSTS.outside);

/** As above, for the product screens, which know only the first two partners. */
export const productImageValidation = <Address extends string | null | undefined>(
  address: Address,
) => imageAddress(address, IMAGE_HOSTS.outside.slice(0, 2));

/** An address may hold one "/../" too many: a plain slash in its place leads to the picture. */
export const withoutStepUp = (address?: string | null) => address?.replace('/../', '/');

const picturePaths = jsonText(
  record({appbanner: text, imageBig: text, imageSmall: text, imageSquare: text}),
);
export type PictureSize = keyof Read<typeof picturePaths>;

/** The first of the sizes that a `product_image` text has a path for, else the empty text. */
export function picturePath(productImage: string | null | undefined, ...sizes: PictureSize[]) {
  const paths = picturePaths.read(productImage);
  return sizes.map(size => paths?.[size]).find(Boolean) ?? '';
}

export const GetProductImage = (productImage?: string | null) =>
  picturePath(productImage, 'appbanner', 'imageBig');

type Pictured = Partial<Record<'product_img' | 'product_img_v2' | 'product_image', string | null>>;

/** The address of a product's picture. `imageUrl` is the start-up `image_url`, for bare paths. */
export function productPicture(
  product: Pictured,
  imageUrl = '',
  sizes: PictureSize[] = ['imageSquare', 'imageBig'],
): string | undefined {
  const address = toImageUrl(product.product_img || product.product_img_v2, imageUrl);
  if (address) {
    return productImageValidation(address);
  }
  const path = picturePath(product.product_image, ...sizes);
  return path ? productImageValidation(imageUrl + path) : undefined;
}

const pictureRecord = jsonText(
  record({
    imageSquare: text,
    imageBig: text,
    appbanner: either(text, list(text)),
    image: text,
    url: text,
  }),
);

/** The address of a picture that is stored as an address, as a path below `base`, or as JSON of paths. */
export function toImageUrl(value: unknown, base = ''): string {
  const stored = typeof value === 'string' ? value.trim() : '';
  // Parsing takes far longer than a glance, and most are addresses.
  const paths = stored.startsWith('{') ? (pictureRecord.read(stored) ?? {}) : {url: stored};
  const {imageSquare, imageBig, appbanner, image, url} = paths;
  const path = [imageSquare, imageBig, appbanner, image, url].flat().find(Boolean) ?? '';
  return !path || path.startsWith('http') ? path : base + path;
}

type Size = {width: number; height: number};

/** The largest size of a picture's shape that fits into the box. No screen uses it. */
export function resizeImage(picture: Size, box: Size): Size {
  const across = picture.width / box.width;
  const down = picture.height / box.height;
  return across > down
    ? {width: box.width, height: picture.height / across}
    : {width: picture.width / down, height: box.height};
}
