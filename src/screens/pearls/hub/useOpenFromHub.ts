import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import type {PearlParams} from '@/navigation/verticalParams';
import AnalyticService from '@/services/analytics/AnalyticService';

type Page = Exclude<keyof PearlParams, 'PEARL_REDEEMED_PARTNER_VOUCHER'>;

/** Gives the function that opens another page of the club, and records the tap that led there. */
export function useOpenFromHub() {
  const go = useGo();
  return (page: Page, event: string, properties: Record<string, string>) => {
    haptic('impactLight');
    AnalyticService.recordEvent(event, null, properties);
    go('PEARL_NAVIGATOR', page);
  };
}
