import type {Asked} from '@dev-backend/asked';
import {say, type Words} from '@dev-backend/words';

import type {Way} from './offers';

const POLICY = 'https://tickets.example/rules';

const ROWS: [type: Words, before: Words, charges: Words][] = [
  [
    ['Change', 'تغيير'],
    ['More than 24 hours', 'أكثر من 24 ساعة'],
    ['QAR 200', '200 ريال'],
  ],
  [
    ['Change', 'تغيير'],
    ['Less than 24 hours', 'أقل من 24 ساعة'],
    ['QAR 450', '450 ريال'],
  ],
  [
    ['Cancellation', 'إلغاء'],
    ['More than 24 hours', 'أكثر من 24 ساعة'],
    ['QAR 600', '600 ريال'],
  ],
  [
    ['No-show', 'عدم الحضور'],
    ['After departure', 'بعد الإقلاع'],
    ['Not refunded', 'لا يُسترد'],
  ],
];

const FREE: Words = ['Free', 'مجاناً'];

const TEXT: Words = [
  'Tickets are personal. Changes are free of charge until 24 hours before departure; after that the difference of the fare is due. Taxes that were not used are refunded on request.',
  'التذاكر شخصية. التغيير مجاني حتى 24 ساعة قبل الإقلاع، وبعد ذلك يُدفع فرق السعر. تُسترد الضرائب غير المستخدمة عند الطلب.',
];

const LIGHT_TEXT: Words = [
  'Tickets are personal. This fare can be neither changed nor refunded. Taxes that were not used are refunded on request.',
  'التذاكر شخصية. لا يمكن تغيير هذا السعر أو استرداده. تُسترد الضرائب غير المستخدمة عند الطلب.',
];

/**
 * Airlines send their rules in three forms: a table for each way, plain rows, or nothing but text.
 * The fare decides which.
 */
export function fareRulesOf(asked: Pick<Asked, 'language'>, fare: string, ways: Way[]) {
  const rows = ROWS.map(([type, before, charges], index) =>
    // Only the flex fare is changed for nothing while there is time.
    [type, before, fare === 'flex' && index === 0 ? FREE : charges].map(words => say(words, asked)),
  );
  const text = say(TEXT, asked);
  const routeOf = ({hops}: Way) => `${hops[0].from.code} → ${(hops.at(-1) ?? hops[0]).to.code}`;
  const common = {
    generalRules: {refundable: fare === 'flex', changeable: fare !== 'light'},
    rules_link: POLICY,
    full_policy_link: `${POLICY}/full`,
  };
  if (fare === 'light') {
    return {
      ...common,
      structured_fare_rules_available: false,
      structured_penalty: false,
      unstructured_rules: say(LIGHT_TEXT, asked),
    };
  }
  const structured = {
    ...common,
    structured_fare_rules_available: true,
    structured_penalty: true,
    leg_labels: Object.fromEntries(ways.map(way => [way.direction, routeOf(way)])),
  };
  return fare === 'value'
    ? {
        ...structured,
        penalty_rows: ways.flatMap(({direction}) =>
          rows.map(([type, timeBefore, charges]) => ({direction, type, timeBefore, charges})),
        ),
      }
    : {
        ...structured,
        penalty_tables: ways.map(way => ({
          id: way.direction,
          title: routeOf(way),
          subtitle: say(way.airline.name, asked),
          fare_code: `${way.airline.code}-FLX`,
          direction: way.direction,
          columns: [
            {key: 'type', label: say(['Penalty', 'الغرامة'], asked)},
            {
              key: 'timeBefore',
              label: say(['Before departure', 'قبل الإقلاع'], asked),
              align: 'center',
            },
            {key: 'charges', label: say(['Charges', 'الرسوم'], asked), align: 'right'},
          ],
          rows,
          full_fare_rules_detail_text: text,
        })),
      };
}
