// Brings the browser of the journeys where none starts: Playwright's own, else the system's package.
import {execSync} from 'node:child_process';

import {chromium} from '@playwright/test';

import {findChromium} from './findChromium.mjs';

const starts = () =>
  chromium.launch({executablePath: findChromium()}).then(
    browser => browser.close().then(() => true),
    () => false,
  );

const run = command => {
  try {
    execSync(command, {stdio: 'ignore'});
    return true;
  } catch {
    return false;
  }
};

async function install() {
  console.log('Installing Chromium for the journeys …');
  const isDownloaded = run('playwright install --no-shell chromium');
  // A bare Linux lacks the libraries that a downloaded browser needs; a package brings them along.
  if (!(await starts())) {
    run(
      isDownloaded
        ? 'playwright install-deps chromium'
        : 'apt-get update && apt-get install -y chromium fonts-noto-core',
    );
  }
  return starts();
}

if (!(await starts()) && (process.env.CHROMIUM || !(await install()))) {
  console.error(
    'The journeys need Chromium, and none starts: install it, or name its file in CHROMIUM.',
  );
  process.exit(1);
}
