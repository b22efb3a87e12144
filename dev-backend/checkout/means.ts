import type {SignedIn} from '@dev-backend/guards';
import {say} from '@dev-backend/words';
import {recordsOf} from '@dev-backend/world';

import type {CardNotice, SavedCard, SavedCards} from '@/records/payment';

/** What each customer's wallet holds; absent is 0. */
export const balancesIn = recordsOf('balances', (): Record<number, number> => ({
  102: 250.5,
  121: 20,
  131: 500,
  151: 80,
}));

export const balanceOf = ({world, account}: SignedIn) => balancesIn(world)[account.id] ?? 0;

/** `outcome` is how a payment with the card ends: at once, refused, or on the bank's page. */
export type TownCard = Omit<SavedCard, 'customer_name'> & {outcome: 'paid' | 'refused' | 'page'};

const vaultCard = (
  id: number,
  card_number: string,
  expiry: number,
  outcome: TownCard['outcome'],
) => ({
  id,
  card_number,
  card_type: card_number.startsWith('5') ? '002' : '001',
  token_version: 2,
  expiry,
  dibsy_token: `card-${id}`,
  outcome,
});

export const cardsIn = recordsOf('cards', (): Record<number, TownCard[]> => ({
  102: [
    vaultCard(1, '411111xxxxxx1111', 532, 'paid'),
    vaultCard(2, '520000xxxxxx0007', 1131, 'refused'),
    vaultCard(3, '410000xxxxxx0019', 833, 'page'),
    {
      id: 4,
      card_number: '400000xxxxxx4242',
      card_type: '001',
      token_version: 1,
      card_expiry_date: '02-2031',
      outcome: 'paid',
    },
  ],
  122: [vaultCard(1, '411111xxxxxx1111', 532, 'paid')],
  123: [vaultCard(1, '520000xxxxxx0007', 1131, 'refused')],
}));

export function savedCardsOf({world, account}: SignedIn): SavedCards {
  const customer_name = `${account.first_name} ${account.last_name}`;
  const cards = (cardsIn(world)[account.id] ?? []).map(card => ({
    ...card,
    customer_name,
    outcome: undefined,
  }));
  return {
    data: cards.filter(card => !card.dibsy_token),
    data2: cards.filter(card => card.dibsy_token),
  };
}

export const cardNoticeOf = (asked: SignedIn): CardNotice => ({
  ZiredUrudirCardStatus: false,
  ZiredUrudirCard: {
    ZiredUrudirCardTitle: say(['Enter this card again', 'أدخل هذه البطاقة من جديد'], asked),
    ZiredUrudirCardMessage: say(
      [
        'We have moved to a safer way of keeping cards. Enter this one once more to go on using it.',
        'انتقلنا إلى طريقة أكثر أماناً لحفظ البطاقات. أدخل هذه البطاقة مرة أخرى لمتابعة استخدامها.',
      ],
      asked,
    ),
    ZiredUrudirCardButton: say(['Enter card', 'أدخل البطاقة'], asked),
  },
  dibsy_security_title: say(['Your card is safe', 'بطاقتك في أمان'], asked),
  dibsy_security_sub_title: say(['We never keep its number', 'لا نحتفظ برقمها أبداً'], asked),
  dibsy_security_description: say(
    [
      'Your card goes encrypted to our payment partner. Movaro only receives a token for it.',
      'تُرسل بطاقتك مشفّرة إلى شريك الدفع لدينا، ولا يصل إلى موفارو سوى رمز بديل عنها.',
    ],
    asked,
  ),
});
