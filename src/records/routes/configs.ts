import {route, sends} from '@/records/route';
import {type AnyShape, list, needed, orElse, type Read, record, text} from '@/records/shape';

/** One path serves the settings of many features; `c` says which, and decides what `data` is. */
export const configRoute = <Query extends {c: string}, Data extends AnyShape>(
  body: ((query: Query) => void) | undefined,
  data: Data,
) => route({method: 'GET', path: 'customer/configs', body, reply: record({data: needed(data)})});

const greetings = record({en: orElse(list(text), []), ar: orElse(list(text), [])});
export type Greetings = Read<typeof greetings>;

export const customStickersConfig = configRoute(sends<{c: 'custom_stickers'}>(), greetings);
