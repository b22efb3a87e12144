import {useRef, useState} from 'react';

import {KeyConstants, LAUNDRY_SERVICE_KEY} from '@/constants/buildSettings';
import {oneOf, record, scalar, text} from '@/records/shape';

import {toBase64} from './partnerData';

export type LogEntry = {
  time: string;
  type: 'console' | 'message' | 'customer' | 'error';
  message: string;
  data: string;
};

/** Lets the page's own console speak to the log too. */
export const CONSOLE_TO_APP = `
  for (const level of ['log', 'info', 'warn', 'error']) {
    const write = console[level];
    console[level] = (...words) => {
      write(...words);
      const type = level === 'error' ? 'error' : 'console';
      window.ReactNativeWebView?.postMessage(JSON.stringify({type, message: words.map(String).join(' ')}));
    };
  }`;

const said = record({type: oneOf('console', 'message', 'error'), message: text, data: scalar});

function readMessage(message: string): Omit<LogEntry, 'time' | 'data'> & {data?: unknown} {
  try {
    const sent: unknown = JSON.parse(message);
    const {type = 'message', message: words, data} = said.read(sent) ?? {};
    return words === undefined ? {type, message, data} : {type, message: words, data};
  } catch {
    return {type: 'message', message};
  }
}

/** What the partner's page gets and says, for developers. The keys never stand in it. */
export function useLaundryLog() {
  const [entries, setEntries] = useState<LogEntry[]>([]);
  const secrets = useRef([LAUNDRY_SERVICE_KEY, toBase64(LAUNDRY_SERVICE_KEY)].filter(Boolean));

  function add(type: LogEntry['type'], message: string, data?: unknown) {
    if (!KeyConstants.IS_DEV_MODE) {
      return;
    }
    const clean = (words: string) =>
      secrets.current.reduce((rest, secret) => rest.replaceAll(secret, '•••'), words);
    const entry = {
      type,
      time: new Date().toISOString().slice(11, 23),
      message: clean(message),
      data: data === undefined ? '' : clean(JSON.stringify(data, null, 2)),
    };
    setEntries(all => [...all, entry]);
  }

  return {
    entries,
    /** What the page was given. */
    addGreeting: ({accessKey, ...told}: {accessKey: string}) => {
      secrets.current.push(accessKey);
      add('customer', 'Given to the page', told);
    },
    hear: (message: string) => {
      const {type, message: words, data} = readMessage(message);
      add(type, words, data);
    },
  };
}
