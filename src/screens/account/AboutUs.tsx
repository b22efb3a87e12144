import {siteAddress} from '@/components/web/siteAddress';
import {WebViewLayoutWithNoHeader} from '@/components/web/WebViewLayouts';
import {useText} from '@/hooks/useText';

export default function AboutUs() {
  const text = useText();
  return (
    <WebViewLayoutWithNoHeader
      title={text('About_Us_for_navigation_header', 'About us')}
      source={{uri: siteAddress('about-us')}}
    />
  );
}
