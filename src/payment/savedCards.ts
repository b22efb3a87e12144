import type {SavedCard, SavedCards} from '@/records/payment';

export type AvailableCard = Pick<
  SavedCard,
  'id' | 'card_number' | 'card_type' | 'customer_name' | 'token_version' | 'dibsy_token'
> & {
  /** "new" is a card of the vault; an "old" one has to be typed again. */
  type: 'new' | 'old';
  /** "05/27", or empty. */
  expiry: string;
};

function expiryOf({expiry, card_expiry_date}: SavedCard, type: AvailableCard['type']) {
  const digits = String(expiry ?? '');
  const [month, year] =
    type === 'new' ? [digits.slice(0, -2), digits] : (card_expiry_date?.split('-') ?? []);
  return month && year ? `${month.padStart(2, '0')}/${year.slice(-2)}` : '';
}

const available = (card: SavedCard, type: AvailableCard['type']): AvailableCard => ({
  id: card.id,
  card_number: `xxxx-${card.card_number.slice(-4)}`,
  card_type: card.card_type,
  customer_name: card.customer_name,
  token_version: card.token_version,
  dibsy_token: card.dibsy_token,
  type,
  expiry: expiryOf(card, type),
});

/** Rides name theirs in one flat list, where those of the vault have `expiry`. */
function sorted(cards: SavedCard[]): SavedCards {
  const isOlder = (card: SavedCard) => card.expiry === undefined && Boolean(card.card_expiry_date);
  return {data: cards.filter(isOlder), data2: cards.filter(card => !isOlder(card))};
}

/** Vault cards first. */
export function availableCards(cards: SavedCards | SavedCard[]): AvailableCard[] {
  const {data, data2} = Array.isArray(cards) ? sorted(cards) : cards;
  return [
    ...data2.map(card => available(card, 'new')),
    ...data.map(card => available(card, 'old')),
  ];
}
