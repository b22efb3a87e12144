import {NavigationRouteContext} from '@react-navigation/native';
import {useContext} from 'react';

import {Slug} from '@/constants/listing';
import {useGo} from '@/hooks/useGo';
import type {Flag} from '@/records/common';
import type {Vendor} from '@/records/vendor';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';

import {useListingTarget} from './listingTarget';

/** A section that is a title and some vendors. */
export type VendorsSection = {
  Header: string;
  title?: string;
  items: readonly Vendor[];
  category_slug?: string;
  Filter_id?: number;
  is_paginated?: Flag;
};

/** The main list has no "See All": it is the whole list already. */
export const offersSeeAll = (section: VendorsSection, whenUntold = false) =>
  Boolean(section.is_paginated ?? whenUntold) && section.category_slug !== Slug.DEFAULT;

/** Gives the press that opens all vendors of a section, in the vertical of its page. */
export function useSeeAllVendors({Header: title, category_slug, Filter_id}: VendorsSection) {
  const go = useGo();
  const landing = useListingTarget();
  const params: {platform_id?: number} | undefined = useContext(NavigationRouteContext)?.params;
  const current = useAppSelector(state => Number(state.platform.platform_id));
  const platform_id =
    landing.name === 'home' ? (params?.platform_id ?? current) : landing.platformId;
  return () =>
    go('Common', 'AllVendors', {category_slug, filter_id: Filter_id, platform_id, title});
}

/** The same for a section of brands, which records it. */
export function useShowAllBrands(section: VendorsSection) {
  const seeAll = useSeeAllVendors(section);
  return () => {
    AnalyticService.recordEvent('Show All', null, {
      screenName: 'Platform',
      Name: section.Header,
      category: section.category_slug ?? '',
    });
    seeAll();
  };
}
