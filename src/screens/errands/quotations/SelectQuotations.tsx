import {type RouteProp, StackActions, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';

import {Card} from '@/components/Card';
import {OptionRow} from '@/components/OptionRow';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {ORDER_STATUS, ServiceType} from '@/constants/enumerations';
import {openOutside} from '@/device/links';
import {useContact} from '@/hooks/useContact';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useText} from '@/hooks/useText';
import type {PrivateParams} from '@/navigation/params';
import type {Id} from '@/navigation/paramTypes';
import type {ErrandDetail} from '@/records/errand';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';

import {CancelRequest} from './CancelRequest';
import {RequestedItems, RequestStatus} from './RequestCards';
import {ShoppingCart} from './ShoppingCart';
import {useQuotations} from './useQuotations';

const {ACCEPTED, PICKED_UP, CANCELLED, BAD_ORDER} = ORDER_STATUS;

/** A request for shopping between the list and the checkout: the shops' offers, as they come. */
export default function SelectQuotations() {
  const text = useText();
  const {params} = useRoute<RouteProp<PrivateParams, 'SelectQuotations'>>();
  const {detail, ...load} = useQuotations(params.order_id);
  const status = detail?.order.order_status ?? ACCEPTED;
  const isOver = status === CANCELLED || status === BAD_ORDER;
  const isPaid = status >= PICKED_UP && !isOver;
  useTrackingInstead(isPaid, params.order_id);
  return (
    <Page
      title={text('quotation_title', 'Your request')}
      load={isPaid ? {...load, status: 'loading'} : load}>
      {() =>
        detail && (
          <PageScroll>
            <RequestStatus {...detail} />
            {!isOver && <Quotations {...detail} />}
            <RequestedItems items={detail.order.items} />
            <Help service_type={detail.order.service_type} />
            {!isOver && <CancelRequest {...detail} onAnswered={load.retry} />}
          </PageScroll>
        )
      }
    </Page>
  );
}

/** Notices and links name a request, and do not know whether it has been paid meanwhile. */
function useTrackingInstead(isPaid: boolean, order_id: Id) {
  const navigation = useNavigation();
  const isSeen = useIsSeen();
  useEffect(() => {
    if (isPaid && isSeen) {
      const params = {order_id, service_type: ServiceType.BUY_AND_DELIVER};
      navigation.dispatch(StackActions.replace('ServiceTrack', params));
    }
  }, [isPaid, isSeen, navigation, order_id]);
}

function Quotations({order, quotations}: ErrandDetail) {
  const [selected] = quotations;
  return (
    selected &&
    quotations.map(quotation => (
      <ShoppingCart
        key={quotation.id}
        orderId={order.id}
        quotation={quotation}
        selected={selected}
        service_type={order.service_type}
      />
    ))
  );
}

function Help({service_type}: {service_type: number}) {
  const text = useText();
  const contact = useContact();
  const {customer_care = '', support_chat_whatsapp_number: link} = useAppSelector(
    state => state.splash.splashData,
  );
  function openWhatsApp(chat: string) {
    AnalyticService.recordEvent('Whatsapp button clicked', null, {
      'Screen Name': 'Quoatation track',
      'Service type': service_type,
    });
    void openOutside(chat);
  }
  return (
    <Card title={text('quotation_help', 'Questions about your request?')}>
      <OptionRow
        icon="phone"
        title={text('call_to_cc', 'Call customer care')}
        onPress={() => void contact.call(customer_care)}
      />
      {link && (
        <OptionRow
          icon="chat"
          title={text('quotation_whatsapp', 'Write on WhatsApp')}
          onPress={() => openWhatsApp(link)}
        />
      )}
    </Card>
  );
}
