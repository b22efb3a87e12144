import type {Page} from '@playwright/test';

import {hideRibbon, openApp, signIn} from './steps';
import {expect, test} from './world';

type Customer = Window & {
  /** Says something, whatever it is, for so long. */
  speak: (milliseconds: number) => void;
  microphones: MediaStreamTrack[];
};

test.use({permissions: ['geolocation', 'microphone']});
test.beforeEach(async ({page}) => {
  // The browser's own made-up microphone beeps without a pause, and so never ends a sentence.
  await page.addInitScript(() => {
    const customer = window as unknown as Customer;
    customer.microphones = [];
    navigator.mediaDevices.getUserMedia = async () => {
      const context = new AudioContext();
      const voice = new OscillatorNode(context);
      const mouth = new GainNode(context, {gain: 0});
      const microphone = new MediaStreamAudioDestinationNode(context);
      voice.connect(mouth).connect(microphone);
      voice.start();
      customer.speak = milliseconds => {
        mouth.gain.value = 0.5;
        setTimeout(() => (mouth.gain.value = 0), milliseconds);
      };
      customer.microphones.push(...microphone.stream.getTracks());
      return microphone.stream;
    };
  });
  // A call belongs to the written conversation, which has to be there first.
  const conversation = page.waitForEvent('websocket', {
    predicate: socket => socket.url().includes('session_id='),
    // It waits through the start and the sign-in.
    timeout: 0,
  });
  await openApp(page, '/?route=MovaroAIModal');
  await signIn(page);
  await hideRibbon(page);
  await conversation;
});

const speak = (page: Page) => page.evaluate(() => (window as unknown as Customer).speak(1000));
const openMicrophones = (page: Page) =>
  page.evaluate(() =>
    (window as unknown as Customer).microphones
      .filter(({readyState}) => readyState === 'live')
      .map(({enabled}) => (enabled ? 'on' : 'muted')),
  );

const LANGUAGES = [
  {
    locale: 'en',
    talk: 'Talk with Movaro AI',
    listening: 'I am listening',
    question: 'a hotel in Lagoon for the weekend',
    answer: /^A room for two/,
    hotel: 'Sandbar Resort',
  },
  {
    locale: 'ar',
    talk: 'تحدث مع موفارو AI',
    listening: 'أستمع إليك',
    question: 'فندق في البحيرة لعطلة نهاية الأسبوع',
    answer: /^غرفة لشخصين/,
    hotel: 'منتجع الرمال',
  },
];
for (const {locale, talk, listening, question, answer, hotel} of LANGUAGES) {
  test.describe(locale, () => {
    test.use({locale});

    test('a hotel is found in a conversation, and its page ends it', async ({page, world}) => {
      await world.change({heard: [question]});
      await page.getByRole('button', {name: talk}).click();
      await expect(page.getByText(listening)).toBeVisible();
      await speak(page);
      await expect(page.getByText(question, {exact: true})).toBeVisible();
      await expect(page.getByText(answer)).toBeVisible();
      await page.getByRole('button', {name: hotel}).click();

      await expect(page.getByRole('heading', {name: hotel})).toBeVisible();
      expect(await openMicrophones(page)).toEqual([]);
      await page.goBack();
      await expect(page.getByRole('button', {name: talk})).toBeVisible();
      await expect(page.getByText(question, {exact: true})).toBeVisible();
    });
  });
}

test('the voice still speaks of a page that it has opened, and hears nothing there', async ({
  page,
  world,
}) => {
  await world.change({heard: ['open my vouchers']});
  await page.getByRole('button', {name: 'Talk with Movaro AI'}).click();
  await expect(page.getByText('I am listening')).toBeVisible();
  await speak(page);
  await expect(page.getByRole('heading', {name: 'Vouchers'})).toBeVisible();
  await expect.poll(() => openMicrophones(page)).toEqual([]);
  // It has not begun to answer when the page opens.
  await page.waitForTimeout(3000);
  await page.goBack();
  await expect(page.getByText('Your vouchers.')).toBeVisible();
  await expect(page.getByRole('button', {name: 'Talk with Movaro AI'})).toBeVisible();
});

test('a conversation that breaks off comes back by itself, and stays muted', async ({
  page,
  world,
}) => {
  await world.change({heard: ['help']});
  await page.getByRole('button', {name: 'Talk with Movaro AI'}).click();
  await page.getByRole('button', {name: 'Turn the microphone off'}).click();
  await expect(page.getByText('Tap the microphone to talk')).toBeVisible();
  await world.fail({path: 'agent/realtime/call', answer: 'none', times: 0});
  await expect(page.getByText('Connecting…')).toBeVisible();
  await expect(page.getByText('Tap the microphone to talk')).toBeVisible();
  expect(await openMicrophones(page)).toEqual(['muted']);

  await page.getByRole('button', {name: 'Turn the microphone on'}).click();
  await speak(page);
  await expect(page.getByText(/^I understand these phrases/)).toBeVisible();
  await page.getByRole('button', {name: 'End the conversation'}).click();
  expect(await openMicrophones(page)).toEqual([]);
});
