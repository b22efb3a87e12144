import {CommonActions, useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {LoadFailure, Waiting} from '@/components/LoadStates';
import {PlatformType} from '@/constants/enumerations';
import {WHITE} from '@/constants/palette';
import {emitAppEvent} from '@/device/appEvents';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';
import {CATEGORIES, type MarketCategory} from '@/records/marketplace';
import {MarketplaceHeader} from '@/screens/platform/shared/MarketplaceHeader';
import AnalyticService from '@/services/analytics/AnalyticService';
import {isGcc} from '@/store/country/market';
import {useAppSelector} from '@/store/hooks';

import {CategoriesSheet} from './categories/CategoriesSheet';
import {MarketplaceList} from './MarketplaceList';
import {MarketplaceProgressCart} from './MarketplaceProgressCart';
import {MarketplaceSkeleton} from './rows/skeletons';
import {useMarketplaceScope} from './scope';
import {useMarketplacePage} from './useMarketplacePage';

export type MarketplaceProps = {route: {params?: CommonParams['Marketplace']}};

/** The marketplace, or one of its categories. */
export function MarketplaceScreen({route: {params = {}}}: MarketplaceProps) {
  const {platform_id = PlatformType.MARKET, fromBottomTab = false, category_id, title} = params;
  const text = useText();
  const navigation = useNavigation();
  const {selectors} = useMarketplaceScope();
  const address = {pageKey: selectors.pageKey(category_id), platform_id, category_id};
  const {page, reload, loadMore} = useMarketplacePage(address);
  const [showsCategories, setShowsCategories] = useState(false);
  const hasList = page !== undefined && (page.sections.length > 0 || page.page > 0);

  const isShipping = useAppSelector(isGcc);
  // The scroll event reaches every header, so only the one in front listens.
  const isCollapsible = useIsFocused() && !fromBottomTab && !isShipping;
  useEffect(() => {
    if (isCollapsible && !hasList) {
      emitAppEvent('PlatformScrollY', 0);
    }
  }, [isCollapsible, hasList]);

  function openCategory({id, name}: MarketCategory, sectionId?: number) {
    haptic('impactLight');
    AnalyticService.recordEvent('home_click', null, {
      click_source: 'marketplace_category',
      target_id: id,
      target_name: name,
      target_type: 'category',
      section_id: sectionId,
    });
    // In the nearest stack, so that a category of the tab stays in the tab and in its cache.
    const opened = {platform_id, category_id: id, title: name, fromBottomTab: false};
    navigation.dispatch(CommonActions.navigate('Marketplace', opened));
  }

  return (
    <View style={styles.page}>
      <MarketplaceHeader
        title={title ?? text('marketplace_title', 'Marketplace')}
        fromBottomTab={fromBottomTab}
        isCollapsible={isCollapsible}
      />
      {hasList ? (
        <MarketplaceList
          address={address}
          page={page}
          onReload={reload}
          onLoadMore={loadMore}
          onCategoryPress={openCategory}
          onOpenCategoriesModal={() => setShowsCategories(true)}
          onScroll={isCollapsible ? y => emitAppEvent('PlatformScrollY', y) : undefined}
        />
      ) : page?.error ? (
        <LoadFailure message="" onRetry={reload} />
      ) : (
        <Waiting key={page?.awaited} onRetry={reload}>
          <MarketplaceSkeleton />
        </Waiting>
      )}
      <CategoriesSheet
        isOpen={showsCategories}
        title={page?.categoriesHeader || text('categories', 'Categories')}
        categories={page?.categories ?? []}
        onClose={() => setShowsCategories(false)}
        onCategoryPress={category =>
          openCategory(category, page?.sections.find(one => one.items_type === CATEGORIES)?.id)
        }
      />
      <MarketplaceProgressCart />
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: WHITE, overflow: 'hidden'}});
