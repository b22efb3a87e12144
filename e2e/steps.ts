import type {Page} from '@playwright/test';

/** Opens the app as on a phone where the first-run questions have been answered. */
export async function openApp(page: Page, path = '/') {
  await page.addInitScript(() => {
    localStorage.setItem('isFirstLaunch', 'false');
    localStorage.setItem('onboardingRequired', 'false');
  });
  await page.goto(path);
}

export const homeTab = (page: Page) => page.getByRole('tab').first();
