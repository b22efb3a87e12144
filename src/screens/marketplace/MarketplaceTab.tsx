import {marketplaceTabConfig} from '@/store/marketplace/marketplaceSlices';

import {type MarketplaceProps, MarketplaceScreen} from './MarketplaceScreen';
import {MarketplaceScopeContext} from './scope';

export default function MarketplaceTab(props: MarketplaceProps) {
  return (
    <MarketplaceScopeContext value={marketplaceTabConfig}>
      <MarketplaceScreen {...props} />
    </MarketplaceScopeContext>
  );
}
