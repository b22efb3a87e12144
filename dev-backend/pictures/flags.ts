const bands = (...colours: string[]) =>
  colours
    .map((colour, index) => {
      const height = 60 / colours.length;
      return `<rect y="${index * height}" width="90" height="${height}" fill="${colour}"/>`;
    })
    .join('');

/** The countries that the app serves. */
const FLAGS: Record<string, string> = {
  vd: `${bands('#7c1c4b')}<path d="M0 0H26l9 6-9 6 9 6-9 6 9 6-9 6 9 6-9 6 9 6-9 6H0Z" fill="#fff"/>`,
  sa: `${bands('#14763f')}<path d="M22 40h46M26 36v8" stroke="#fff" stroke-width="3"/><path d="M22 25q6-9 12 0t12 0 12 0 10 0" fill="none" stroke="#fff" stroke-width="4"/>`,
  ae: `${bands('#0b7a3b', '#fff', '#111')}<path d="M0 0h24v60H0Z" fill="#d0202e"/>`,
  kw: `${bands('#0b7a3b', '#fff', '#d0202e')}<path d="M0 0l22 20v20L0 60Z" fill="#111"/>`,
  bh: `${bands('#d0202e')}<path d="M0 0H24l12 6-12 6 12 6-12 6 12 6-12 6 12 6-12 6 12 6-12 6H0Z" fill="#fff"/>`,
  om: `${bands('#fff', '#d0202e', '#0b7a3b')}<path d="M0 0h24v60H0Z" fill="#d0202e"/><circle cx="12" cy="12" r="5" fill="#fff"/>`,
};

export function drawFlag(region: string): string | undefined {
  const flag = FLAGS[region];
  return (
    flag &&
    `<svg xmlns="http://www.w3.org/2000/svg" width="270" height="180" viewBox="0 0 90 60">${flag}</svg>`
  );
}
