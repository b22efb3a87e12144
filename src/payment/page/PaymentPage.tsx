import {useEffect, useRef, useState} from 'react';
import {ActivityIndicator, Platform, StyleSheet, View} from 'react-native';

import {TitleHeader} from '@/components/headers/TitleHeader';
import {SafeAreaLayout} from '@/components/SafeAreaLayout';
import {CARD_FORM_PATH} from '@/constants/buildSettings';
import {colors} from '@/constants/palette';
import {useBackRequest} from '@/device/backRequest';
import {useDialogFocus} from '@/device/dialogFocus';
import {showSystemAlert} from '@/device/systemAlert';
import {WebPage} from '@/device/webPage';
import type {WebPageProps} from '@/device/webPage/types';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import type {HostRules, PaymentOffer} from '@/payment/types';
import {selectUserData} from '@/store/auth/authSlice';
import {useAppSelector, useReadState} from '@/store/hooks';
import type {RootState} from '@/store/store';

import {signedCardForm} from './cardForm';
import {isOwnLink, isResultPage, paymentHostOf, readOtherLink, readResultLink} from './resultLink';
import type {OpenPage, PageResult} from './types';

const DIALOG = {role: 'dialog', 'aria-modal': true} as const;

type Props = {
  open: OpenPage;
  rules: HostRules;
  payer: PaymentOffer['payer'];
  /** Only its first call counts. */
  onResult: (result: PageResult) => void;
};

function sourceOf(
  {open, payer}: Pick<Props, 'open' | 'payer'>,
  host: string,
): WebPageProps['source'] | undefined {
  const {page, payment} = open;
  if ('cardFormOf' in page) {
    // The form holds the customer's key: without the payment host it goes nowhere.
    return payer && host
      ? {
          uri: `${host}/${CARD_FORM_PATH}`,
          body: signedCardForm(page.cardFormOf, payer, payment),
        }
      : undefined;
  }
  return 'html' in page ? {html: page.html, baseUrl: host} : page;
}

/** For a reply that does not say who pays. */
function selectPayer(state: RootState): PaymentOffer['payer'] {
  const {id, user_api_key} = selectUserData(state);
  return id && user_api_key ? {user_id: id, user_api_key} : undefined;
}

/** The bank's page, until it ends on a result link or the customer closes it. */
export function PaymentPage(props: Props) {
  const {open, rules, onResult} = props;
  const text = useText();
  const notice = useNotice();
  const title = text('payment_page_title', 'Secure payment');
  const dialog = useDialogFocus();
  const host = paymentHostOf(useAppSelector(state => state.splash.splashData.payment_url_part));
  const readState = useReadState();
  // A new source would load the page, and send its form, again.
  const [source] = useState(() => {
    const payer = props.payer ?? selectPayer(readState());
    return sourceOf({open, payer}, host);
  });
  const [isLoading, setLoading] = useState(true);
  const seen = useRef({isResultPage: false, isPaid: false});
  /**
   * What a page of the operator's has said before it was named: Android passes on at once what a page posts, but
   * names the page only with its next picture. It counts if that turns out to be a result page, or if a
   * link that says "paid" too comes first.
   */
  const isPaidEarly = useRef<boolean>(undefined);

  useEffect(() => {
    if (!source) {
      onResult({status: 'failed', message: ''});
    }
  }, [source, onResult]);

  function openExternalLink(address: string) {
    const result = readResultLink(address, rules.resultId, open.linkId);
    // The operator's own link may name another number, such as one for several orders at once.
    const other = rules.endsOnAnyLink
      ? readOtherLink(address)
      : readResultLink(address, rules.resultId);
    if (result) {
      const isEarly = result.status === 'paid' && isPaidEarly.current === true;
      onResult({...result, isOperators: seen.current.isResultPage || isEarly});
    } else if (other) {
      // It may just lead home, or be an older payment's: the operator has said "paid" only if the page has.
      const isPaid = isPaidEarly.current ?? seen.current.isPaid;
      onResult({...other, isOperators: isPaid && other.status === 'paid'});
    }
    return !isOwnLink(address);
  }

  function hear(message: string, address: string) {
    const isPaid = message === '1';
    if (isResultPage(address, host)) {
      seen.current = {isResultPage: true, isPaid};
    } else if (Platform.OS === 'android' && host) {
      isPaidEarly.current = isPaid;
    }
  }

  function arrive(address: string) {
    const isThere = isResultPage(address, host);
    const isPaid = (isThere ? isPaidEarly.current : undefined) ?? seen.current.isPaid;
    seen.current = {isResultPage: isThere, isPaid};
    isPaidEarly.current = undefined;
  }

  const closeAs = (otherwise: 'closedUnpaid' | 'abandoned') =>
    onResult({status: seen.current.isPaid ? 'closedPaid' : otherwise});

  /** To load the page anew could charge a card again. */
  function tellLoss() {
    const words = text(
      'payment_page_lost',
      'Your phone has closed the bank’s page to save memory. We will check whether your payment went through. If it did not, please pay again.',
    );
    notice(words, {onOk: () => closeAs('closedUnpaid')});
  }

  function OnlinePaymentCloseAction() {
    if (seen.current.isPaid || seen.current.isResultPage) {
      closeAs('closedUnpaid');
      return;
    }
    showSystemAlert({
      title: text('online_payment_cancel_title'),
      message: text('online_payment_cancel_conform_description'),
      buttons: [
        {text: text('CANCEL', 'Cancel'), style: 'cancel'},
        {text: text('OK', 'OK'), onPress: () => closeAs('abandoned')},
      ],
      cancellable: true,
    });
  }
  useBackRequest(true, OnlinePaymentCloseAction);

  return (
    <View ref={dialog} {...DIALOG} aria-label={title} style={styles.page}>
      <SafeAreaLayout containerSyles={styles.screen}>
        <TitleHeader
          isClose
          isDivider
          titleName={title}
          onPress={OnlinePaymentCloseAction}
          containerStyle={styles.header}
        />
        <View style={styles.page}>
          {source && (
            <WebPage
              source={source}
              listensTo={host}
              onRequest={openExternalLink}
              onMessage={hear}
              onNavigate={address => {
                // Android does not ask before it posts a form, nor wait long for the answer.
                if (openExternalLink(address)) {
                  arrive(address);
                }
              }}
              onLoad={() => setLoading(false)}
              onLost={tellLoss}
            />
          )}
          {isLoading && <ActivityIndicator color={colors.primary} style={styles.waiting} />}
        </View>
      </SafeAreaLayout>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.white},
  header: {paddingHorizontal: 16},
  page: {flex: 1},
  waiting: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
});
