import {Suspense} from 'react';

import {lazyPage} from '@/components/lazyPage';
import {PageBoundary} from '@/components/PageBoundary';
import {useCartBadge} from '@/shop/cart/useCartBadge';

const ProgressCartFloating = lazyPage(() => import('@/shop/cart/ProgressCartFloating'));

/** Its code loads only once there is something in a cart. */
export function CartButton() {
  const hasItems = useCartBadge() > 0;
  return (
    hasItems && (
      <PageBoundary fallback={null}>
        <Suspense fallback={null}>
          <ProgressCartFloating fromHome />
        </Suspense>
      </PageBoundary>
    )
  );
}
