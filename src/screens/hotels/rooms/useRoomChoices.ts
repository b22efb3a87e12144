import {useState} from 'react';

import type {RoomGroup, RoomOption} from '@/records/hotel';

/** By position: one of the room's options, and one of the choices that this option has of its own. */
type Choice = {option: number; part: number};

export type RoomChoice = {
  option?: RoomOption;
  /** What is priced and booked: the option's own choice where it has some, else the option. */
  booked?: RoomOption;
  chooseOption: (option: RoomOption) => void;
  choosePart: (position: number) => void;
};

const FIRST: Choice = {option: 0, part: 0};

/** Not every supplier names its rooms: the others are told by their place in the list. */
export const roomKey = ({id}: RoomGroup, index: number) => String(id ?? `#${index}`);

/** What is chosen in each room, so that a room and the sheet with its details always agree. */
export function useRoomChoices(groups: RoomGroup[]) {
  const [choices, setChoices] = useState<Record<string, Choice>>({});

  return (group: RoomGroup): RoomChoice => {
    const {options} = group;
    const key = roomKey(group, groups.indexOf(group));
    const chosen = choices[key] ?? FIRST;
    const option = options[chosen.option] ?? options[0];
    const part = option?.options[chosen.part] ?? option?.options[0];
    const choose = (choice: Choice) => setChoices(now => ({...now, [key]: choice}));
    return {
      option,
      booked: part ? {...part, options: []} : option,
      chooseOption: next => choose({option: options.indexOf(next), part: 0}),
      choosePart: position => choose({...chosen, part: position}),
    };
  };
}
