import {Page} from '@/components/Page';
import {useText} from '@/hooks/useText';
import {HotelsContent} from '@/screens/hotels/shared/HotelsContent';

import {HotelTabs} from './HotelTabs';

/** The search of the hotel tabs. */
export default function HotelSearch() {
  const text = useText();
  return (
    <Page title={text('hotel_search_title', 'Hotels')} action={<HotelTabs />}>
      <HotelsContent />
    </Page>
  );
}
