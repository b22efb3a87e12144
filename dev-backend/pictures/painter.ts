/** One thread of studio.ts. */
import {parentPort} from 'node:worker_threads';

import {drawPicture} from './draw';
import type {Delivery, Order} from './studio';

const deliver = (delivery: Delivery) => parentPort?.postMessage(delivery);

// A failed drawing is answered too, under the same id, so that the promise waiting in
// `orderPicture` settles.
parentPort?.on('message', ({id, drawing, subject}: Order) => {
  drawPicture(drawing, subject).then(
    picture => deliver({id, picture}),
    (error: unknown) => deliver({id, failure: String(error)}),
  );
});
