import {ScrollView, StyleSheet} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {NothingHere} from '@/components/EmptyScreen';
import {Page} from '@/components/Page';
import {PageFooter} from '@/components/PageFooter';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useGoBack} from '@/hooks/useGoBack';
import {useLoad} from '@/hooks/useLoad';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import {rootNavigationRef} from '@/navigation/rootReference';
import AnalyticService from '@/services/analytics/AnalyticService';
import {getDrawInfoAction} from '@/store/home/landingRequests';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {wp} from '@/utils/sizing';

import {DrawCard} from './DrawCard';
import {DrawHistory, RulesComponent, useOpenWinners} from './DrawSections';

/** The stack has left the screen by then. */
const CLOSING_MS = 250;
const PAST_DRAWS_SHOWN = 3;

/** The running draws with the customer's tickets, their rules and their past winners. */
export default function DrawCouponsModal() {
  const text = useText();
  const go = useGo();
  const goFromRoot = useGo(rootNavigationRef);
  const goBack = useGoBack();
  const openWinners = useOpenWinners();
  const dispatch = useAppDispatch();
  const gate = useSignInGate();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const held = useAppSelector(state => state.home.draw_info);
  const {reply, ...load} = useLoad(
    async signal => held ?? dispatch(getDrawInfoAction(undefined, {signal})).unwrap(),
    isLogin,
  );
  const record = held ?? reply;
  const {info, phase, rules, history, target} = record ?? {};
  const historyTitle = history?.title || text('draw_history', 'Draw History');
  const termsTitle = text('terms_and_conditions', 'Terms & Conditions');

  const viewAll = () =>
    openWinners({
      title: historyTitle,
      winners: (history?.list ?? []).map(({winner, type, prize, date}) => ({
        title: winner,
        subtitle: [type, prize, date].join(' · '),
      })),
    });

  function openTerms() {
    haptic('impactMedium');
    const termsAndCondition = info?.terms_and_conditions ??
      record?.terms_and_conditions ?? {title: termsTitle, content: info?.termsUrl ?? ''};
    go('DrawCouponModal', 'DrawCouponWebViewModal', {termsAndCondition});
  }

  function orderNow() {
    const {platform_id, filter_id, category_slug} = target ?? {};
    haptic('impactMedium');
    AnalyticService.recordEvent('clicked_button_raffle', null, {platform_id, filter_id});
    if (!target) {
      go('Bottom', 'Home');
      return;
    }
    if (platform_id) {
      dispatch(updatePlatformId(platform_id));
    }
    goBack();
    setTimeout(() => {
      if (rootNavigationRef.isReady()) {
        goFromRoot('Common', 'AllVendors', {filter_id, platform_id, category_slug});
      }
    }, CLOSING_MS);
  }

  return (
    <Page
      isWhite
      title={text('draw_page_title', 'Order and win')}
      load={record ? undefined : load}
      footer={
        record && (
          <PageFooter>
            <ButtonV2 onPress={orderNow}>{text('draw_order_now', 'Order now')}</ButtonV2>
          </PageFooter>
        )
      }>
      {record ? (
        <ScrollView contentContainerStyle={styles.content}>
          {info?.draws?.map((draw, index) => (
            <DrawCard key={index} draw={draw} phase={phase} />
          ))}
          <RulesComponent rules={rules} />
          {history && history.list.length > 0 && (
            <>
              <DrawHistory title={historyTitle} list={history.list.slice(0, PAST_DRAWS_SHOWN)} />
              <ButtonV2 variant="surface_secondary" onPress={viewAll} style={styles.inset}>
                {text('draw_view_all', 'View all draws')}
              </ButtonV2>
            </>
          )}
          <ButtonV2 variant="primary_text" onPress={openTerms} style={styles.inset}>
            {termsTitle}
          </ButtonV2>
        </ScrollView>
      ) : isLogin ? (
        <NothingHere
          icon="coupon-line"
          title={text('draw_none', 'There is no draw at the moment')}
          message={text('draw_none_text', 'The next one shows here as soon as it opens.')}
          action={{label: text('draw_order_now', 'Order now'), onPress: () => go('Bottom', 'Home')}}
        />
      ) : (
        <NothingHere
          icon="coupon-line"
          title={text('draw_sign_in', 'Sign in to see the draws')}
          action={{label: text('LOGIN', 'Login'), onPress: () => gate()}}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: {gap: wp(12), paddingTop: wp(8)},
  inset: {marginHorizontal: wp(16)},
});
