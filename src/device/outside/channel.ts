import {SERVICE_HOSTS} from '@/constants/buildSettings';
import type {OutsideEvent} from '@/records/outside';

type Listener = (event: OutsideEvent) => void;

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 30_000;
const listeners = new Set<Listener>();
let isOpen = false;

/** Every finished line "data: {…}" is one event. */
function tell(line: string) {
  if (line.startsWith('data:')) {
    const event = JSON.parse(line.slice('data:'.length)) as OutsideEvent;
    listeners.forEach(listener => listener(event));
  }
}

/** Phones have no `EventSource`, but a request tells what has arrived so far. */
function open(pause = FIRST_PAUSE_MS) {
  const request = new XMLHttpRequest();
  let read = 0;
  request.open('GET', `${SERVICE_HOSTS.outside}events`);
  request.onprogress = () => {
    const end = request.responseText.lastIndexOf('\n') + 1;
    const lines = request.responseText.slice(read, end).split('\n');
    read = end;
    lines.forEach(tell);
  };
  request.onloadend = () => {
    const next = read > 0 ? FIRST_PAUSE_MS : Math.min(pause * 2, LONGEST_PAUSE_MS);
    setTimeout(open, pause, next);
  };
  request.send();
}

/** What the back end sends to the running app: notices, links, messages, changed flags. */
export function onOutside<Kind extends OutsideEvent['kind']>(
  kind: Kind,
  listener: (event: Extract<OutsideEvent, {kind: Kind}>) => void,
): () => void {
  const listen: Listener = event =>
    event.kind === kind && listener(event as Extract<OutsideEvent, {kind: Kind}>);
  listeners.add(listen);
  if (!isOpen && SERVICE_HOSTS.outside) {
    isOpen = true;
    open();
  }
  return () => listeners.delete(listen);
}
