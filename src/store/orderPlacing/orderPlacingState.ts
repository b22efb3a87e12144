import type {DeliveryDay, DeliveryTime} from '@/records/routes/deliveryTimes';
import type {Confirmation} from '@/records/routes/placeOrder';
import type {CharityOffer, OrderVerifyResponse, Tipping} from '@/records/verify';

export type ChosenTime = {
  ScheduleChoosenDate: string;
  /** As it is shown. */
  ScheduleChoosenTime: string;
  /** As it is sent. */
  reorder_date_time_to_send: string;
};

export type ScheduleChoice = ChosenTime & {
  /** The times of the chosen day, for the picker. */
  ScheduleTimeList: {value: string}[];
  ScheduleTimeListAll: DeliveryTime[];
};

export const NO_SCHEDULE_CHOICE: ScheduleChoice = {
  ScheduleChoosenDate: '',
  ScheduleChoosenTime: '',
  reorder_date_time_to_send: '',
  ScheduleTimeList: [],
  ScheduleTimeListAll: [],
};

export type GiftCard = {From: string; To: string; CardMessage: string};

export type OrderPlacingState = ScheduleChoice & {
  /** The screen whose order this is. */
  openedBy: string | null;
  /** The subjects of its lines as they were then. What is chosen is kept by them. */
  openedLines: string[];
  /** The last accepted verify reply. Its switches and totals are read from it, not from copies. */
  initaldata: OrderVerifyResponse | null;
  /** The customer's code, which the price has in it, or is asked for with. A coupon alone may be the back end's own. */
  appliedCode: string;
  charity: CharityOffer | null;
  skipToday: NonNullable<OrderVerifyResponse['skipToday']> | null;
  tipping: Tipping | null;
  /** Of the whole checkout, however many orders share it. */
  tip_amount: number;
  /** The customer wants to give this tip every time. */
  save_tip_amount: boolean;

  isScheduleOrder: boolean;
  ScheduleDateAndTimeList: DeliveryDay[];
  ScheduleDateList: {value: string}[];

  PaymentConfirmation: {
    shouldVerifyPayment: boolean;
    isConfirmed: boolean;
    confirmation?: Confirmation;
  };

  CardMessage: GiftCard;
  Others_Mobile_Number: string;
  /** Of the gift, what does not stand on its card. */
  giftTerms: {email?: string; hidesSender?: boolean};

  /** The order is being verified. What a payment shows and holds is the engine's own state. */
  isLoading: boolean;

  /** The delivery address has passed the cart's check. */
  addressValidation: boolean;
  /** Where the checkout's map is centred. */
  currentLocation: {latitude: number; longitude: number} | null;
};

export const initialState: OrderPlacingState = {
  openedBy: null,
  openedLines: [],
  initaldata: null,
  appliedCode: '',
  charity: null,
  skipToday: null,
  tipping: null,
  tip_amount: 0,
  save_tip_amount: false,
  isScheduleOrder: false,
  ScheduleDateAndTimeList: [],
  ScheduleDateList: [],
  ...NO_SCHEDULE_CHOICE,
  PaymentConfirmation: {shouldVerifyPayment: false, isConfirmed: false},
  CardMessage: {From: '', To: '', CardMessage: ''},
  Others_Mobile_Number: '',
  giftTerms: {},
  isLoading: false,
  addressValidation: true,
  currentLocation: null,
};

/** The customer's choice as a new list of days offers it; none when its time is gone. */
export function choiceIn(days: DeliveryDay[], kept: ChosenTime): ScheduleChoice {
  const isKept = ({timeToSend}: DeliveryTime) => timeToSend === kept.reorder_date_time_to_send;
  const day = days.find(({date, times}) => date === kept.ScheduleChoosenDate || times.some(isKept));
  const time = day?.times.find(isKept);
  if (!day || !time || !kept.reorder_date_time_to_send) {
    return NO_SCHEDULE_CHOICE;
  }
  return {
    ScheduleChoosenDate: day.date,
    ScheduleChoosenTime: time.timeToView || kept.ScheduleChoosenTime,
    reorder_date_time_to_send: time.timeToSend,
    ScheduleTimeList: day.times.map(({timeToView}) => ({value: timeToView})),
    ScheduleTimeListAll: day.times,
  };
}
