import type {FlightBooking, FlightOffer, Leg} from '@/records/flight';
import {isRecord} from '@/records/shape';

type Fields = Record<string, unknown>;
type Text = (key: string, english?: string) => string;
export type Align = 'left' | 'center' | 'right';
type Direction = 'outbound' | 'inbound';

export type PenaltyColumn = {
  id: string;
  key: string;
  label: string;
  accessor?: string;
  flex: number;
  align: Align;
};
export type PenaltyTable = {
  id: string;
  title?: string;
  subtitle?: string;
  fareCode?: string;
  columns: PenaltyColumn[];
  rows: string[][];
  direction?: Direction;
  /** All that the airline says, as text or markup. */
  detail: string;
};
export type FareRuleLink = {url: string; label: string; analyticKey: string};

type Flight = Pick<FlightOffer, 'itinerary'>;

export const fareRulesOf = (priced: Pick<FlightBooking, 'fare_rules' | 'fareRules'>) =>
  priced.fare_rules ?? priced.fareRules;

const isGiven = (value: unknown) => value !== undefined && value !== null && value !== '';
const firstOf = (fields: Fields, names: string[]) => names.map(name => fields[name]).find(isGiven);
const written = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;
const textOf = (fields: Fields, ...names: string[]) => written(firstOf(fields, names));
const listOf = (fields: Fields, ...names: string[]) => {
  const found = names.map(name => fields[name]).find(Array.isArray);
  return (found ?? []) as unknown[];
};

const asAlign = (value: unknown) =>
  (['left', 'center', 'right'] as const).find(align => align === value);

export function normalizeDirection(value: unknown): Direction | undefined {
  const word = typeof value === 'string' ? value.toLowerCase() : '';
  return /^(outbound|departure|out)$/.test(word)
    ? 'outbound'
    : /^(inbound|return|in)$/.test(word)
      ? 'inbound'
      : undefined;
}

const columnOf = (fields: Fields, at: number): PenaltyColumn => {
  const key = textOf(fields, 'key', 'id', 'field', 'accessor') ?? `col_${at}`;
  const flex = Number(firstOf(fields, ['flex', 'width', 'weight']) ?? 1);
  return {
    id: key,
    key,
    label: textOf(fields, 'label', 'header', 'title', 'name') ?? key,
    accessor: textOf(fields, 'accessor', 'field', 'key', 'id'),
    flex: Number.isFinite(flex) && flex > 0 ? flex : 1,
    align: asAlign(fields.align) ?? asAlign(fields.textAlign) ?? 'left',
  };
};

export const normalizePenaltyColumns = (columns: unknown[]): PenaltyColumn[] =>
  columns.flatMap((column, at) =>
    typeof column === 'string'
      ? {...columnOf({label: column}, at), accessor: undefined}
      : isRecord(column)
        ? columnOf(column, at)
        : [],
  );

export const getLegacyPenaltyColumns = (text: Text): PenaltyColumn[] =>
  [
    {key: 'type', label: text('flights_penalty_type', 'Penalty type')},
    {
      key: 'timeBefore',
      label: text('flights_time_before_departure', 'Time before departure'),
      flex: 1.2,
      align: 'center',
    },
    {key: 'charges', label: text('flights_charges', 'Charges'), flex: 0.8, align: 'right'},
  ].map(columnOf);

const MISSING = '-';

function cellsOf(row: unknown, columns: PenaltyColumn[]): string[] {
  if (Array.isArray(row)) {
    return columns.map((_, at) => written(row[at]) ?? MISSING);
  }
  if (isRecord(row)) {
    return columns.map(({accessor = '', key}, at) => {
      const names = [accessor, key, String(at), String(at + 1), `col_${at}`];
      return textOf(row, ...names.filter(Boolean)) ?? MISSING;
    });
  }
  return columns.map((_, at) => (at === 0 && written(row)) || MISSING);
}

export const normalizePenaltyRows = (columns: PenaltyColumn[], rows: unknown[]): string[][] =>
  columns.length > 0 ? rows.filter(isGiven).map(row => cellsOf(row, columns)) : [];

const legsOf = (flight?: Flight | null): Leg[] => flight?.itinerary.segments ?? [];

export function getSegmentForDirection(flight: Flight | null | undefined, direction: Direction) {
  const legs = legsOf(flight);
  return (
    legs.find(leg => normalizeDirection(leg.direction) === direction) ??
    legs[direction === 'outbound' ? 0 : 1]
  );
}

export function getLegLabels(payload: Fields, flight: Flight | null | undefined, text: Text) {
  const given = isRecord(payload.leg_labels) ? payload.leg_labels : {};
  const defaults = {
    outbound: text('flights_departure', 'Departure'),
    inbound: text('flights_return', 'Return'),
  };
  const isGivenAny = isGiven(given.outbound) || isGiven(given.inbound);
  const labelOf = (direction: Direction) => {
    if (isGivenAny) {
      return written(given[direction]) || defaults[direction];
    }
    const leg = getSegmentForDirection(flight, direction);
    const ends = [leg?.departure, leg?.arrival].map(end => end?.airport || end?.airport_name);
    return ends.every(Boolean) ? ends.join(' → ') : defaults[direction];
  };
  return {outbound: labelOf('outbound'), inbound: labelOf('inbound')};
}

/** Of the table itself, else of the whole fare. */
export function getFullFareRulesDetailContent(table: Fields, payload: Fields): string {
  const names = ['full_fare_rules_detail_text', 'full_fare_rules_detail_html'];
  return (
    [table, payload]
      .flatMap(fields => names.map(name => fields[name]))
      .find((value): value is string => typeof value === 'string' && value.trim() !== '') ?? ''
  );
}

const DIRECTION_KEYS = ['direction', 'leg'];

export const structuredTables = (payload: Fields) =>
  listOf(payload, 'penalty_tables', 'penaltyTables').filter(isRecord);
export const structuredRows = (payload: Fields) =>
  listOf(payload, 'penalty_rows', 'penaltyRows').filter(isRecord);

/** Whichever form the airline sends: ready tables, rows that name their leg, or plain penalties. */
export function getPenaltyTables(
  payload: Fields,
  flight: Flight | null | undefined,
  text: Text,
): PenaltyTable[] {
  const labels = getLegLabels(payload, flight, text);
  const legacy = getLegacyPenaltyColumns(text);
  const ready = structuredTables(payload).flatMap((table, at): PenaltyTable[] => {
    const own = normalizePenaltyColumns(listOf(table, 'columns'));
    const columns = own.length > 0 ? own : legacy;
    const rows = normalizePenaltyRows(columns, listOf(table, 'rows'));
    const direction = normalizeDirection(table.direction);
    return rows.length === 0
      ? []
      : [
          {
            id: textOf(table, 'id', 'key') ?? `table_${at}`,
            title: textOf(table, 'title') ?? (direction && labels[direction]),
            subtitle: textOf(table, 'subtitle'),
            fareCode: textOf(table, 'fare_code'),
            columns,
            rows,
            direction,
            detail: getFullFareRulesDetailContent(table, payload),
          },
        ];
  });
  if (ready.length > 0) {
    return ready;
  }

  const all = structuredRows(payload);
  const tableOf = (id: string, rows: unknown[], words: Partial<PenaltyTable>): PenaltyTable[] =>
    rows.length === 0
      ? []
      : [
          {
            id,
            columns: legacy,
            rows: normalizePenaltyRows(legacy, rows),
            detail: getFullFareRulesDetailContent({}, payload),
            ...words,
          },
        ];
  const rowsOf = (direction?: Direction) =>
    all.filter(row => normalizeDirection(firstOf(row, DIRECTION_KEYS)) === direction);
  const byLeg = (['outbound', 'inbound'] as const).flatMap(direction =>
    tableOf(direction, rowsOf(direction), {
      direction,
      title: labels[direction],
      subtitle: getSegmentForDirection(flight, direction)?.airline.name || undefined,
    }),
  );
  const plain = all.length > 0 ? all : listOf(payload, 'penalties');
  return byLeg.length > 0
    ? [
        ...tableOf('general', rowsOf(), {
          title: text('flights_penalty_overview', 'Penalty overview'),
        }),
        ...byLeg,
      ]
    : tableOf('default', plain, {});
}

export function buildFareRuleLinks(payload: Fields, text: Text): FareRuleLink[] {
  const links = [
    {
      url: textOf(payload, 'full_policy_link', 'fullPolicyLink'),
      label: text('flights_full_policy', 'Full policy of the airline'),
      analyticKey: 'full_policy_link',
    },
    {
      url: textOf(payload, 'rules_link', 'rulesLink'),
      label: text('flights_click_on_the_link', 'Click on the link'),
      analyticKey: 'rules_link',
    },
  ];
  return links.filter(
    (link, at): link is FareRuleLink =>
      Boolean(link.url?.trim()) && links.findIndex(({url}) => url === link.url) === at,
  );
}

const YES_NO = [true, 1, '1', 'true'];

/** What may be done with the ticket at all. */
export function ruleChecksOf(payload: Fields, text: Text) {
  const rules = isRecord(payload.generalRules) ? payload.generalRules : {};
  return [
    {key: 'refundable', label: text('flights_rule_refundable', 'Can be refunded')},
    {key: 'changeable', label: text('flights_rule_changeable', 'Can be changed')},
  ]
    .filter(({key}) => isGiven(rules[key]))
    .map(({key, label}) => ({label, isAllowed: YES_NO.includes(rules[key] as string)}));
}

export const isUnstructuredHtmlContent = (content: string): boolean =>
  /<[a-z][^<>]*>/i.test(content);

/** What both events of the fare rules tell. */
export function fareRuleFacts(payload: Fields) {
  const unstructured = textOf(payload, 'unstructured_rules', 'unstructuredRules');
  const penalties = listOf(payload, 'penalties');
  const [rows, tables] = [structuredRows(payload), structuredTables(payload)];
  const isUnstructuredOnly = payload.structured_fare_rules_available === false;
  const hasPenalties = penalties.length + rows.length + tables.length > 0;
  return {
    structured_fare_rules_available: payload.structured_fare_rules_available,
    structured_penalty: payload.structured_penalty,
    is_unstructured_only: isUnstructuredOnly,
    show_penalty_table: !isUnstructuredOnly && payload.structured_penalty !== false && hasPenalties,
    general_rules: isRecord(payload.generalRules) ? payload.generalRules : {},
    penalties,
    penalties_count: penalties.length,
    structured_penalty_rows_count: rows.length,
    structured_penalty_tables_count: tables.length,
    rules_link: textOf(payload, 'rules_link', 'rulesLink'),
    full_policy_link: textOf(payload, 'full_policy_link', 'fullPolicyLink'),
    unstructured_rules: unstructured,
    unstructured_rules_character_count: unstructured?.length ?? 0,
    fare_rules_payload: payload,
  };
}
