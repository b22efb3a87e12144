// The scripts that the built page loads at every start.
import {readFileSync, statSync} from 'node:fs';

/** A start must not pay for screens that it does not show. */
const LIMIT = 2_400_000;

export function startScripts() {
  const files = [...readFileSync('dist/index.html', 'utf8').matchAll(/<script src="([^"]+)"/g)];
  const bytes = files.reduce((sum, [, file]) => sum + statSync(`dist${file}`).size, 0);
  return {bytes, isSmall: files.length > 0 && bytes <= LIMIT};
}

if (process.argv[1]?.endsWith('startScripts.mjs')) {
  const {bytes, isSmall} = startScripts();
  console.log(`Every start loads ${bytes} bytes of script; ${LIMIT} are allowed.`);
  process.exit(isSmall ? 0 : 1);
}
