import {useEffect, useEffectEvent, useRef, useState} from 'react';

/**
 * Gives a press handler that runs `onPress` after the next drawing. A busy phone delivers a tap on an
 * option and the one on "Add" together; run at once, the add would still hold the earlier choices.
 */
export function usePressAfterDrawing(onPress: () => void) {
  const [presses, setPresses] = useState(0);
  const answered = useRef(0);
  const answer = useEffectEvent(onPress);
  useEffect(() => {
    if (presses > answered.current) {
      answered.current = presses;
      answer();
    }
  }, [presses]);
  return () => setPresses(count => count + 1);
}
