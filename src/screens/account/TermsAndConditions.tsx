import {type RouteProp, useRoute} from '@react-navigation/native';

import {siteAddress} from '@/components/web/siteAddress';
import {WebViewLayoutWithNoHeader} from '@/components/web/WebViewLayouts';
import {useText} from '@/hooks/useText';
import type {SettingsParams} from '@/navigation/params';
import {useAppSelector} from '@/store/hooks';

/** The operator's terms, those of an errand, or whatever text the opener brings. */
export default function TermsAndConditions() {
  const text = useText();
  const {params = {}} = useRoute<RouteProp<SettingsParams, 'TermsAndConditions'>>();
  const errandTerms = useAppSelector(({splash}) =>
    params.is_from_pick_and_drop
      ? splash.PnD_termsAndConditions || splash.splashData.service_tnc_html_pd
      : splash.BnD_termsAndConditions || splash.splashData.service_tnc_html_bd,
  );
  const html = params.source || (params.from_service && errandTerms);
  return (
    <WebViewLayoutWithNoHeader
      title={params.title ?? text('terms_and_conditions_in_settings', 'Terms and conditions')}
      source={html ? {html} : {uri: siteAddress('terms-conditions?menuStatus=true')}}
    />
  );
}
