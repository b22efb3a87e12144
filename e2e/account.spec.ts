import {openApp, signIn} from './steps';
import {expect, test} from './world';

test.beforeEach(({world}) => world.change({adverts: [], greeted: [102]}));

test('a customer proves another e-mail address, and leaves for good', async ({page, world}) => {
  const button = (name: string | RegExp) => page.getByRole('button', {name, exact: true});
  await openApp(page);
  await page.getByRole('tab', {name: 'Account'}).click();
  await button('Sign in').click();
  await signIn(page);

  await button(/^Profile/).click();
  await page.getByLabel('Email').fill('omar@home.example');
  await button('Verify').click();
  await page.getByLabel('Enter the code').fill('111111');
  await button('Verify Email').click();
  await expect(page.getByRole('alert')).toContainText('This code is not right.');
  await page.getByLabel('Enter the code').fill('123456');
  await button('Verify Email').click();

  // The address is the back end's already; the rest of the form still waits to be saved.
  await expect(button('Verify')).toHaveCount(0);
  await expect(button('Save')).toBeDisabled();
  await page.getByLabel('First name').fill('Omran');
  await button('Save').click();
  await button('OK').click();
  await expect(button('Profile: Omran Saleh')).toBeVisible();
  const [saved] = (await world.requests()).filter(({path}) => path.endsWith('profile/update'));
  expect(saved?.fields).toMatchObject({email_id: 'omar@home.example', first_name: 'Omran'});

  await button(/^Profile/).click();
  await button('Delete account').click();
  await button('Delete my account').click();
  await page.getByRole('tab', {name: 'Account'}).click();
  await button('Sign in').click();
  await signIn(page);
  await expect(page.getByLabel('First name')).toBeVisible();
});
