import {onPageTitle, titleOfPage} from '@/components/headers/usePageTitle';
import {readOut} from '@/device/screenReader';
import {rootNavigationRef} from '@/navigation/rootReference';

/** By then the page stands still, its own title has come, and a field has the focus if the page wants that. */
const SETTLED_MS = 500;

/**
 * Names the browser's tab after the page in front; after the app where a page has no title. Screen readers
 * say the title too, or nobody would hear that a page has opened.
 */
export function followPageTitles() {
  const ofApp = document.title;
  let shown = '';
  let timer: ReturnType<typeof setTimeout>;
  const show = () => {
    const page = rootNavigationRef.isReady() ? rootNavigationRef.getCurrentRoute() : undefined;
    const title = page && titleOfPage(page.key);
    document.title = title ?? ofApp;
    const next = `${page?.key} ${title}`;
    if (next === shown) {
      return;
    }
    shown = next;
    clearTimeout(timer);
    timer = setTimeout(() => {
      // What has the focus is read anyway, and a tab or a field may have the same name.
      if (title && document.activeElement?.ariaLabel !== title) {
        readOut(title);
      }
    }, SETTLED_MS);
  };
  const stops = [rootNavigationRef.addListener('state', show), onPageTitle(show)];
  return () => stops.forEach(stop => stop());
}
