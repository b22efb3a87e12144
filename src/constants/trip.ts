/** The back end spells two cancellations with one "l" and one with two. */
export enum TripStatus {
  REQUESTED = 'requested',
  CREATED = 'created',
  ACCEPTED = 'accepted',
  ARRIVED_AT_PICKUP = 'arrived_at_pickup',
  IN_PROGRESS = 'in_progress',
  ARRIVED_AT_DROP_OFF = 'arrived_at_drop_off',
  COMPLETED = 'completed',
  CANCELED_RIDER = 'canceled_rider',
  CANCELED_DRIVER = 'canceled_driver',
  EXPIRED = 'expired',
  SYSTEM_CANCELLED = 'system_cancelled',
  DRIVER_NOT_FOUND = 'driver_not_found',
}

/** The `status` of a route update. */
export enum TripEvents {
  TRIP_REQUESTED = 'TRIP_REQUESTED',
  TRIP_ASSIGNED = 'TRIP_ASSIGNED',
  TRIP_PICKEDUP = 'TRIP_PICKEDUP',
  TRIP_COMPLETED = 'TRIP_COMPLETED',
  TRIP_DESTINATION_CHANGED = 'TRIP_DESTINATION_CHANGED',
  DRIVER_APPROACHING_PICKUP = 'DRIVER_APPROACHING_PICKUP',
}

const WITH_DRIVER = [TripStatus.ACCEPTED, TripStatus.ARRIVED_AT_PICKUP, TripStatus.IN_PROGRESS];

const STREAM_STATUSES = {
  driverUpdate: WITH_DRIVER,
  tripProgress: WITH_DRIVER,
  routeUpdate: [
    TripStatus.REQUESTED,
    TripStatus.CREATED,
    ...WITH_DRIVER,
    TripStatus.ARRIVED_AT_DROP_OFF,
  ],
} satisfies Record<string, readonly TripStatus[]>;

export type TripStream = keyof typeof STREAM_STATUSES;

/** Whether a trip in this status has this subscription open. An unknown status has none. */
export const hasStream = (stream: TripStream, status: string | undefined): boolean =>
  (STREAM_STATUSES[stream] as readonly unknown[]).includes(status);

const ENDS: readonly unknown[] = [
  TripStatus.COMPLETED,
  TripStatus.CANCELED_RIDER,
  TripStatus.CANCELED_DRIVER,
  TripStatus.EXPIRED,
  TripStatus.SYSTEM_CANCELLED,
  TripStatus.DRIVER_NOT_FOUND,
];

/** Nothing more will happen to a trip in this status. */
export const hasEnded = (status: string | undefined): boolean => ENDS.includes(status);
