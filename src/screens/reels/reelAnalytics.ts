import type {Reel} from '@/records/reels';
import AnalyticService from '@/services/analytics/AnalyticService';

const REELS_SECTION_ID = 22;

export const buildReelSectionContext = (section_title = '') => ({
  section_id: REELS_SECTION_ID,
  section_title,
});
type SectionContext = ReturnType<typeof buildReelSectionContext>;

const buildReelEventParams = (context: SectionContext, {reel_id, title}: Reel) => ({
  ...context,
  reel_id,
  reel_title: title,
});

const tracker = (event: string) => (context: SectionContext, reel: Reel) =>
  AnalyticService.recordEvent(event, null, buildReelEventParams(context, reel));

export const trackReelClick = tracker('reel_click');
export const trackReelScrolled = tracker('reel_scrolled');
export const trackReelShare = tracker('reel_share');
