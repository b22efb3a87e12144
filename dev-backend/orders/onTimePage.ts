import type {Asked} from '@dev-backend/asked';
import {say} from '@dev-backend/shops/page/details';
import {money} from '@dev-backend/town/money';
import {scenePicture, tilePicture} from '@dev-backend/town/pictures';

import type {SentBy} from '@/records/route';
import type {onTimeConfig} from '@/records/routes/onTime';

/** Minutes late, and the voucher's amount. */
export const ON_TIME_VOUCHERS = [
  [15, 10],
  [30, 20],
  [45, 35],
] as const;

export function onTimeReply(asked: Asked): SentBy<typeof onTimeConfig> {
  const words = (english: string, arabic: string) => say(asked, english, arabic);
  const service = (motif: string, title: string, subtitle: string) => ({
    icon: tilePicture(asked, motif),
    title,
    subtitle,
  });
  const ownDrivers = words('Delivered by our riders', 'يوصلها مندوبونا');
  return {
    data: {
      headerImage: scenePicture(asked, 'cover', '🛵 ⏰ 🎟️', 4),
      info: {
        title: words('On time, or it is on us', 'في الموعد، وإلا فالتعويض علينا'),
        paragraph: words(
          'If your order arrives later than we told you at checkout, you get a voucher for the next one. There is nothing to claim.',
          'إذا وصل طلبك بعد الموعد الذي أخبرناك به عند الدفع، تحصل على قسيمة لطلبك القادم دون أي مطالبة.',
        ),
      },
      how_it_works: {
        title: words('How it works', 'كيف يعمل الضمان'),
        paragraph: words(
          'The longer you wait, the larger your voucher.',
          'كلما طال انتظارك زادت قيمة قسيمتك.',
        ),
        list: ON_TIME_VOUCHERS.map(([minutes, amount]) => ({
          label: words(`${minutes} minutes late`, `تأخير ${minutes} دقيقة`),
          value: money(asked, amount),
        })),
      },
      where_it_works: {
        title: words('Where it works', 'أين يسري الضمان'),
        paragraph: words(
          'Look for the shield while you follow your order.',
          'ابحث عن الدرع أثناء تتبع طلبك.',
        ),
        list: [
          service('🍔', words('Restaurants', 'المطاعم'), ownDrivers),
          service('☕', words('Coffee', 'القهوة'), ownDrivers),
          service('🥬', words('Grocery', 'البقالة'), words('Every day', 'طوال أيام الأسبوع')),
        ],
      },
      terms_and_conditions: {
        title: words('Terms and conditions', 'الشروط والأحكام'),
        list: [
          words('A voucher is valid for 14 days.', 'القسيمة صالحة لمدة 14 يوماً.'),
          words(
            'Scheduled, take-away and shipped orders are not covered.',
            'لا يشمل الضمان الطلبات المجدولة وطلبات الاستلام والشحن.',
          ),
          words(
            'Delays caused by a wrong address or severe weather do not count.',
            'لا يُحتسب التأخير الناتج عن عنوان خاطئ أو سوء الأحوال الجوية.',
          ),
        ],
        linkButton: {
          title: words('General terms', 'الشروط العامة'),
          subtitle: words('Read them in full', 'اقرأها كاملة'),
        },
      },
    },
  };
}
