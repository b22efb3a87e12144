import type {Product} from '@/records/product';

type Seller = Pick<Product, 'vendor_id' | 'platform_id'>;

/** A counter finds its lines by vendor and vertical, which a vendor's own list need not repeat in each product. */
export const withVendor = (products: readonly Product[], {vendor_id, platform_id}: Seller) =>
  products.map(product =>
    product.vendor_id && product.platform_id
      ? product
      : {
          ...product,
          vendor_id: product.vendor_id || vendor_id,
          platform_id: product.platform_id || platform_id,
        },
  );
