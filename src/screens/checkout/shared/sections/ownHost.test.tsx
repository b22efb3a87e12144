import {act, screen, waitFor} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';

import {add, ware} from '@test/carts';
import {renderSections, type} from '@test/checkoutSections';
import {press} from '@test/press';

import {setCartComments} from '@/store/cart/cartSlice';
import {selectOrderPlacing, updateCardMessage} from '@/store/orderPlacing/orderPlacingSlice';

import {Bill} from './bill/Bill';
import {GiftSection} from './gift/GiftSection';
import {type GiftCard, useGift} from './gift/useGift';
import {OrderNotes} from './options/OrderNotes';
import {PromoSection} from './promo/PromoSection';
import {usePromoCode} from './promo/usePromoCode';
import {DeliveryTimeSection} from './time/DeliveryTimeSection';
import {type Slot, useDeliveryTime} from './time/useDeliveryTime';
import {TipSection} from './tips/TipSection';
import {useTip} from './tips/useTip';

const DAYS = [{date: '2031-03-04', times: [{timeToView: '9 – 10 AM', timeToSend: 'nine'}]}];
const TIPPING = {
  amounts: [{label: 'QAR 3', value: 3, is_selected: false, is_custom: false}],
  save_tip_amount: false,
  show_savedefault_switch: false,
};
const ROWS = [
  {id: 'tip', label: 'Tip', value: 0, is_visible: false},
  {id: 'total', label: 'Total', value: 20, is_visible: true},
];

/** A courier's checkout, which keeps all of its choices itself. */
function Parcel() {
  const [hasCoupon, setHasCoupon] = useState(false);
  const [comment, setComment] = useState('');
  const [card, setCard] = useState<GiftCard>({From: '', To: '', CardMessage: '', mobile: ''});
  const [isScheduled, schedule] = useState(false);
  const [chosen, choose] = useState<Slot | null>(null);
  const promo = usePromoCode({
    hasCoupon,
    async verify(code) {
      setHasCoupon(code !== '');
      return {};
    },
  });
  const gift = useGift({isOffered: true, card, onChange: setCard});
  const times = {offer: 'free' as const, days: DAYS, isScheduled, chosen};
  const time = useDeliveryTime({...times, onSchedule: schedule, onChoose: choose});
  const tip = useTip(TIPPING);
  const sent = [promo.appliedPromoCode, comment, gift.itsGift && card.To, chosen?.slot];
  return (
    <>
      <GiftSection gift={gift} />
      <DeliveryTimeSection schedule={time} />
      <OrderNotes comment={comment} onChange={setComment} />
      <PromoSection promo={promo} suggestions={[{code: 'PARCEL5'}]} />
      <TipSection tip={tip} />
      <Bill rows={ROWS} due={20 + tip.tip_amount} charges={{tip: tip.tip_amount, donation: 0}} />
      <Text testID="sent">{sent.join(', ')}</Text>
    </>
  );
}

it('serves a checkout of another kind, and leaves the dinner as it was', async () => {
  const {store} = await renderSections(<Parcel />, 1001);
  act(() => {
    add(store, ware(1001001));
    store.dispatch(setCartComments('No onions'));
    store.dispatch(updateCardMessage({From: 'Noor', To: 'Sami', CardMessage: ''}));
  });
  const dinner = () => [store.getState().cart, selectOrderPlacing(store.getState())];
  const before = dinner();

  await press('Someone else', 'radio');
  await type('Your name', 'Omar');
  await type('Recipient’s name', 'Lina');
  await type('Recipient’s mobile number', '55123456');
  await press('Save');
  await press(/^Schedule/, 'radio');
  await press('9 – 10 AM', 'radio');
  await press(/^Add a note/);
  await type('Add your comment', 'Third floor');
  await press('Submit');
  await press(/^Add Voucher/);
  await press('Apply PARCEL5');
  await press('QAR 3', 'checkbox');

  await waitFor(() =>
    expect(screen.getByTestId('sent')).toHaveTextContent('PARCEL5, Third floor, Lina, nine'),
  );
  expect(screen.getByText('QAR 23.00')).toBeTruthy();
  expect(dinner()).toEqual(before);
});
