import type {IncomingMessage} from 'node:http';
import type {Duplex} from 'node:stream';

import {WebSocketServer} from 'ws';

import {acceptSocket} from './sockets';

const server = new WebSocketServer({noServer: true});

/** Turns a request of the HTTP server into a WebSocket, or refuses it. */
export async function upgradeToSocket(request: IncomingMessage, stream: Duplex, head: Buffer) {
  // An app that goes away during the handshake must not end the process.
  stream.on('error', () => stream.destroy());
  const {host, authorization, 'sec-websocket-protocol': names} = request.headers;
  const protocols = names?.split(',').map(name => name.trim());
  const open = await acceptSocket(`ws://${host}${request.url}`, {authorization, protocols});
  if (!open) {
    stream.end('HTTP/1.1 404 Not Found\r\nConnection: close\r\n\r\n');
    return;
  }
  server.handleUpgrade(request, stream, head, socket => {
    const {receive, closed} = open({send: text => socket.send(text), close: () => socket.close()});
    socket.on('message', (data: Buffer) => receive(data.toString()));
    socket.on('close', closed);
    socket.on('error', () => socket.terminate());
  });
}
