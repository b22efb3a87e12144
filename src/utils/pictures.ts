import {IMAGE_HOSTS} from '@/constants/buildSettings';

/**
 * An address of our own hosts may wrap a picture that lives on a partner's host; that one loads from
 * there. Callers differ in the partners they know.
 */
export function imageAddress<Address extends string | null | undefined>(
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
