import {Hono} from 'hono';

import {readNumber, type TownEnv} from '@dev-backend/asked';
import {serveCustomer} from '@dev-backend/serve';
import {customerRecord} from '@dev-backend/town/accounts';
import {inMarketCurrency} from '@dev-backend/town/money';
import {tilePicture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';

import type {PearlTransactionType} from '@/records/pearlsClub';
import {loyaltyTransactionsGet} from '@/records/routes/pearlsClub';

import {expiringOf, expiryWords, movementsOf} from './account';

type Placeholder = {motif: string; title: Words; description: Words; button: Words};

const PLACEHOLDERS: Record<PearlTransactionType, Placeholder> = {
  earn: {
    motif: '🦪',
    title: ['No pearls yet', 'لا لآلئ بعد'],
    description: ['Every order that arrives brings you pearls.', 'كل طلب يصلك يمنحك لآلئ.'],
    button: ['Place an order', 'اطلب الآن'],
  },
  redeem: {
    motif: '🎁',
    title: ['Nothing redeemed yet', 'لم تستبدل شيئاً بعد'],
    description: ['Turn your pearls into gifts and vouchers.', 'حوّل لآلئك إلى هدايا وقسائم.'],
    button: ['Explore rewards', 'استكشف المكافآت'],
  },
  expired: {
    motif: '⏳',
    title: ['Nothing has expired', 'لم تنتهِ صلاحية أي لؤلؤة'],
    description: [
      'Pearls last for 90 days after you earn them.',
      'تبقى اللآلئ صالحة لمدة 90 يوماً بعد كسبها.',
    ],
    button: ['How pearls work', 'كيف تعمل اللآلئ'],
  },
};

export const pearlHistoryRoutes = new Hono<TownEnv>();

serveCustomer(pearlHistoryRoutes, loyaltyTransactionsGet, asked => {
  const {account, fields} = asked;
  const type: PearlTransactionType =
    fields.type === 'redeem' || fields.type === 'expired' ? fields.type : 'earn';
  const movements = movementsOf(asked).filter(movement => movement.type === type);
  const icon = customerRecord(account, asked).loyalty_data?.icon;
  const expiring = expiringOf(asked);
  const {motif, title, description, button} = PLACEHOLDERS[type];
  return {
    data: {
      totalBalance: account.pearls?.available ?? 0,
      transactions: movements
        .slice(readNumber(fields.start) ?? 0, readNumber(fields.end) ?? 20)
        .map(movement => ({
          date: new Date(movement.at).toISOString(),
          type,
          title: inMarketCurrency(asked, say(movement.title, asked)),
          subtitle: say(movement.subtitle, asked),
          value: movement.value,
          icon,
          status: movement.pending ? 'pending' : null,
        })),
      expiring: expiring && {
        value: expiring.value,
        days_until_expiry: expiring.days,
        subtitle: say(expiryWords(expiring.days), asked),
      },
      placeholder: {
        type,
        image: tilePicture(asked, motif),
        title: say(title, asked),
        description: say(description, asked),
        button_text: say(button, asked),
      },
    },
  };
});
