import type {Point} from '@/records/common';

type Pin = Point & {id: string; label: string};

/** In points of the screen, as `MapPin` draws them. */
const HEIGHT = 36;
const widthOf = ({label}: Pin) => 30 + label.length * 7.5;

/**
 * Joins the pins that would cover one another, each group around its first pin. The chosen one comes
 * first, so that it always keeps its place. `pointsPerDegree` is the map's scale along a parallel.
 */
export function groupPins<Entry extends Pin>(
  pins: readonly Entry[],
  pointsPerDegree: number,
  chosenId: string,
): [Entry, ...Entry[]][] {
  const groups: [Entry, ...Entry[]][] = [];
  const isCovered = (one: Entry, other: Entry) => {
    const across = Math.abs(one.longitude - other.longitude) * pointsPerDegree;
    // Towards the poles a degree of longitude is shorter than one of latitude.
    const stretch = Math.cos((one.latitude * Math.PI) / 180);
    const down = (Math.abs(one.latitude - other.latitude) * pointsPerDegree) / stretch;
    return across < (widthOf(one) + widthOf(other)) / 2 && down < HEIGHT;
  };
  for (const pin of [...pins].sort(
    (one, other) => +(other.id === chosenId) - +(one.id === chosenId),
  )) {
    const group = groups.find(([first]) => isCovered(first, pin));
    if (group) {
      group.push(pin);
    } else {
      groups.push([pin]);
    }
  }
  return groups;
}
