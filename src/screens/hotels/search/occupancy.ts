import type {Occupancy} from '@/records/hotel';

export const MAX_ROOMS = 5;
export const MAX_ADULTS = 4;
export const MAX_CHILDREN = 4;
export const CHILD_AGES = Array.from({length: 18}, (_, age) => age);

type Rooms = Occupancy[];

export const newRoom = (): Occupancy => ({
  numOfRoom: 1,
  numOfAdults: 1,
  numOfChildren: 0,
  childAges: [],
});

const change = (rooms: Rooms, at: number, changed: (room: Occupancy) => Partial<Occupancy>) =>
  rooms.map((room, index) => (index === at ? {...room, ...changed(room)} : room));

export const addRoom = (rooms: Rooms): Rooms =>
  rooms.length < MAX_ROOMS ? [...rooms, newRoom()] : rooms;

export const removeRoom = (rooms: Rooms, at: number): Rooms =>
  rooms.length > 1 ? rooms.filter((_, index) => index !== at) : rooms;

export const changeAdults = (rooms: Rooms, at: number, by: 1 | -1): Rooms =>
  change(rooms, at, ({numOfAdults}) => ({
    numOfAdults: Math.min(Math.max(numOfAdults + by, 1), MAX_ADULTS),
  }));

/** The age comes afterwards. */
export const addChild = (rooms: Rooms, at: number): Rooms =>
  change(rooms, at, ({numOfChildren}) => ({
    numOfChildren: Math.min(numOfChildren + 1, MAX_CHILDREN),
  }));

export const addAge = (rooms: Rooms, at: number, age: number): Rooms =>
  change(rooms, at, ({childAges}) => ({childAges: [...childAges, age]}));

export const lacksAge = ({numOfChildren, childAges}: Occupancy) => childAges.length < numOfChildren;

/** The child at this place; without one, the last, who may have no age yet. */
export const removeChild = (rooms: Rooms, at: number, child?: number): Rooms =>
  change(rooms, at, ({numOfChildren, childAges}) => ({
    numOfChildren: numOfChildren - 1,
    childAges: childAges.filter((_, index) => index !== (child ?? numOfChildren - 1)),
  }));
