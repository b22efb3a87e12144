import {expect, type Locator, type Page} from '@playwright/test';

/** Opens the app as on a phone where the first-run questions have been answered. */
export async function openApp(page: Page, path = '/') {
  await page.addInitScript(() => {
    if (window !== window.top) {
      return;
    }
    localStorage.setItem('isFirstLaunch', 'false');
    localStorage.setItem('onboardingRequired', 'false');
    localStorage.setItem('isFirstTime', 'false');
  });
  await page.goto(path);
}

/** The ribbon of a developer build takes the taps on what lies beside and under it. */
export async function hideRibbon(page: Page) {
  await page.getByRole('button', {name: 'Dev', exact: true}).click();
  await page.getByRole('button', {name: 'Hide', exact: true}).click();
}

export const homeTab = (page: Page) => page.getByRole('tab').first();

/** On the sign-in pages: proves the number of a customer of the town, and waits until the pages have gone. */
export async function signIn(page: Page, customer = 102) {
  await page.getByLabel(/^(Mobile number|رقم الهاتف المحمول)$/).fill(`55000${customer}`);
  await page.getByRole('button', {name: /^(Continue|متابعة)$/}).click();
  const code = page.getByLabel(/^(Enter the code|أدخل الرمز)$/);
  await code.fill('123456');
  // Until then, scrolling to a button below moves all pages along, and the touch meets another one.
  await expect(code).toBeHidden();
}

/** Waits until a page has moved in. On a busy machine that takes long, and a touch may meet what lies beside. */
export async function standStill(thing: Locator) {
  let place: unknown;
  const hasStood = async () => {
    const former = place;
    place = await thing.boundingBox();
    return place !== null && JSON.stringify(place) === JSON.stringify(former);
  };
  await expect.poll(hasStood, {intervals: [300]}).toBe(true);
}

/** The browser's Back. After many in a row the app has to return to a spare entry before the next. */
export async function stepBack(page: Page) {
  await page.goBack();
  await page.waitForFunction(() => (history.state as {spare?: number} | null)?.spare);
}

/** Of a flight's card: it leaves at two in the morning or later. Earlier ones sell neither bags nor meals. */
export const SELLS_EXTRAS = /^[^:]*(?!0[01])\d\d:/;

/**
 * Presses what leads to a checkout whose Pay then lies under the finger, and expects that a second press
 * would not reach it as it comes up, but a later one would. The page itself looks: on a busy machine a
 * real second press would come too late.
 */
export async function pressBeforePay(button: Locator) {
  const reached = button.page().evaluate(
    () =>
      new Promise<{early: boolean; late: boolean}>(resolve => {
        const watch = ({clientX, clientY}: PointerEvent) => {
          let early = false;
          let upSince: number | undefined;
          const look = () => {
            const pay = document.querySelector('[data-testid=pay_button]');
            const isReached = Boolean(pay?.contains(document.elementFromPoint(clientX, clientY)));
            upSince ??= pay ? performance.now() : undefined;
            const upFor = performance.now() - (upSince ?? Infinity);
            early ||= isReached && upFor < 200;
            if (upFor < 200 || (!isReached && upFor < 10_000) || !pay) {
              requestAnimationFrame(look);
            } else {
              resolve({early, late: isReached});
            }
          };
          look();
        };
        addEventListener('pointerdown', watch, {capture: true, once: true});
      }),
  );
  await button.click();
  expect(await reached).toEqual({early: false, late: true});
}
