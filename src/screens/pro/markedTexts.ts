export type Segment = {text: string; strike: boolean};

const STRUCK_SPAN = /(--|~~)([\s\S]+?)\1/g;
const DASH_PAIR = /[-\u2010-\u2015\u2212\uFE58\uFE63]\s*[-\u2010-\u2015\u2212\uFE58\uFE63]/g;

/** What stands between two "--" or two "~~" is struck through. */
export function parseSubscriptText(text: string): Segment[] {
  const segments: Segment[] = [];
  let end = 0;
  for (const {0: span, 2: inner = '', index} of text.matchAll(STRUCK_SPAN)) {
    if (index > end) {
      segments.push({text: text.slice(end, index), strike: false});
    }
    segments.push({text: inner.trim(), strike: true});
    end = index + span.length;
  }
  return end < text.length || segments.length === 0
    ? [...segments, {text: text.slice(end), strike: false}]
    : segments;
}

/** The same for a price line, whose dashes an editor may have turned into others. */
export function parsePromoPriceSegments(line: string): Segment[] {
  const merged: Segment[] = [];
  for (const segment of parseSubscriptText(line.trim().replace(DASH_PAIR, '--'))) {
    const last = merged.at(-1);
    if (last?.strike === segment.strike) {
      last.text += segment.text;
    } else if (segment.text !== '') {
      merged.push(segment);
    }
  }
  return merged;
}

/** A note is cut at every "#"; a run that begins with "@" is bold. */
export const noteRuns = (note: string) =>
  note.split('#').map(run => ({text: run.replace(/^@/, ''), isBold: run.startsWith('@')}));
