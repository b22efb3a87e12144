import {usePageTitle} from './usePageTitle';

/** For a page that shows no heading of its own. A phone speaks what it shows first instead. */
export function PageTitle({title}: {title?: string}) {
  usePageTitle(title);
  return null;
}
