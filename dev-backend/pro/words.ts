import type {Asked} from '@dev-backend/asked';
import {tilePicture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';

import type {Card, Terms} from '@/records/common';

export const cardOf = (asked: Asked, motif: string, title: Words, description: Words): Card => ({
  image: tilePicture(asked, motif),
  title: say(title, asked),
  description: say(description, asked),
});

export const ALREADY_MEMBER: Words = ['You are already a Pro member.', 'أنت عضو في برو بالفعل.'];
export const NO_MEMBER: Words = [
  'You have no Pro plan of your own.',
  'ليس لديك اشتراك خاص بك في برو.',
];

export const alreadySubscribed = (asked: Asked) => ({
  error: 'already_subscribed' as const,
  details: cardOf(asked, '👑', ['You are all set', 'كل شيء جاهز'], ALREADY_MEMBER),
});

export const voucherError = (asked: Asked) => ({
  error: 'voucher_error' as const,
  details: cardOf(
    asked,
    '🎟️',
    ['This code does not work', 'هذا الرمز غير صالح'],
    ['The code is unknown or has expired.', 'الرمز غير معروف أو انتهت صلاحيته.'],
  ),
});

const CLAUSES: Words[] = [
  ['Your plan renews by itself until you cancel it.', 'يتجدد اشتراكك تلقائياً إلى أن تلغيه.'],
  [
    'If you cancel within 14 days of a payment, the unused days go back to your wallet.',
    'إذا ألغيت خلال 14 يوماً من الدفع، تُعاد قيمة الأيام المتبقية إلى محفظتك.',
  ],
  [
    'Free delivery applies at shops with the Pro tag, from their minimum order.',
    'يسري التوصيل المجاني في المتاجر التي تحمل شارة برو عند بلوغ الحد الأدنى للطلب.',
  ],
  [
    'A family plan has five places. Its owner sees the names of its members.',
    'تتسع الباقة العائلية لخمسة أفراد، ويرى صاحبها أسماء أعضائها.',
  ],
];

export const proTerms = (asked: Asked): Terms => ({
  title: say(['Pro terms and conditions', 'شروط وأحكام برو'], asked),
  content: `<ol dir="auto">${CLAUSES.map(words => `<li><p>${say(words, asked)}</p></li>`).join('')}</ol>`,
});
