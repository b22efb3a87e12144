import {useEffect, useState} from 'react';

const PAUSE_MS = 250;

/** What was typed, once there is a pause between the keys. An emptied field counts at once. */
export function useSettled(wanted: string): string {
  const [settled, setSettled] = useState(wanted);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(wanted), wanted ? PAUSE_MS : 0);
    return () => clearTimeout(timer);
  }, [wanted]);
  return settled;
}

/** The text of a search field: `wanted` follows the keys, `settled` waits for a pause between them. */
export function useTyping() {
  const [typed, setTyped] = useState('');
  const wanted = typed.trim();
  return {typed, setTyped, wanted, settled: useSettled(wanted)};
}
