import type {Words} from '@dev-backend/words';

export type TownAirline = {code: string; name: Words; colours: [tail: string, wing: string]};

/** Colours are in percent, as drawing programs write them. */
export const AIRLINES: readonly [TownAirline, ...TownAirline[]] = [
  {
    code: 'VA',
    name: ['Vudiv Air', 'طيران فوديف'],
    colours: ['rgb(4.3%, 43.1%, 45.9%)', 'rgb(95%,70%,20%)'],
  },
  {
    code: 'PG',
    name: ['Pearl Gulf', 'خليج اللؤلؤ'],
    colours: ['rgb(35%, 20%, 55%)', 'rgb(80%,75%,90%)'],
  },
  {
    code: 'DW',
    name: ['Desert Wings', 'أجنحة الصحراء'],
    colours: ['rgb(80%, 40%, 10%)', 'rgb(98%,85%,60%)'],
  },
  {
    code: 'NL',
    name: ['Northline', 'الخط الشمالي'],
    colours: ['rgb(10%, 25%, 60%)', 'rgb(60%,85%,100%)'],
  },
  {
    code: 'SL',
    name: ['Sea & Land', 'بحر وبر'],
    colours: ['rgb(10%, 55%, 35%)', 'rgb(70%,95%,80%)'],
  },
];

/** A tail fin in the colours of the line. */
export const drawLogo = ({colours: [tail, wing]}: TownAirline) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40" width="40" height="40"><path d="M6 34 22 6h12l-4 28z" fill="${tail}"/><path d="M13 28q10-3 19-12l-1 8q-7 6-20 7z" fill="${wing}"/></svg>`;
