import type {Asked} from '@dev-backend/asked';
import type {TownVendor} from '@dev-backend/shops/town';
import {picture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import type {PayLaterWidget} from '@/records/productDetails';

export const offersPayLater = ({id}: TownVendor) => [1007, 1009, 1017].includes(id);

export function payLaterOf(vendor: TownVendor, asked: Asked): PayLaterWidget | undefined {
  if (!offersPayLater(vendor)) {
    return undefined;
  }
  const icon = picture(asked.origin, 'icon', '💳');
  const days = [
    say(['Today', 'اليوم'], asked),
    say(['In 1 month', 'بعد شهر'], asked),
    say(['In 2 months', 'بعد شهرين'], asked),
    say(['In 3 months', 'بعد 3 أشهر'], asked),
  ];
  return {
    icon,
    title: say(['Pay in 4 instalments', 'ادفع على 4 دفعات'], asked),
    subtitle: say(['No interest, no fees', 'بلا فوائد ولا رسوم'], asked),
    sheet: {
      icon,
      title: say(['Order now, pay later', 'اطلب الآن وادفع لاحقاً'], asked),
      schedule: days.map(label => ({label, value: '25%'})),
      terms_title: say(['How it works', 'كيف تعمل الخدمة'], asked),
      terms: [
        say(['Choose Pay later at checkout.', 'اختر الدفع لاحقاً عند إتمام الطلب.'], asked),
        say(
          [
            'A quarter is taken today, the rest month by month.',
            'يُخصم ربع المبلغ اليوم والباقي شهرياً.',
          ],
          asked,
        ),
      ],
      button_text: say(['Got it', 'فهمت'], asked),
      footer: {text: say(['For customers of 18 and over', 'للعملاء من عمر 18 سنة فأكثر'], asked)},
    },
  };
}
