export const NAME_LENGTH = 18;
export const MESSAGE_LENGTH = 60;

/** Any greeting but the current one; that one when there is no other. */
export function findRandomGreeting(
  greetings: readonly string[] = [],
  current = '',
  maxLength = MESSAGE_LENGTH,
): string {
  const cut = greetings.map(greeting => greeting.slice(0, maxLength));
  const others = cut.filter(greeting => greeting !== current);
  return others[Math.floor(Math.random() * others.length)] ?? cut[0] ?? '';
}
