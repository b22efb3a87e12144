import {closeSheets} from '@/components/sheet/openSheets';
import {useGo} from '@/hooks/useGo';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import type {ChosenQuotation} from '@/records/errand';
import AnalyticService from '@/services/analytics/AnalyticService';
import {errandFields} from '@/store/errands/errandFields';
import {verifyOrderApi} from '@/store/errands/errandRequests';
import {useAppDispatch, useReadState} from '@/store/hooks';

/** Has a quotation priced as it was chosen, and opens its checkout. */
export function useCheckQuotation(order_id: number, service_type: number) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const go = useGo();
  const notice = useNotice();
  const {send, isBusy} = useSend();

  function continueCheckout(selected_quotation: ChosenQuotation) {
    const state = readState();
    const body = {...errandFields(state), order_id, selected_quotation};
    AnalyticService.recordEvent('Checkout clicked', null, {
      'Screen Name': 'Quotation Track',
      'Service type': service_type,
      ...state.services.utmParams,
    });
    return send({
      request: () => dispatch(verifyOrderApi(body)).unwrap(),
      onDone(passRespanceData) {
        // An item's picture may have been opened meanwhile.
        closeSheets();
        go('Private', 'PlaceOrderServices', {passRespanceData, order_id, selected_quotation});
      },
      onFailed: message => notice(message, {isDismissible: true}),
    });
  }
  return {continueCheckout, isBusy};
}
