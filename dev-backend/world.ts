import {EventEmitter} from 'node:events';

/**
 * Everything that one developer, one test or one journey sees. Worlds share nothing, so tests run
 * side by side.
 */
export type World = {
  name: string;
  records: Map<string, object>;
  /** Tells open channels what changed. */
  signals: EventEmitter;
  /** Milliseconds that this world is ahead of the real time, and when its clock was stopped. */
  clock: {ahead: number; stopped_at: number | null};
};

const worlds = new Map<string, World>();
const seeds = new Map<string, (world: World) => object>();

export function getWorld(name: string): World {
  const world = worlds.get(name) ?? {
    name,
    records: new Map(),
    signals: new EventEmitter().setMaxListeners(0),
    clock: {ahead: 0, stopped_at: null},
  };
  worlds.set(name, world);
  return world;
}

/** Gives a world its first state back: its records are seeded anew, its clock shows the real time. */
export function resetWorld(world: World) {
  world.records.clear();
  world.clock = {ahead: 0, stopped_at: null};
}

/** Declares one kind of record under its name. A world seeds it when it is first asked for. */
export function recordsOf<T extends object>(name: string, seed: (world: World) => T) {
  if (seeds.has(name)) {
    throw new Error(`Two kinds of record are called "${name}"`);
  }
  seeds.set(name, seed);
  return (world: World) => readRecords(world, name) as T;
}

function readRecords(world: World, name: string): object {
  const seed = seeds.get(name);
  if (!seed) {
    throw new Error(`No records "${name}". There are: ${[...seeds.keys()].sort().join(', ')}`);
  }
  const records = world.records.get(name) ?? seed(world);
  world.records.set(name, records);
  return records;
}

/** Lays records over those of a world: objects field by field, null removes, all else replaces. */
export function changeWorld(world: World, state: Record<string, unknown>) {
  for (const [name, change] of Object.entries(state)) {
    world.records.set(name, layOver(readRecords(world, name), change) as object);
  }
}

function layOver(under: unknown, over: unknown): unknown {
  if (!isPlain(over)) {
    return over;
  }
  const result = isPlain(under) ? {...under} : {};
  for (const [key, value] of Object.entries(over)) {
    if (value === null && isPlain(result[key])) {
      delete result[key];
    } else {
      result[key] = layOver(result[key], value);
    }
  }
  return result;
}

function isPlain(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** The time in this world; tests may stop the clock or move it on. */
export function now(world: World): Date {
  return new Date((world.clock.stopped_at ?? Date.now()) + world.clock.ahead);
}

export function advanceClock({clock}: World, seconds: number) {
  clock.ahead += seconds * 1000;
}

/** A clock that is started again goes on from where it stood. */
export function runClock({clock}: World, isRunning: boolean) {
  const real = Date.now();
  clock.ahead -= real - (clock.stopped_at ?? real);
  clock.stopped_at = isRunning ? null : real;
}
