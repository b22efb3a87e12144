import {useGo} from '@/hooks/useGo';
import type {Vendor} from '@/records/vendor';
import AnalyticService from '@/services/analytics/AnalyticService';

type VendorsRow = {title?: string; Header?: string; items: readonly Vendor[]};

/** Gives the press that opens all vendors of a home row. */
export function useShowAll(row: VendorsRow, screenName: string) {
  const go = useGo();
  return () => {
    const title = row.title || row.Header || '';
    AnalyticService.recordEvent('Show All', null, {screenName, Name: title});
    // Home belongs to no vertical, and the current one is whichever was visited last.
    const platform_id = row.items[0]?.platform_id;
    go('Common', 'AllVendors', {vendors: {...row, Header: title}, platform_id});
  };
}
