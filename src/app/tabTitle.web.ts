import {onPageTitle, titleOfPage} from '@/components/headers/usePageTitle';
import {rootNavigationRef} from '@/navigation/rootReference';

/** Names the browser's tab after the page in front; after the app where a page has no title. */
export function followPageTitles() {
  const ofApp = document.title;
  const show = () => {
    const page = rootNavigationRef.isReady() ? rootNavigationRef.getCurrentRoute() : undefined;
    document.title = (page && titleOfPage(page.key)) ?? ofApp;
  };
  const stops = [rootNavigationRef.addListener('state', show), onPageTitle(show)];
  return () => stops.forEach(stop => stop());
}
