import {fareRulesOf} from '@dev-backend/flights/fareRules';
import {waysOf} from '@dev-backend/flights/offers';
import {searchOf} from '@dev-backend/flights/search';

import {
  buildFareRuleLinks,
  fareRuleFacts,
  getPenaltyTables,
  normalizePenaltyColumns,
  normalizePenaltyRows,
} from './fareRules';

const text = (_: string, english = '') => english;
const ways = waysOf(searchOf('VDV_LHR_2031-03-04_2031-03-11_1-0-0_Economy')!, 3);
const rulesOf = (fare: string): Record<string, unknown> => fareRulesOf({language: 0}, fare, ways);

it.each([
  ['flex', 'ready tables', 'Before departure', 'Free', 'FLX'],
  ['value', 'rows that name their way', 'Time before departure', 'QAR 200', undefined],
])('makes a table for each way of %s fares from %s', (fare, _, label, charge, code) => {
  const tables = getPenaltyTables(rulesOf(fare), null, text);
  expect(tables.map(({title}) => title)).toEqual(['VDV → LHR', 'LHR → VDV']);
  for (const {columns, rows, fareCode} of tables) {
    expect(columns[1]?.label).toBe(label);
    expect(rows[0]).toEqual(['Change', 'More than 24 hours', charge]);
    expect(fareCode?.slice(-3)).toBe(code);
  }
});

it('falls back on free text alone, and on plain penalties', () => {
  const light = fareRuleFacts(rulesOf('light'));
  expect(light).toMatchObject({is_unstructured_only: true, show_penalty_table: false});
  expect(light.unstructured_rules).toMatch(/^Tickets are personal/);

  const penalties = [{type: 'Refund', charges: 300}];
  expect(getPenaltyTables({penalties}, null, text)).toMatchObject([
    {id: 'default', rows: [['Refund', '-', '300']]},
  ]);
  expect(getPenaltyTables({}, null, text)).toEqual([]);
});

it('reads columns and cells however they are named', () => {
  const columns = normalizePenaltyColumns([
    'Type',
    {id: 'fee', header: 'Fee', width: 'abc', align: 'justify', textAlign: 'right'},
    7,
  ]);
  expect(columns).toMatchObject([
    {key: 'col_0', label: 'Type', flex: 1, align: 'left'},
    {key: 'fee', label: 'Fee', flex: 1, align: 'right'},
  ]);
  const rows = [['Change'], {col_0: 'No-show', fee: 0}, 'Other'];
  expect(normalizePenaltyRows(columns, rows)).toEqual([
    ['Change', '-'],
    ['No-show', '0'],
    ['Other', '-'],
  ]);
});

it('names an address once', () => {
  const url = 'https://rules.example';
  expect(buildFareRuleLinks({rulesLink: url, full_policy_link: url}, text)).toMatchObject([
    {url, analyticKey: 'full_policy_link'},
  ]);
});
