import type {ComponentProps, ReactNode} from 'react';

import {Card} from '@/components/Card';
import {Tag} from '@/components/Tag';
import type {PassengerEntry} from '@/records/flight';
import {getPassengerName} from '@/screens/flights/pieces/passengerName';

import {ExtraField} from './ExtraField';

type Props = Omit<ComponentProps<typeof ExtraField>, 'name' | 'price'> & {
  passenger: PassengerEntry;
  /** Of what this passenger has chosen, as it is written. */
  price: string;
  /** Below the choice. */
  children?: ReactNode;
};

/** What one passenger takes along. */
export function ExtraCard({passenger, price, children, ...field}: Props) {
  const name = getPassengerName(passenger);
  return (
    <Card title={passenger.label} subtitle={name} end={<Tag tone="brand" label={price} />}>
      <ExtraField {...field} name={name} />
      {children}
    </Card>
  );
}
