import type {Id} from '@/records/shape';

import {type Doubt, keepDoubt, newDoubt, settleDoubt} from './doubts';
import {findPaid} from './findPaid';

type Row = {id?: number; day?: string; status?: string};

const PAID: Record<string, boolean> = {confirmed: true, cancelled: false};
const row = (id?: number, day?: string, status = 'confirmed'): Row => ({id, day, status});
const NOBODY_CAN_TELL = 'nobody can tell';

function find(rows: Row[], about: Partial<Doubt> = {}, earlier?: Id[]) {
  try {
    return findPaid(
      {...newDoubt({payer: '102', subjects: [], clue: {}}), ...about},
      {
        rows,
        idOf: ({id}) => id,
        earlier,
        fits: ({day}) => (day === undefined ? undefined : day === 'Friday'),
        isPaid: ({status = ''}) => PAID[status],
      },
    );
  } catch {
    return NOBODY_CAN_TELL;
  }
}

const paid = (id?: string) => expect.objectContaining({status: 'paid', id});

it.each<[string, ReturnType<typeof find>, unknown]>([
  ['the booking that the answer named', find([row(3), row(2)], {id: '2'}, [3]), paid('2')],
  ['it, by now for another day', find([row(2, 'Monday')], {id: '2'}, []), NOBODY_CAN_TELL],
  ['its end', find([row(2, 'Friday', 'cancelled')], {id: '2'}, []), {status: 'unpaid'}],
  ['a new one that fits', find([row(2, 'Friday'), row(1, 'Friday')], {}, [1]), paid('2')],
  ['one for another day', find([row(2, 'Monday')], {}, []), {status: 'unseen'}],
  ['only those from before', find([row(1, 'Friday'), row(2)], {}, [1, 2]), {status: 'unseen'}],
  ['a new one that names no day', find([row(2)], {}, []), NOBODY_CAN_TELL],
  ['one that is not settled', find([row(2, 'Friday', 'held')], {}, []), NOBODY_CAN_TELL],
  ['one that may be older', find([row(1, 'Friday')]), NOBODY_CAN_TELL],
  [
    'one of a list that came too late',
    find([row(2, 'Friday')], {unsure: [2]}, []),
    NOBODY_CAN_TELL,
  ],
  ['one without an id', find([row(undefined, 'Friday')], {}, [1]), NOBODY_CAN_TELL],
  ['one of several without', find([row(undefined, 'Friday')], {}, ['']), NOBODY_CAN_TELL],
  ['the same after the page said "paid"', find([row(2)], {saidPaid: true}, []), paid()],
  ['no row at all, whatever the page said', find([], {saidPaid: true}, []), {status: 'unseen'}],
])('finds %s', (_, found, expected) => {
  expect(found).toEqual(expected);
});

it('leaves a booking to the payment that is known to have made it', async () => {
  const other = newDoubt({payer: '102', subjects: ['boat 8, Friday'], clue: {}});
  await settleDoubt({...other, id: '2'}, true);
  const about = (subject: string) => find([row(2, 'Friday')], {subjects: [subject]}, []);
  expect(about('boat 7, Friday')).toEqual({status: 'unseen'});
  // Their lists may count alike.
  expect(about('hotel 7, Friday')).toEqual(paid('2'));
});

it('knows a booking that was taken up for something else, though its id is the same', async () => {
  const other = newDoubt({payer: '102', subjects: ['boat 9, Monday'], clue: {}});
  await keepDoubt({...other, id: '5', sentAt: other.sentAt + 1000});
  const about = (day: string) => find([row(5, day)], {id: '5', subjects: ['boat 9, Friday']}, []);
  expect(about('Monday')).toEqual({status: 'unseen'});
  expect(about('Friday')).toEqual(paid('5'));
  // Two boats may sail at one time.
  await settleDoubt({...other, id: '5'}, true);
  expect(about('Friday')).toEqual({status: 'unseen'});
});
