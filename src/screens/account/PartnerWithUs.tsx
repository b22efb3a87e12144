import {siteAddress} from '@/components/web/siteAddress';
import {WebViewLayoutWithNoHeader} from '@/components/web/WebViewLayouts';
import {useText} from '@/hooks/useText';

export default function PartnerWithUs() {
  const text = useText();
  return (
    <WebViewLayoutWithNoHeader
      title={text('partner_with_us_H', 'Become a Partner')}
      source={{uri: siteAddress('partner-with-us')}}
    />
  );
}
