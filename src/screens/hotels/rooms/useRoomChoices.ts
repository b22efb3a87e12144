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

/** What is chosen in each room, so that a room and the sheet with its details always agree. */
export function useRoomChoices() {
  const [choices, setChoices] = useState<Record<string, Choice>>({});

  return ({id: given, options}: RoomGroup): RoomChoice => {
    const id = String(given);
    const chosen = choices[id] ?? FIRST;
    const option = options[chosen.option] ?? options[0];
    const part = option?.options[chosen.part] ?? option?.options[0];
    const choose = (choice: Choice) => setChoices(now => ({...now, [id]: choice}));
    return {
      option,
      booked: part ? {...part, options: []} : option,
      chooseOption: next => choose({option: options.indexOf(next), part: 0}),
      choosePart: position => choose({...chosen, part: position}),
    };
  };
}
