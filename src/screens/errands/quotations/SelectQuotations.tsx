import {type RouteProp, useRoute} from '@react-navigation/native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {OptionRow} from '@/components/OptionRow';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {ORDER_STATUS} from '@/constants/enumerations';
import {openOutside} from '@/device/links';
import {useContact} from '@/hooks/useContact';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {PrivateParams} from '@/navigation/params';
import type {ErrandDetail} from '@/records/errand';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';

import {CancelRequest} from './CancelRequest';
import {RequestedItems, RequestStatus} from './RequestCards';
import {ShoppingCart} from './ShoppingCart';
import {useQuotations} from './useQuotations';

/** A request for shopping between the list and the checkout: the shops' offers, as they come. */
export default function SelectQuotations() {
  const text = useText();
  const {params} = useRoute<RouteProp<PrivateParams, 'SelectQuotations'>>();
  const {detail, ...load} = useQuotations(params.order_id);
  return (
    <Page title={text('quotation_title', 'Your request')} load={load}>
      {() =>
        detail && (
          <PageScroll>
            <RequestStatus {...detail} />
            <Quotations {...detail} />
            <RequestedItems items={detail.order.items} />
            <Help service_type={detail.order.service_type} />
            {detail.order.order_status < ORDER_STATUS.PICKED_UP && <CancelRequest {...detail} />}
          </PageScroll>
        )
      }
    </Page>
  );
}

function Quotations({order, quotations}: ErrandDetail) {
  const text = useText();
  const go = useGo();
  const {id, order_status, service_type} = order;
  const [selected] = quotations;
  if (order_status === ORDER_STATUS.CANCELLED || order_status === ORDER_STATUS.ACCEPTED) {
    return null;
  }
  if (order_status >= ORDER_STATUS.PICKED_UP) {
    return (
      <ButtonV2
        size="medium"
        onPress={() => go('Private', 'ServiceTrack', {order_id: id, service_type})}>
        {text('Track_Button_title_in_thank_you_page', 'Track order')}
      </ButtonV2>
    );
  }
  return (
    selected &&
    quotations.map(quotation => (
      <ShoppingCart
        key={quotation.id}
        orderId={id}
        quotation={quotation}
        selected={selected}
        service_type={service_type}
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
