/** What a card takes for a badge: its type alone, or a type with a text of its own. */
export type BadgeSlot<Type extends string> = Type | {type: Type; label?: string};

export function resolveBadgeSlot<Type extends string>(
  slot: BadgeSlot<Type> | undefined,
): {type: Type; label?: string} | undefined {
  return typeof slot === 'string' ? {type: slot} : slot;
}
