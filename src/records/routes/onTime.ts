import {fact, shownText} from '@/records/common';
import {sends} from '@/records/route';
import {list, orElse, type Read, record, text} from '@/records/shape';

import {configRoute} from './configs';

const passage = {title: shownText, paragraph: shownText};
const tile = {title: shownText, subtitle: shownText};

const onTimeAssurance = record({
  headerImage: text,
  info: record(passage),
  /** Each row is a delay, and the voucher for it. */
  how_it_works: record({...passage, list: orElse(list(fact), [])}),
  where_it_works: record({...passage, list: orElse(list(record({...tile, icon: text})), [])}),
  terms_and_conditions: record({
    title: shownText,
    list: orElse(list(text), []),
    linkButton: record(tile),
  }),
});
export type OnTimeAssuranceData = Read<typeof onTimeAssurance>;

export const onTimeConfig = configRoute(sends<{c: 'ontime'}>(), onTimeAssurance);
