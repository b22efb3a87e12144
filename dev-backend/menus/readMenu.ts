type Words = readonly [english: string, arabic: string];

export type Ware = {emoji: string; price: number; name: Words; description: Words};
export type WareGroup = {name: Words; wares: Ware[]};

/** Reads the menus beside this file: a "#" begins a group, each other line is one ware. */
export function readMenu(text: string): WareGroup[] {
  const groups: WareGroup[] = [];
  for (const line of text.trim().split('\n')) {
    const cells = line.replace(/^# /, '').split(' | ');
    const [first = '', second = '', name = '', arabicName = '', ...descriptions] = cells;
    if (line.startsWith('#')) {
      groups.push({name: [first, second], wares: []});
    } else {
      groups.at(-1)?.wares.push({
        emoji: first,
        price: Number(second),
        name: [name, arabicName],
        description: [descriptions[0] ?? '', descriptions[1] ?? ''],
      });
    }
  }
  return groups;
}
