import type {Asked} from '@dev-backend/asked';
import type {TownVendor} from '@dev-backend/shops/town';
import {picture} from '@dev-backend/town/pictures';

import type {PayLaterWidget} from '@/records/productDetails';

import {say} from './details';

export const offersPayLater = ({id}: TownVendor) => [1007, 1009, 1017].includes(id);

export function payLaterOf(vendor: TownVendor, asked: Asked): PayLaterWidget | undefined {
  if (!offersPayLater(vendor)) {
    return undefined;
  }
  const icon = picture(asked.origin, 'icon', '💳');
  const days = [
    say(asked, 'Today', 'اليوم'),
    say(asked, 'In 1 month', 'بعد شهر'),
    say(asked, 'In 2 months', 'بعد شهرين'),
    say(asked, 'In 3 months', 'بعد 3 أشهر'),
  ];
  return {
    icon,
    title: say(asked, 'Pay in 4 instalments', 'ادفع على 4 دفعات'),
    subtitle: say(asked, 'No interest, no fees', 'بلا فوائد ولا رسوم'),
    sheet: {
      icon,
      title: say(asked, 'Order now, pay later', 'اطلب الآن وادفع لاحقاً'),
      schedule: days.map(label => ({label, value: '25%'})),
      terms_title: say(asked, 'How it works', 'كيف تعمل الخدمة'),
      terms: [
        say(asked, 'Choose Pay later at checkout.', 'اختر الدفع لاحقاً عند إتمام الطلب.'),
        say(
          asked,
          'A quarter is taken today, the rest month by month.',
          'يُخصم ربع المبلغ اليوم والباقي شهرياً.',
        ),
      ],
      button_text: say(asked, 'Got it', 'فهمت'),
      footer: {text: say(asked, 'For customers of 18 and over', 'للعملاء من عمر 18 سنة فأكثر')},
    },
  };
}
