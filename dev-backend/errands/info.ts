import type {Asked} from '@dev-backend/asked';
import {scenePicture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';

import type {Card} from '@/records/common';
import type {SentBy} from '@/records/route';
import type {parcelConfigGet, purchaseConfigGet} from '@/records/routes/pro';

const pagesOf = (asked: Asked, pages: [motif: string, title: Words, line: Words][]): Card[] =>
  pages.map(([motif, title, line], index) => ({
    image: scenePicture(asked, 'cover', motif, 900 + index),
    title: say(title, asked),
    description: say(line, asked),
  }));

/** What a customer reads before the first parcel. */
export const parcelInfoReply = (asked: Asked): SentBy<typeof parcelConfigGet> => ({
  data: {
    on_boarding: {
      headerImage: scenePicture(asked, 'cover', '📦 🛵 🏠', 71),
      title: say(['Forgot something? Send a rider', 'نسيت شيئاً؟ أرسل مندوباً'], asked),
      subtitle: say(
        [
          'Keys, a cake, a signed contract: we carry it across town while you stay where you are.',
          'مفاتيح أو كعكة أو عقد موقّع: ننقله عبر المدينة وأنت في مكانك.',
        ],
        asked,
      ),
      instructions: [
        say(
          ['Say where we pick it up, and who hands it over.', 'حدد مكان الاستلام ومن يسلّمه.'],
          asked,
        ),
        say(['Say where it goes, and who receives it.', 'حدد الوجهة ومن يستلمه.'], asked),
        say(
          [
            'See the price before you pay, then follow your rider to the door.',
            'شاهد السعر قبل الدفع، ثم تابع المندوب حتى الباب.',
          ],
          asked,
        ),
      ],
      disclaimer: [
        say(
          [
            'It has to fit into a backpack of 45 litres and weigh up to 12 kg.',
            'يجب أن يتسع الغرض في حقيبة سعتها 45 لتراً وألا يزيد وزنه على 12 كغ.',
          ],
          asked,
        ),
        say(
          [
            'No money, medicine on prescription or animals.',
            'لا ننقل النقود أو الأدوية الموصوفة أو الحيوانات.',
          ],
          asked,
        ),
      ],
    },
    learn_more: pagesOf(asked, [
      [
        '🎒 📦',
        ['Fits a backpack', 'يتسع في حقيبة ظهر'],
        ['Up to 45 litres and 12 kg.', 'حتى 45 لتراً و12 كغ.'],
      ],
      [
        '🎂 🎁',
        ['Pack it well', 'غلّفه جيداً'],
        [
          'Our riders go by scooter. Boxes travel better than bags.',
          'مندوبونا على دراجات، والعلب أفضل من الأكياس.',
        ],
      ],
      [
        '🔑 🧾',
        ['Somebody at both ends', 'شخص عند الطرفين'],
        [
          'We call the sender and the recipient when we arrive.',
          'نتصل بالمرسل والمستلم عند وصولنا.',
        ],
      ],
    ]),
  },
});

/** The same before the first shopping errand. */
export const purchaseInfoReply = (asked: Asked): SentBy<typeof purchaseConfigGet> => ({
  data: {
    on_boarding: {
      info: {
        headerImage: scenePicture(asked, 'cover', '🛍️ 🛵 🏪', 72),
        title: say(['Write a list, we do the shopping', 'اكتب قائمتك ونحن نتسوّق'], asked),
        subtitle: say(
          [
            'From any shop in town, even those that you do not find in the app.',
            'من أي متجر في المدينة، حتى المتاجر غير الموجودة في التطبيق.',
          ],
          asked,
        ),
        instructions: [
          say(['Write down what you need, in your own words.', 'اكتب ما تحتاجه بكلماتك.'], asked),
          say(['Shops answer with their prices.', 'تجيبك المتاجر بأسعارها.'], asked),
          say(
            [
              'Choose an offer, pay, and follow your rider to the door.',
              'اختر عرضاً وادفع ثم تابع المندوب حتى بابك.',
            ],
            asked,
          ),
        ],
        disclaimer: [
          say(
            [
              'Sending a list costs nothing. You pay only when you choose an offer.',
              'إرسال القائمة مجاني، ولا تدفع إلا عند اختيار عرض.',
            ],
            asked,
          ),
          say(
            ['No tobacco, and no medicine on prescription.', 'لا نشتري التبغ أو الأدوية الموصوفة.'],
            asked,
          ),
        ],
      },
    },
    learn_more: pagesOf(asked, [
      [
        '📝 🥛',
        ['Say it exactly', 'اكتبه بدقة'],
        [
          '“Fresh milk, 2 litres” gets better offers than “milk”.',
          '«حليب طازج، لتران» أفضل من «حليب».',
        ],
      ],
      [
        '🏪 🏷️',
        ['Compare the offers', 'قارن العروض'],
        [
          'Leave out what you do not want. The total follows.',
          'استبعد ما لا تريده وسيتغير المجموع.',
        ],
      ],
      [
        '🛵 🏠',
        ['To your door', 'حتى بابك'],
        ['One rider brings everything together.', 'مندوب واحد يحضر كل شيء معاً.'],
      ],
    ]),
  },
});
