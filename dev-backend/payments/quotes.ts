import {now, recordsOf, type World} from '@dev-backend/world';

type Kept<Priced> = {priced: Priced; until: number; isBooked: boolean};

/**
 * What was priced for a customer: a ride, a stay, a flight. Its token names exactly that, ends after
 * a while, and books once.
 */
export function quotesOf<Priced extends object>(name: string, minutes: number) {
  const quotesIn = recordsOf(name, (): Record<string, Kept<Priced>> => ({}));
  return {
    add(world: World, priced: Priced): string {
      const quotes = quotesIn(world);
      const token = `${name}-${Object.keys(quotes).length + 1}`;
      quotes[token] = {
        priced,
        until: now(world).getTime() + minutes * 60_000,
        isBooked: false,
      };
      return token;
    },
    /** Null for a token that nobody was given, that has ended, or that has been booked. */
    find(world: World, token: string): Priced | null {
      const quote = quotesIn(world)[token];
      return quote && !quote.isBooked && now(world).getTime() < quote.until ? quote.priced : null;
    },
    /** Call it when the booking is made or paid. */
    book(world: World, token: string) {
      const quote = quotesIn(world)[token];
      if (quote) {
        quote.isBooked = true;
      }
    },
  };
}
