import {useNavigation} from '@react-navigation/native';

import {PageTitle} from '@/components/headers/PageTitle';
import TopNavbar from '@/components/headers/TopNavbar';
import {PlatformType} from '@/constants/enumerations';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {useHeaderChallenge} from '@/screens/challenge/shared/ChallengeItem';
import {ImageSearchButton} from '@/screens/shoppingList/shared/ImageSearchButton';
import {useOPSettings} from '@/screens/shoppingList/shared/useOPSettings';
import AnalyticService from '@/services/analytics/AnalyticService';
import {isGcc} from '@/store/country/market';
import {useAppSelector} from '@/store/hooks';

type Props = {
  platform_id: number;
  isListEmpty: boolean;
  fromBottomTab: boolean;
  /** The search bar moves into the title row when the list is scrolled. */
  isCollapsible: boolean;
  /** Where the customer stands, on the coffee landing. */
  currentLocationName?: string;
};

export function PlatformHeader(props: Props) {
  const {platform_id, isListEmpty, fromBottomTab, isCollapsible, currentLocationName} = props;
  const text = useText();
  const challenge = useHeaderChallenge();
  const go = useGo();
  const navigation = useNavigation();
  const {isEnabledInPlatform} = useOPSettings();
  const isShipping = useAppSelector(isGcc);
  const isCoffee = platform_id === PlatformType.COFFEE;
  const hasLocation = !isShipping;

  function search(event: string, value?: string) {
    AnalyticService.recordEvent(event, null, {screenName: 'Platform'});
    go('Common', 'SearchVendor', {platform_name_english: '', its_from_landing_page: false, value});
  }

  const openLists = () =>
    navigation.navigate('shopping_list', {vendorId: null, entry_point: 'vendor_landing'});

  const vertical = useAppSelector(({splash}) =>
    splash.PlatfromList.find(({id}) => id === platform_id),
  );
  return (
    <>
      {!isShipping && <PageTitle title={vertical?.platform_name_english} />}
      <TopNavbar
        isBackEnabled={!fromBottomTab}
        blockBackAction={isListEmpty}
        isLoginEnabled={isShipping}
        title={isShipping ? text('the_stars') : ''}
        isSearchbarEnabled
        aboveSearch={challenge}
        searchPlaceHolder={text('search_vendor_listing', 'Search for category, products and more')}
        onSearchPressed={() => search('platform_search_clicked')}
        searchTail={
          <ImageSearchButton onKeyword={word => search('platform_search_by_img', word)} />
        }
        onShoppingListPressed={isEnabledInPlatform ? openLists : undefined}
        isLocationSelectionEnabled={hasLocation}
        isLocationCentered={hasLocation}
        isLocationReadOnly={isCoffee}
        locationNameOverride={currentLocationName}
        locationLabel={isCoffee ? text('your_current_location', 'Your current location') : null}
        onLocationPressed={() =>
          navigation.navigate('ChooseLocation', {OnlyForLocationChoose: true})
        }
        showTreasureStampIcon={isCoffee}
        fav_icon_needed={hasLocation && !isCoffee}
        isFromCart
        scrollEventName={isCollapsible ? 'PlatformScrollY' : undefined}
      />
    </>
  );
}
