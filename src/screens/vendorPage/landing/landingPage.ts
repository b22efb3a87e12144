import type {VendorLandingPageParams} from '@/navigation/params';
import type {Product} from '@/records/product';
import type {VendorSection} from '@/records/vendorLanding';
import type {PageVendor} from '@/shop/useVendorOf';

import type {useTopProducts} from './useTopProducts';

/** What every section is told of the page that it stands on. */
export type LandingPage = {
  vendorId: number;
  /** This page's vendor, whichever the store holds. */
  vendor: PageVendor;
  params: VendorLandingPageParams;
  sections: readonly VendorSection[];
  topProducts: ReturnType<typeof useTopProducts>;
  /** Opens a product's page. */
  callDetails: (product: Product) => void;
};

/** Keeps what a page opens over the assistant's chat, if it stands there itself. */
export const assistantMark = ({params}: LandingPage) =>
  params.isMovaroAI ? {isMovaroAI: true} : {};
