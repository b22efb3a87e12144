import {Hono} from 'hono';

import {type Asked, readText, type TownEnv} from '@dev-backend/asked';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {menuOf, productRecord} from '@dev-backend/shops/products';
import {flag, vendorRecord} from '@dev-backend/shops/records';
import {checkCode, sendCode} from '@dev-backend/town/codes';
import {picture, tilePicture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';

import type {SentBy} from '@/records/route';
import {
  type tamweenConfigGet,
  tamweenCodeCheck,
  tamweenLogin,
  tamweenLogoutAsk,
  tamweenProductsGet,
} from '@/records/routes/tamween';

import {cardOf, endSession, findCard, openSession, quotaLeft, SIGN_IN} from './cards';
import {rationShop} from './rations';

export const tamweenRoutes = new Hono<TownEnv>();

const PURPOSE = 'ration card';

const NO_CARD = [
  'Card number and PIN do not match.',
  'رقم البطاقة والرقم السري غير متطابقين.',
] as const;

serveCustomer(tamweenRoutes, tamweenLogin, (asked, context) => {
  const card = findCard(asked.fields);
  if (!card) {
    return refuse(context, 400, NO_CARD);
  }
  sendCode(asked.world, PURPOSE, card.phone);
  return {data: {mobile_number: `${card.phone.slice(0, 7)}***${card.phone.slice(-3)}`}};
});

serveCustomer(tamweenRoutes, tamweenCodeCheck, (asked, context) => {
  const card = findCard(asked.fields);
  if (!card) {
    return refuse(context, 400, NO_CARD);
  }
  const fault = checkCode(asked.world, PURPOSE, card.phone, readText(asked.fields.otp));
  return fault ? refuse(context, 400, fault) : {data: openSession(asked.world, card.number)};
});

serveCustomer(tamweenRoutes, tamweenProductsGet, (asked, context) => {
  const card = cardOf(asked);
  if (!card) {
    return refuse(context, 403, SIGN_IN);
  }
  return {
    data: {
      vendor: vendorRecord(rationShop, asked),
      products: menuOf(asked.world, rationShop).map(product => {
        const left = quotaLeft(asked.world, card, product.id);
        const record = productRecord({...product, limit: left || null}, rationShop, asked);
        return {...record, soldout: flag(left === 0)};
      }),
    },
  };
});

serveCustomer(tamweenRoutes, tamweenLogoutAsk, asked => {
  endSession(asked);
  return {};
});

export function tamweenConfigReply(asked: Asked): SentBy<typeof tamweenConfigGet> {
  const {origin} = asked;
  const step = (emoji: string, title: Words, line: Words) => ({
    image: picture(origin, 'icon', emoji),
    title: say(title, asked),
    description: say(line, asked),
  });
  return {
    data: {
      bg_image: tilePicture(asked, '🌾 🍚 🫘'),
      how_it_works: {
        title: say(['Your rations, delivered', 'تموينك حتى بابك'], asked),
        description: say(
          [
            'The monthly quota of your family, without the queue.',
            'حصة عائلتك الشهرية دون انتظار.',
          ],
          asked,
        ),
        items: [
          step(
            '💳',
            ['Sign in with your card', 'سجّل الدخول ببطاقتك'],
            ['With its number and PIN.', 'برقمها ورقمها السري.'],
          ),
          step(
            '🧺',
            ['Choose from your quota', 'اختر من حصتك'],
            ['Each product shows what is left this month.', 'يظهر لكل منتج ما تبقى لهذا الشهر.'],
          ),
          step(
            '🚚',
            ['Have it delivered', 'استلم طلبك'],
            ['At your door, at a time that suits you.', 'عند بابك وفي الوقت الذي يناسبك.'],
          ),
        ],
      },
      otp_verification_info: {
        ...step('📱', ['Enter the code', 'أدخل الرمز'], ['We have sent it to', 'أرسلناه إلى']),
        header_title: say(['Confirm your card', 'تأكيد البطاقة'], asked),
        otp_ttl: 1,
      },
      session_expired_info: step(
        '⏳',
        ['Your time is over', 'انتهى وقتك'],
        [
          'Ask for a new code to go on. Your basket waits for you.',
          'اطلب رمزاً جديداً للمتابعة. سلتك بانتظارك.',
        ],
      ),
    },
  };
}
