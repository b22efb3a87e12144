import type {Page} from '@playwright/test';

import {findChromium} from '../scripts/findChromium.mjs';
import {hideRibbon, openApp, signIn} from './steps';
import {expect, test} from './world';

// A microphone that beeps, instead of a customer who speaks.
const FAKE_MICROPHONE = ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'];
test.use({
  launchOptions: {executablePath: findChromium(), args: FAKE_MICROPHONE},
  permissions: ['geolocation', 'microphone'],
});

type Watched = Window & {
  tracks: MediaStreamTrack[];
  /** Seconds of sound that were heard to their end. */
  heard: number;
  /** Lets the planted recogniser understand something. */
  understand?: (transcript: string) => void;
};

test.beforeEach(async ({page}) => {
  await page.addInitScript(() => {
    const watched = window as unknown as Watched;
    watched.tracks = [];
    watched.heard = 0;
    const {mediaDevices} = navigator;
    const open = mediaDevices.getUserMedia.bind(mediaDevices);
    mediaDevices.getUserMedia = async wanted => {
      const stream = await open(wanted);
      watched.tracks.push(...stream.getTracks());
      return stream;
    };
    const listenTo = (audio: HTMLAudioElement) =>
      audio.addEventListener('ended', () => (watched.heard += audio.duration));
    // The browser's own recogniser needs a service that a test has not.
    class SpeechRecognition {
      onresult?: (event: object) => void;
      start = () => {
        watched.understand = transcript => this.onresult?.({results: [[{transcript}]]});
      };
      abort = () => {};
    }
    class WatchedAudio extends Audio {
      constructor(address?: string) {
        super(address);
        listenTo(this);
      }
    }
    Object.assign(window, {SpeechRecognition, Audio: WatchedAudio});
  });
  await openApp(page, '/?route=MovaroAIModal');
  await signIn(page);
  await hideRibbon(page);
});

const openMicrophones = (page: Page) =>
  page.evaluate(
    () =>
      (window as unknown as Watched).tracks.filter(({readyState}) => readyState === 'live').length,
  );
const secondsHeard = (page: Page) => page.evaluate(() => (window as unknown as Watched).heard);
const say = (page: Page, words: string) =>
  page.evaluate(said => (window as unknown as Watched).understand?.(said), words);

async function askAloud(page: Page) {
  await page.getByRole('button', {name: /^Dictate/}).hover();
  await page.mouse.down();
  // A busy page may hear that a mouse was released before it has counted the press as a long one.
  await expect(page.getByRole('timer')).toHaveText(/0:0[1-9]/);
  await page.mouse.up();
  // A busy machine takes its time to open the microphone, which beeps twice a second.
  await expect.poll(() => openMicrophones(page)).toBe(1);
  await page.waitForTimeout(1500);
  await page.getByRole('button', {name: 'Send the recording'}).click();
}

test('a hotel is found by voice', async ({page, world}) => {
  await world.change({heard: ['a hotel in Lagoon for the weekend']});
  await askAloud(page);
  await expect(page.getByText('a hotel in Lagoon for the weekend')).toBeVisible();
  expect(await openMicrophones(page)).toBe(0);

  await expect(page.getByText('Sandbar Resort')).toBeVisible();
  // The whole answer, once: "Here is what I found."
  await expect.poll(() => secondsHeard(page)).toBeCloseTo(1.73, 1);
});

test('a page opens without cutting off the answer, which a new question does', async ({
  page,
  world,
}) => {
  await world.change({heard: ['open my vouchers']});
  await askAloud(page);
  await expect(page.getByRole('heading', {name: 'Vouchers'})).toBeVisible();
  await expect.poll(() => secondsHeard(page)).toBeCloseTo(2.45, 1);

  await page.goBack();
  const field = page.getByLabel('Ask for anything');
  await field.fill('count to twenty');
  await field.press('Enter');
  const stop = page.getByRole('button', {name: 'Stop the answer'});
  await expect(page.getByText(/nineteen, twenty/)).toBeVisible();
  await expect(stop).toBeVisible();
  await field.fill('say something');
  await expect(stop).toBeHidden();
  await field.press('Enter');
  await expect(page.getByText('Done. Is there anything else?')).toBeVisible();
  await expect(stop).toBeHidden();
  expect(await secondsHeard(page)).toBeLessThan(6);
});

test.describe('in Arabic', () => {
  test.use({locale: 'ar'});

  test('a message is dictated, and the assistant called by its name', async ({page}) => {
    await page.getByRole('button', {name: /^إملاء/}).click();
    await page.getByRole('button', {name: 'تشغيل الميكروفون'}).click();
    await expect(page.getByRole('button', {name: /^إملاء/})).toHaveAttribute('aria-pressed', 'true');
    await say(page, 'عد إلى');
    await say(page, 'عد إلى عشرين');
    await page.getByRole('button', {name: 'إرسال الرسالة'}).click();
    await expect(page.getByText(/^واحد، اثنان/)).toBeVisible();

    // It speaks for a while, and would hear itself.
    await expect(page.getByText('قل "موفارو" لتتحدث')).toBeHidden();
    await page.getByRole('button', {name: 'إيقاف الإجابة'}).click();
    await expect(page.getByText('قل "موفارو" لتتحدث')).toBeVisible();
    await say(page, 'مرحبا موفارو');
    await expect(page.getByRole('timer')).toHaveText(/0:0[1-9]/);
    expect(await openMicrophones(page)).toBe(1);
    await page.getByRole('button', {name: 'حذف التسجيل'}).click();
    await expect(page.getByText('قل "موفارو" لتتحدث')).toBeVisible();
    expect(await openMicrophones(page)).toBe(0);
  });
});

test('a question is dropped at home, and the next one answered there', async ({page, world}) => {
  await world.change({heard: ['hello']});
  await page.getByRole('button', {name: 'Close'}).click();
  // Until the chat has slid away, `hover` would scroll home to the button behind it. Screen readers leave it before.
  await expect(page.getByRole('button', {name: 'Close', includeHidden: true})).toHaveCount(0);
  const button = page.getByRole('button', {name: 'Movaro AI'});
  const hold = async () => {
    await button.hover();
    await page.mouse.down();
    await expect(page.getByText('Release to send')).toBeVisible();
    await expect.poll(() => openMicrophones(page)).toBe(1);
  };

  await hold();
  const {x, y} = (await button.boundingBox())!;
  await page.mouse.move(x + 20, y + 80, {steps: 5});
  await page.mouse.up();
  await expect(page.getByText('Cancelled')).toBeVisible();
  expect(await openMicrophones(page)).toBe(0);

  await hold();
  // The microphone beeps twice a second.
  await page.waitForTimeout(1000);
  await page.mouse.up();
  expect(await openMicrophones(page)).toBe(0);
  await expect.poll(() => secondsHeard(page)).toBeCloseTo(2.1, 1);
});
