/** The town's time of a slot such as "2025-05-17 18:30:00"; NaN for anything else. */
export const timeOfSlot = (slot = '') => new Date(slot.replace(' ', 'T')).getTime();

/** The slot at such a time. It names no zone, so that a phone abroad shows the time that was chosen. */
export const slotAt = (time: number | null) =>
  // Swedes write dates this way.
  time === null ? null : new Date(time).toLocaleString('sv');
