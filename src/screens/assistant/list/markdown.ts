import {type Element, readMarkup} from '@/components/richText/markup';

/** Each form that tells that a text is written in markdown. */
const FORMS = [
  /^#{1,6}\s+./m,
  /\*\*.*\*\*/,
  /\*.*\*/,
  /\[.*\]\(.*\)/,
  /^[-*+]\s+\S/m,
  /^\d+\.\s+\S/m,
  /^```[^]*```$/m,
  /`[^`]+`/,
  /^>\s+\S/m,
  /^---$/m,
  /^\|.+\|$/m,
];

export const isMarkdownContent = (text: unknown): boolean =>
  typeof text === 'string' && FORMS.some(form => form.test(text.trim()));

export type Run = {text: string; look?: 'strong' | 'emphasis' | 'code'};
/** A box of code, or text with its runs. */
export type Block = {code: string} | {runs: Run[]};

const FENCE = /```(?:\w+\n)?([^]*?)```/;
const RUN = /\*\*(.+?)\*\*|`(.+?)`|\*(.+?)\*/;
const LOOKS = ['strong', 'code', 'emphasis'] as const;

function runsOf(text: string): Run[] {
  // Between two runs the pattern leaves its three groups, of which one is filled.
  const pieces = text.split(RUN);
  return pieces.flatMap((piece, index): Run[] => {
    const look = LOOKS[(index % 4) - 1];
    return piece ? [{text: piece, ...(look && {look})}] : [];
  });
}

/** Bold, italics and code; any other sign stands as it is. */
export const blocksOf = (text: string): Block[] =>
  text
    .split(FENCE)
    .flatMap((piece, index): Block[] =>
      index % 2 === 1 ? [{code: piece}] : piece ? [{runs: runsOf(piece)}] : [],
    );

/** A tag, and not just a sign of comparison. */
export const isHTMLContent = (text: unknown): boolean =>
  typeof text === 'string' && /<\/?[a-z][\w-]*(\s[^<>]*)?\/?>/i.test(text);

/** How a text is drawn. Markdown is read unless the start-up record switches that off. */
export function getMarkdownHandlingSnapshot(text: string, isEnabled?: boolean) {
  const markdownEnabledFromSplash = isEnabled !== false;
  const isHTML = isHTMLContent(text);
  const markdownSyntaxDetected = !isHTML && isMarkdownContent(text);
  return {
    markdownEnabledFromSplash,
    isHTMLContent: isHTML,
    markdownSyntaxDetected,
    markdownHandledByUIBubble: markdownEnabledFromSplash && markdownSyntaxDetected,
  };
}

const OWN_LINE = /^(p|div|li|tr|dt|dd|pre|blockquote|h[1-6])$/;

function textIn({tag, children}: Element): string {
  const text = children.map(one => (typeof one === 'string' ? one : textIn(one))).join('');
  if (tag === 'br') {
    return '\n';
  }
  return OWN_LINE.test(tag)
    ? `\n${tag === 'li' ? '• ' : ''}${text}\n`
    : /^t[dh]$/.test(tag)
      ? `${text} `
      : text;
}

/** A text as it is read: without the signs or tags that it is written with. */
export function textAsShown(text: string, isEnabled?: boolean): string {
  const form = getMarkdownHandlingSnapshot(text, isEnabled);
  if (form.isHTMLContent) {
    return textIn(readMarkup(text))
      .replace(/\s*\n\s*/g, '\n')
      .trim();
  }
  return form.markdownHandledByUIBubble
    ? blocksOf(text)
        .flatMap(block => ('code' in block ? block.code : block.runs.map(run => run.text)))
        .join('')
    : text;
}
