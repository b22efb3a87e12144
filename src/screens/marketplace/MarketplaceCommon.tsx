import {marketplaceCommonConfig} from '@/store/marketplace/marketplaceSlices';

import {type MarketplaceProps, MarketplaceScreen} from './MarketplaceScreen';
import {MarketplaceScopeContext} from './scope';

export default function MarketplaceCommon(props: MarketplaceProps) {
  return (
    <MarketplaceScopeContext value={marketplaceCommonConfig}>
      <MarketplaceScreen {...props} />
    </MarketplaceScopeContext>
  );
}
