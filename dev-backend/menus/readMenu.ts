import type {Words} from '@dev-backend/words';

export type Ware = {
  emoji: string;
  /** What its picture shows, where the emoji alone does not do; see pictures/things.ts. */
  motif?: string;
  price: number;
  name: Words;
  description: Words;
};
export type WareGroup = {name: Words; wares: Ware[]};

/**
 * Reads the menus beside this file. A "#" begins a group; each other line is one ware: emoji and
 * motif, price, name, Arabic name, description, Arabic description.
 */
export function readMenu(text: string): WareGroup[] {
  const groups: WareGroup[] = [];
  for (const line of text.trim().split('\n')) {
    const cells = line.replace(/^# /, '').split(' | ');
    const [first = '', second = '', name = '', arabicName = '', ...descriptions] = cells;
    if (line.startsWith('#')) {
      groups.push({name: [first, second], wares: []});
    } else {
      const [emoji = '', motif] = first.split(' ');
      groups.at(-1)?.wares.push({
        emoji,
        motif,
        price: Number(second),
        name: [name, arabicName],
        description: [descriptions[0] ?? '', descriptions[1] ?? ''],
      });
    }
  }
  return groups;
}
