import {useNavigation} from '@react-navigation/native';

import TopNavbar from '@/components/headers/TopNavbar';
import {colors} from '@/constants/palette';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {ImageSearchButton} from '@/screens/shoppingList/shared/ImageSearchButton';
import AnalyticService from '@/services/analytics/AnalyticService';

type Props = {
  title?: string;
  fromBottomTab: boolean;
  /** The search bar moves into the title row when the list is scrolled. */
  isCollapsible: boolean;
};

/** Above the marketplace, its categories and the whole list of one of its rails. */
export function MarketplaceHeader({title = '', fromBottomTab, isCollapsible}: Props) {
  const text = useText();
  const go = useGo();
  const navigation = useNavigation();

  function search(value = '', event = 'platform_search_clicked') {
    AnalyticService.recordEvent(event, null, {screenName: 'Platform'});
    go('Common', 'SearchVendor', {platform_name_english: '', its_from_landing_page: false, value});
  }

  return (
    <TopNavbar
      isBackEnabled={!fromBottomTab}
      title={title}
      isSearchbarEnabled
      searchPlaceHolder={text('search_vendor_listing', 'Search for category, products and more')}
      onSearchPressed={() => search()}
      searchTail={
        <ImageSearchButton
          size={20}
          color={colors.secondary.light}
          onKeyword={keyword => search(keyword, 'platform_search_by_img')}
        />
      }
      onLocationPressed={() => navigation.navigate('ChooseLocation', {OnlyForLocationChoose: true})}
      fav_icon_needed
      fromMarket
      isFromCart
      scrollEventName={isCollapsible ? 'PlatformScrollY' : undefined}
    />
  );
}
