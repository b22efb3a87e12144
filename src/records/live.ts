import {sends} from './route';
import {type AnyShape, needed, number, type Read, record, text} from './shape';

/** One operation of the GraphQL service, declared once for the app and the local back end. */
export type LiveOperation<Variables = never, Result extends AnyShape = AnyShape> = {
  query: string;
  /** The field of `data` that holds the result. */
  root: string;
  variables?: (variables: Variables) => void;
  /** Of a subscription that speaks steadily: the usual time from one event to the next. */
  beatMs?: number;
  /** Of a subscription, each event. One that lacks a `needed` field is dropped. */
  result: Result;
};

const operation = <Variables, Result extends AnyShape>(
  declared: LiveOperation<Variables, Result>,
) => declared;

/** Where the driver of an order is. */
export const driverPosition = operation({
  query: `subscription MySubscription($driverId: String!){
    onPositionUpdatedSingle(driverId:$driverId){ driverId orderId lat long createdAt }
  }`,
  root: 'onPositionUpdatedSingle',
  beatMs: 5000,
  variables: sends<{driverId: string}>(),
  result: record({
    driverId: text,
    orderId: text,
    lat: needed(number),
    long: needed(number),
    createdAt: text,
  }),
});

export const projectGoQueries = {
  SUB_LOCATION: operation({
    query: `subscription OnDriverLocationUpdate($driverId: String!) {
      onDriverLocationUpdate(driverId: $driverId) {
        driverId tripId latitude longitude heading speed timestamp
      }
    }`,
    root: 'onDriverLocationUpdate',
    beatMs: 2000,
    variables: sends<{driverId: string}>(),
    result: record({
      driverId: text,
      tripId: text,
      latitude: needed(number),
      longitude: needed(number),
      /** Degrees from north. */
      heading: number,
      /** Metres a second. */
      speed: number,
      timestamp: number,
    }),
  }),
  SUB_PROGRESS: operation({
    query: `subscription OnDriverProgress($tripId: String!) {
      onDriverProgress(tripId: $tripId) { tripId ver idx frac remaining_m eta_s lat lon heading ts }
    }`,
    root: 'onDriverProgress',
    beatMs: 5000,
    variables: sends<{tripId: string}>(),
    result: record({
      tripId: text,
      ver: number,
      idx: number,
      frac: number,
      remaining_m: number,
      /** Seconds to the next stop. */
      eta_s: number,
      lat: number,
      lon: number,
      heading: number,
      ts: number,
    }),
  }),
  SUB_ROUTE: operation({
    query: `subscription OnRouteUpdate($tripId: String!) {
      onRouteUpdate(tripId: $tripId) { tripId version polyline6 status distance_m duration_m }
    }`,
    root: 'onRouteUpdate',
    variables: sends<{tripId: string}>(),
    result: record({
      tripId: text,
      version: number,
      /** An encoded polyline of precision 6. */
      polyline6: text,
      /** One of `TripEvents`. */
      status: text,
      distance_m: number,
      duration_m: number,
    }),
  }),
};

export const mutationSendCustomerLocation = operation({
  query: `mutation SendCustomerLocation(
    $customerId: String!, $latitude: Float!, $longitude: Float!, $timestamp: AWSTimestamp
  ) {
    sendCustomerLocation(
      customerId: $customerId, latitude: $latitude, longitude: $longitude, timestamp: $timestamp
    ) { customerId latitude longitude timestamp }
  }`,
  root: 'sendCustomerLocation',
  variables: sends<{customerId: string; latitude: number; longitude: number; timestamp?: number}>(),
  result: record({customerId: text, latitude: number, longitude: number, timestamp: number}),
});

/** A document of the cloud store: its id, then its fields. */
export const liveDocument = record({id: needed(text)});
export type LiveDocument = Read<typeof liveDocument>;

export const ongoingOrdersPath = (customerId: number | string) =>
  `customers/${customerId}/ongoing_orders`;

/** A document of `ongoingOrdersPath`; its id is the order's. */
export const liveOrder = record({...liveDocument.fields, eta_short: text, eta_short_ar: text});
export type LiveOrder = Read<typeof liveOrder>;
