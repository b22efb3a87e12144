/** The time as testers read it beside the logs of the voice service. */
const time = () =>
  `[${new Date().toLocaleTimeString()}.${String(Date.now() % 1000).padStart(3, '0')}]`;

export const warn = (words: string) => console.warn(`⚠️ ${words}`);
export const warnAt = (words: string) => warn(`${time()} ${words}`);
export const failAt = (words: string, error: unknown) =>
  console.warn(`❌ ${time()} ${words}`, (error as Error).message);

/** A step of a call that has not worked, while the call goes on. */
export const warnTagged = (tag: string, detail: string | object = '') =>
  console.warn(`[RTC] ${tag} ${typeof detail === 'string' ? detail : JSON.stringify(detail)}`);
