import {PageNotice} from '@/components/PageNotice';
import {useText} from '@/hooks/useText';

/** What a customer sees of a page that has not been built yet. */
export default function MissingScreen() {
  const text = useText();
  return (
    <PageNotice
      icon="ri-time-line"
      title={text('page_missing_title')}
      message={text('page_missing_text')}
    />
  );
}
