export type Part = {text: string; isFound: boolean};

/** Cuts a label where the searched text occurs in it: everywhere, or only the first time. */
export function highlightText(label: string, typed: string, everywhere: boolean): Part[] {
  const needle = typed.toLowerCase();
  const hay = label.toLowerCase();
  const parts: Part[] = [];
  let from = 0;
  let at = needle ? hay.indexOf(needle) : -1;
  while (at >= 0) {
    const end = at + needle.length;
    parts.push({text: label.slice(from, at), isFound: false});
    parts.push({text: label.slice(at, end), isFound: true});
    from = end;
    at = everywhere ? hay.indexOf(needle, end) : -1;
  }
  return [...parts, {text: label.slice(from), isFound: false}].filter(({text}) => text !== '');
}
