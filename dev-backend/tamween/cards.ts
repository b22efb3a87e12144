import {type Asked, readText} from '@dev-backend/asked';
import type {CheckedLine} from '@dev-backend/checkout/checkOrder';
import {ordersIn} from '@dev-backend/orders/orders';
import type {Words} from '@dev-backend/words';
import {now, recordsOf, type World} from '@dev-backend/world';

import {quotaOf} from './rations';

/** The ration cards of the town: their PIN, and the phone that each is registered with. */
const CARDS: Record<string, {pin: string; phone: string}> = {
  10000001: {pin: '1234', phone: '+974 55000102'},
  10000002: {pin: '4321', phone: '+974 55000111'},
};

/** How long a login lasts. */
const MINUTES = 15;

type Session = {card: string; ends_at: number};

const sessionsIn = recordsOf('rationSessions', (): Record<string, Session> => ({}));

export function findCard({card_number, pin}: {card_number?: unknown; pin?: unknown}) {
  const number = readText(card_number);
  const card = CARDS[number];
  return card && card.pin === readText(pin) ? {number, ...card} : undefined;
}

export function openSession(world: World, card: string) {
  const sessions = sessionsIn(world);
  const token = `ration-${card}-${Object.keys(sessions).length + 1}`;
  const ends_at = now(world).getTime() + MINUTES * 60_000;
  sessions[token] = {card, ends_at};
  return {token, session_ttl: new Date(ends_at).toISOString()};
}

export function endSession({world, rationToken}: Asked) {
  delete sessionsIn(world)[rationToken];
}

/** The number of the card that asks; nothing once its login has ended. */
export function cardOf({world, rationToken}: Asked): string | undefined {
  const session = sessionsIn(world)[rationToken];
  return session && session.ends_at > now(world).getTime() ? session.card : undefined;
}

const monthOf = (time: Date | number) => new Date(time).toISOString().slice(0, 7);

/** What the card may still buy this month. A cancelled order gives its share back. */
export function quotaLeft(world: World, card: string, productId: number) {
  const month = monthOf(now(world));
  const bought = Object.values(ordersIn(world))
    .filter(
      ({ration_card, started_at, cancelled_at}) =>
        ration_card === card &&
        cancelled_at === null &&
        started_at !== null &&
        monthOf(started_at) === month,
    )
    .flatMap(({lines}) => lines.filter(({product_id}) => product_id === productId))
    .reduce((sum, {quantity}) => sum + quantity, 0);
  return Math.max(quotaOf(productId) - bought, 0);
}

export const SIGN_IN: Words = [
  'Please sign in with your ration card again.',
  'يرجى تسجيل الدخول ببطاقة التموين مرة أخرى.',
];

/** Why an order of rations cannot go through. */
export function faultOfRations(asked: Asked, lines: CheckedLine[]): Words | undefined {
  const card = cardOf(asked);
  if (!card) {
    return SIGN_IN;
  }
  const beyond = lines.find(
    ({product, quantity}) => quantity > quotaLeft(asked.world, card, product.id),
  );
  return (
    beyond && [
      `This month's quota of ${beyond.product.name[0]} is used up.`,
      `نفدت حصة هذا الشهر من ${beyond.product.name[1]}.`,
    ]
  );
}
