/**
 * A cover takes some 40 ms to draw, and a list asks for dozens at once. Threads of their own do it,
 * so that no answer of the API waits behind them. They start when the first picture is asked for.
 */
import path from 'node:path';
import {Worker} from 'node:worker_threads';

import type {Subject} from './address';

export type Order = {id: number; drawing: string; subject: Subject};
export type Delivery = {id: number; picture?: Uint8Array; failure?: string};
type Painter = {thread: Worker; waiting: Map<number, (delivery: Delivery) => void>};

const MOST_PAINTERS = 3;
const START = `require('tsx/cjs'); require(${JSON.stringify(path.join(__dirname, 'painter.ts'))})`;

const painters = new Set<Painter>();
let lastId = 0;

function hire(): Painter {
  const painter: Painter = {
    thread: new Worker(START, {eval: true, execArgv: []}),
    waiting: new Map(),
  };
  const {thread, waiting} = painter;
  thread.on('message', (delivery: Delivery) => {
    waiting.get(delivery.id)?.(delivery);
    waiting.delete(delivery.id);
    if (waiting.size === 0) {
      // An idle thread must not keep the process alive.
      thread.unref();
    }
  });
  thread.on('error', error => {
    painters.delete(painter);
    waiting.forEach((settle, id) => settle({id, failure: String(error)}));
  });
  painters.add(painter);
  return painter;
}

function leastBusy(): Painter {
  const [painter] = [...painters].sort((one, other) => one.waiting.size - other.waiting.size);
  return painter && (painter.waiting.size === 0 || painters.size >= MOST_PAINTERS)
    ? painter
    : hire();
}

/** Nothing for an unknown drawing. */
export async function orderPicture(drawing: string, subject: Subject) {
  lastId += 1;
  const order: Order = {id: lastId, drawing, subject};
  const {thread, waiting} = leastBusy();
  thread.ref();
  thread.postMessage(order);
  const {picture, failure} = await new Promise<Delivery>(settle => waiting.set(order.id, settle));
  if (failure) {
    throw new Error(`Could not draw a ${drawing}: ${failure}`);
  }
  return picture;
}
