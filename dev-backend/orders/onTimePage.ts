import type {Asked} from '@dev-backend/asked';
import {money} from '@dev-backend/town/money';
import {scenePicture, tilePicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import type {SentBy} from '@/records/route';
import type {onTimeConfig} from '@/records/routes/onTime';

/** Minutes late, and the voucher's amount. */
export const ON_TIME_VOUCHERS = [
  [15, 10],
  [30, 20],
  [45, 35],
] as const;

export function onTimeReply(asked: Asked): SentBy<typeof onTimeConfig> {
  const service = (motif: string, title: string, subtitle: string) => ({
    icon: tilePicture(asked, motif),
    title,
    subtitle,
  });
  const ownDrivers = say(['Delivered by our riders', 'يوصلها مندوبونا'], asked);
  return {
    data: {
      headerImage: scenePicture(asked, 'cover', '🛵 ⏰ 🎟️', 4),
      info: {
        title: say(['On time, or it is on us', 'في الموعد، وإلا فالتعويض علينا'], asked),
        paragraph: say(
          [
            'If your order arrives later than we told you at checkout, you get a voucher for the next one. There is nothing to claim.',
            'إذا وصل طلبك بعد الموعد الذي أخبرناك به عند الدفع، تحصل على قسيمة لطلبك القادم دون أي مطالبة.',
          ],
          asked,
        ),
      },
      how_it_works: {
        title: say(['How it works', 'كيف يعمل الضمان'], asked),
        paragraph: say(
          ['The longer you wait, the larger your voucher.', 'كلما طال انتظارك زادت قيمة قسيمتك.'],
          asked,
        ),
        list: ON_TIME_VOUCHERS.map(([minutes, amount]) => ({
          label: say([`${minutes} minutes late`, `تأخير ${minutes} دقيقة`], asked),
          value: money(asked, amount),
        })),
      },
      where_it_works: {
        title: say(['Where it works', 'أين يسري الضمان'], asked),
        paragraph: say(
          ['Look for the shield while you follow your order.', 'ابحث عن الدرع أثناء تتبع طلبك.'],
          asked,
        ),
        list: [
          service('🍔', say(['Restaurants', 'المطاعم'], asked), ownDrivers),
          service('☕', say(['Coffee', 'القهوة'], asked), ownDrivers),
          service(
            '🥬',
            say(['Grocery', 'البقالة'], asked),
            say(['Every day', 'طوال أيام الأسبوع'], asked),
          ),
        ],
      },
      terms_and_conditions: {
        title: say(['Terms and conditions', 'الشروط والأحكام'], asked),
        list: [
          say(['A voucher is valid for 14 days.', 'القسيمة صالحة لمدة 14 يوماً.'], asked),
          say(
            [
              'Scheduled, take-away and shipped orders are not covered.',
              'لا يشمل الضمان الطلبات المجدولة وطلبات الاستلام والشحن.',
            ],
            asked,
          ),
          say(
            [
              'Delays caused by a wrong address or severe weather do not count.',
              'لا يُحتسب التأخير الناتج عن عنوان خاطئ أو سوء الأحوال الجوية.',
            ],
            asked,
          ),
        ],
        linkButton: {
          title: say(['General terms', 'الشروط العامة'], asked),
          subtitle: say(['Read them in full', 'اقرأها كاملة'], asked),
        },
      },
    },
  };
}
