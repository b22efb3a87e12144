import {useEffect, useState} from 'react';

import {readOut} from '@/device/screenReader';
import {useIsSeen} from '@/hooks/useIsSeen';

type Props = {
  /** What the other side has said. */
  lines: readonly {id: string; words: string}[];
  /** It is heard already. */
  isSpoken?: boolean;
};

/** Lets screen readers say each line that joins a conversation, but not those that it begins with. */
export function ReadOut({lines, isSpoken = false}: Props) {
  const [known] = useState(() => new Set(lines.map(({id}) => id)));
  const isSeen = useIsSeen();
  useEffect(() => {
    for (const {id, words} of lines) {
      if (!known.has(id) && isSeen && !isSpoken) {
        readOut(words);
      }
      known.add(id);
    }
  }, [lines, known, isSeen, isSpoken]);
  return null;
}
