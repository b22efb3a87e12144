import {useState} from 'react';

import type {RoomGroup, RoomOption} from '@/records/hotel';

type Rate = RoomOption['options'][number];

/** One of the room's options, and one of the choices that this option has of its own. */
type Choice = {option?: RoomOption; part?: Rate};

export type RoomChoice = {
  option?: RoomOption;
  /** What is priced and booked: the option's own choice where it has some, else the option. */
  booked?: RoomOption;
  chooseOption: (option: RoomOption) => void;
  choosePart: (position: number) => void;
};

/** Rooms are asked for anew whenever their page returns, and then may come in another order. */
function findAgain<One extends Rate>(rates: One[], chosen?: Rate): One | undefined {
  const alike = rates.filter(
    ({title, labels, refundable}) =>
      title === chosen?.title &&
      refundable === chosen.refundable &&
      String(labels) === String(chosen.labels),
  );
  return (
    alike.find(rate => rate === chosen) ??
    alike.find(({price}) => price === chosen?.price) ??
    alike[0] ??
    rates[0]
  );
}

/** Not every supplier names its rooms: the others are told by their place in the list. */
export const roomKey = ({id}: RoomGroup, index: number) => String(id ?? `#${index}`);

/** What is chosen in each room, so that a room and the sheet with its details always agree. */
export function useRoomChoices(groups: RoomGroup[]) {
  const [choices, setChoices] = useState<Record<string, Choice>>({});

  return (group: RoomGroup): RoomChoice => {
    const {options} = group;
    const key = roomKey(group, groups.indexOf(group));
    const option = findAgain(options, choices[key]?.option);
    const part = findAgain(option?.options ?? [], choices[key]?.part);
    const choose = (choice: Choice) => setChoices(now => ({...now, [key]: choice}));
    return {
      option,
      booked: part ? {...part, options: []} : option,
      chooseOption: next => choose({option: next}),
      choosePart: position => choose({option, part: option?.options[position]}),
    };
  };
}
