import {WebViewLayoutWithNoHeader} from '@/components/web/WebViewLayouts';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {selectPearlsTermsAndConditions} from '@/store/pearls/pearlsSelectors';

export default function HowItWorks() {
  const text = useText();
  const uri = useAppSelector(selectPearlsTermsAndConditions) ?? '';
  return <WebViewLayoutWithNoHeader title={text('how_it_works', 'How it works')} source={{uri}} />;
}
