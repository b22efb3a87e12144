import {Platform, StyleSheet} from 'react-native';

import {WebViewLayout} from '@/components/web/WebViewLayouts';
import type {DrawCouponParams} from '@/navigation/params';
import {wp} from '@/utils/sizing';

type Props = {route: {params?: DrawCouponParams['DrawCouponWebViewModal']}};

/** The terms of the draws. Their content is markup, or the address of a page. */
export default function DrawCouponWebViewModal({route}: Props) {
  const terms = route.params?.termsAndCondition;
  if (!terms) {
    return null;
  }
  const url = /^https?:\/\/\S+$/.test(terms.content) ? terms.content : undefined;
  return <WebViewLayout title={terms.title} url={url} html={terms.content} style={styles.page} />;
}

const styles = StyleSheet.create({page: {paddingTop: Platform.OS === 'android' ? wp(52) : 0}});
