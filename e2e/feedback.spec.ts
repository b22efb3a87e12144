import type {Page} from '@playwright/test';

import {openApp} from './steps';
import {expect, test} from './world';

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});

// The kit on a modal page, which every sheet and notice has to cover.
test.beforeEach(async ({page, world}) => {
  await world.change({adverts: []});
  await openApp(page, '/kit');
  await button(page, 'Pages').click();
  await button(page, 'The kit as a modal page').click();
  await expect(button(page, 'Headers')).toHaveCount(1);
});

test('every sheet covers a modal page, and back closes the sheet alone', async ({page}) => {
  const sheet = page.getByRole('dialog');
  for (const [section, open, content] of [
    ['Feedback', 'Open the alert sheet', 'Sign in to go on'],
    ['Feedback', 'Open the contact sheet', 'Chat with customer care'],
    ['Sheets', 'Open with content', 'Whatever a screen wants to show'],
    ['Sheets', 'Open with a list', 'Row 1'],
    ['Sheets', 'Open the sheet', 'Row 2'],
  ] as const) {
    await button(page, section).click();
    await button(page, open).click();
    // Nothing lies above the text.
    await sheet.getByText(content, {exact: true}).click({trial: true});
    await page.goBack();
    await expect(sheet).toHaveCount(0);
    await expect(button(page, open)).toBeFocused();
  }
});

test('notices cover a modal page and leave it usable', async ({page}) => {
  for (const [open, action] of [
    ['Open the snackbar', 'View'],
    ['Open the toast', 'Got it'],
    ['Show the public alert', 'Undo'],
  ] as const) {
    await button(page, 'Feedback').click();
    await button(page, open).click();
    await button(page, action).waitFor();
    await button(page, 'Go back').click({trial: true});
    await button(page, 'Open the alert').click({trial: true});
    await button(page, action).click();
    await expect(button(page, action)).toHaveCount(0);
  }
});

test('an alert waits for an answer, and is free again after a failed action', async ({
  page,
  faults,
}) => {
  await button(page, 'Feedback').click();
  await button(page, 'action fails').click();
  await button(page, 'Open the alert').click();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toBeFocused();
  const clear = alert.getByRole('button', {name: 'Clear'});
  await clear.click();
  await expect(clear).toBeDisabled();
  await page.goBack();
  await expect(clear).toBeEnabled();
  await alert.getByRole('button', {name: 'Cancel'}).click();
  await button(page, 'Show the notice').click();
  await page.goBack();
  // There is nothing to choose.
  await page.keyboard.press('Enter');
  await button(page, 'Open the alert').click({trial: true});
  expect(faults.splice(0)).toEqual([expect.stringContaining('The action failed')]);
});

test('a second tap on what closes a sheet does not reach the page below', async ({page}) => {
  await button(page, 'Sheets').click();
  await button(page, 'Open with content').click();
  const apply = button(page, 'Apply');
  await apply.click({trial: true});
  const {x, y, width, height} = (await apply.boundingBox())!;
  /** Counted in the page: on a busy machine a real second tap would come too late. */
  const isPageHit = (ms: number) =>
    page.evaluate(
      ([left, top, wait]) =>
        new Promise(resolve => {
          const look = () =>
            resolve(Boolean(document.elementFromPoint(left, top)?.closest('main')));
          addEventListener('click', () => setTimeout(look, wait), {once: true, capture: true});
        }),
      [x + width / 2, y + height / 2, ms] as const,
    );
  const [soon, later] = [isPageHit(300), isPageHit(1500)];
  await apply.click();
  expect(await soon).toBe(false);
  expect(await later).toBe(true);
});
