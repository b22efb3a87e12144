import {combineSlices, type Reducer} from '@reduxjs/toolkit';

const partitions = combineSlices();

// A file that is edited under a running app joins again.
const add = (reducerPath: string, reducer: Reducer) =>
  partitions.inject({reducerPath, reducer}, {overrideExisting: true});

/** The root reducer: these partitions, and all that join later. */
export function partitionsWith<State>(reducers: {[Name in keyof State]: Reducer<State[Name]>}) {
  Object.entries(reducers).forEach(([name, reducer]) => add(name, reducer as Reducer));
  return partitions as Reducer;
}

/**
 * Adds a feature's partition to the store when its file loads, so that a start does not pay for it,
 * and gives the selector of the partition. It has missed all earlier actions: whoever sends one of its
 * requests from elsewhere, such as a prefetch, first reads or dispatches something of the slice's file.
 */
export function joinStore<State>(slice: {
  name: string;
  reducer: Reducer<State>;
  getInitialState: () => State;
}) {
  add(slice.name, slice.reducer as Reducer);
  const start = slice.getInitialState();
  // The store holds the partition only from the next action on.
  return (state: object): State => (state as Record<string, State>)[slice.name] ?? start;
}
