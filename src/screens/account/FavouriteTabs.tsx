import {PillTabs} from '@/components/PillTabs';
import {useText} from '@/hooks/useText';

export type FavouriteTab = 'vendors' | 'products';

type FavouriteTabsProps = {chosen: FavouriteTab; onChoose: (tab: FavouriteTab) => void};

const tab = (key: FavouriteTab, label: string) => ({key, label, testID: `${key}_tab`});

export function FavouriteTabs(props: FavouriteTabsProps) {
  const text = useText();
  const tabs = [
    tab('vendors', text('vendor_title_for_Favourites_list', 'Shops')),
    tab('products', text('vendor_title_for_Products', 'Products')),
  ];
  return <PillTabs tabs={tabs} {...props} />;
}
