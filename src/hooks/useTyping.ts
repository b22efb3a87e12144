import {useEffect, useState} from 'react';

const PAUSE_MS = 250;

/** The text of a search field: `wanted` follows the keys, `settled` waits for a pause between them. */
export function useTyping() {
  const [typed, setTyped] = useState('');
  const [settled, setSettled] = useState('');
  const wanted = typed.trim();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(wanted), wanted ? PAUSE_MS : 0);
    return () => clearTimeout(timer);
  }, [wanted]);
  return {typed, setTyped, wanted, settled};
}
