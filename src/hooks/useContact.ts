import {CommonActions} from '@react-navigation/native';

import {SERVICE_HOSTS} from '@/constants/buildSettings';
import {haptic} from '@/device/haptics';
import {openOutside} from '@/device/links';
import {showSystemAlert} from '@/device/systemAlert';
import {inOrder} from '@/i18n/bidi';
import type {Id} from '@/navigation/paramTypes';
import {rootNavigationRef} from '@/navigation/rootReference';
import type {Customer} from '@/records/customer';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';
import type {SplashState} from '@/store/splash/splashSlice';
import {text} from '@/store/splash/texts';
import {digitsOf} from '@/utils/digits';

type SplashData = SplashState['splashData'];

/** What a chat with customer care is about. */
export type ContactType = 'hotel' | 'pearls' | 'go_movaro';

/** Numbers come from shops and drivers too: nothing but digits may reach the dialler. */
const dialled = (number: string) => (/^\D*\+/.test(number) ? '+' : '') + digitsOf(number);

const careText = ({customer_care = ''}: SplashData) =>
  text('care_number').replace('{{number}}', inOrder(customer_care));

async function callCare(splashData: SplashData) {
  const {customer_care = '', support_call_disabled_in_settings} = splashData;
  const isCalling =
    !support_call_disabled_in_settings && (await openOutside(`tel:${dialled(customer_care)}`));
  if (!isCalling) {
    showSystemAlert({message: careText(splashData)});
  }
}

type ContactPress = {
  splashData: SplashData;
  userData?: Customer | null;
  openContactModal?: () => void;
};

/** A tap on "Contact us": customers may choose between chat and call, guests call. */
export async function customerContactPress({splashData, userData, openContactModal}: ContactPress) {
  haptic('impactLight');
  const mayChat =
    Object.keys(userData ?? {}).length > 0 &&
    splashData.support_chat_enabled &&
    splashData.support_chat_enabled_in_settings;
  if (mayChat) {
    openContactModal?.();
  } else {
    await callCare(splashData);
  }
  AnalyticService.recordEvent('Call Customer Care');
}

/** Opens a chat in the customer's messenger, or the page that leads there. */
export async function openWhatsApp(phone: string, message = '') {
  const number = dialled(phone);
  const query = message && `text=${encodeURIComponent(message)}`;
  const app = `whatsapp://send?phone=${number}${query && `&${query}`}`;
  const page = `${SERVICE_HOSTS.whatsApp}${number.replace('+', '')}${query && `?${query}`}`;
  return (await openOutside(app)) || openOutside(page);
}

/** Ways to reach customer care, a shop or a driver. */
export function useContact() {
  const splashData = useAppSelector(state => state.splash.splashData);
  return {
    chat(about: {type?: ContactType | null; order_id?: Id}) {
      if (rootNavigationRef.isReady()) {
        rootNavigationRef.dispatch(
          CommonActions.navigate('Private', {screen: 'ChatScreen', params: about}),
        );
      }
    },
    callCare: () => callCare(splashData),
    /** Leaves a text message to the phone's own app. An iPhone finds the text only behind an "&". */
    write: (phone: string, message: string) =>
      openOutside(`sms:${dialled(phone)}?&body=${encodeURIComponent(message)}`),
    /** Calls a shop or a driver. A device that cannot call shows the number of customer care. */
    async call(phone: string, refusalTitle?: string) {
      if (!(await openOutside(`tel:${dialled(phone)}`))) {
        const message = `${text('no_phone_calls')} ${careText(splashData)}`;
        showSystemAlert({title: refusalTitle, message});
      }
    },
  };
}
