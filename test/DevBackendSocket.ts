import {setImmediate} from 'node:timers';

import {acceptSocket} from '@dev-backend/live/sockets';

const [CONNECTING, OPEN, CLOSED] = [0, 1, 3];

/** Stands for `WebSocket`: it reaches the local back end inside the test process, without a port. */
export class DevBackendSocket {
  readyState = CONNECTING;
  onopen: (() => void) | null = null;
  onclose: (() => void) | null = null;
  onmessage: ((event: {data: string}) => void) | null = null;
  private backEnd?: {receive: (text: string) => void; closed: () => void};

  constructor(url: string, protocols?: string[], options?: {headers?: Record<string, string>}) {
    const authorization = options?.headers?.Authorization;
    void acceptSocket(url, {authorization, protocols}).then(open => {
      if (!open || this.readyState === CLOSED) {
        this.close();
        return;
      }
      this.backEnd = open({
        send: data => setImmediate(() => this.onmessage?.({data})),
        close: () => this.close(),
      });
      this.readyState = OPEN;
      this.onopen?.();
    });
  }

  send(text: string) {
    setImmediate(() => this.backEnd?.receive(text));
  }

  close() {
    if (this.readyState !== CLOSED) {
      this.readyState = CLOSED;
      setImmediate(() => {
        this.backEnd?.closed();
        this.onclose?.();
      });
    }
  }
}
