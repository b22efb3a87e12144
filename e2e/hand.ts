import {test as base, expect, type Locator, type Page} from '@playwright/test';

/**
 * A customer's hand for `click` and `fill`. Playwright's own do what nobody can: they scroll what only cuts off the
 * rest, and write without touching the field or a key. A journey for a mouse says `test.use(DESKTOP)`.
 */
export const test = base.extend<{hand: void}>({
  hand: [
    async ({page, hasTouch}, use) => {
      // The locators of every page, also of a second tab, share one prototype.
      const locators = Object.getPrototypeOf(page.locator('body')) as Locator;
      const {click, fill} = Object.getOwnPropertyDescriptors(locators);
      if (hasTouch) {
        Object.assign(locators, {click: press, fill: write});
      }
      await use();
      Object.defineProperties(locators, {click, fill});
    },
    {auto: true},
  ],
});

export const DESKTOP = {hasTouch: false, isMobile: false};

async function press(this: Locator, options: Parameters<Locator['tap']>[0] = {}) {
  const touch = async () => {
    await this.waitFor({timeout: options.timeout});
    // A page that is just moving in is out of reach as well.
    await expect(async () => {
      const isOut = await this.evaluateAll(isOutOfReach);
      expect(isOut, 'out of reach: no scrolling brings it under a finger').toBe(false);
    }).toPass({timeout: 10_000});
    await this.tap(options);
  };
  await test.step(`Press ${String(this)}`, touch, {box: true});
}

async function write(this: Locator, text: string) {
  const type = async () => {
    await this.click();
    await this.evaluate(riseAboveKeyboard);
    await expect(this, 'what is typed goes nowhere').toBeFocused();
    const {keyboard} = this.page();
    await keyboard.press('ControlOrMeta+A');
    if (text === '') {
      await keyboard.press('Backspace');
    } else if (await this.evaluate(takesKeys)) {
      await keyboard.type(text);
    } else {
      await compose(this.page(), text);
    }
  };
  await test.step(`Type "${text}" into ${String(this)}`, type, {box: true});
}

/** Runs in the page: whether a phone's keyboard gives a field single signs, and not words. */
const takesKeys = (field: Element) => field.matches('[inputmode], [type=tel], [type=password]');

/**
 * As a phone's keyboard does: each letter sends its whole word anew, and a blank ends it. The last
 * word stays open, also for the Enter that follows.
 */
async function compose(page: Page, text: string) {
  const phone = await page.context().newCDPSession(page);
  for (const part of text.split(/(?<= )/)) {
    const word = part.trimEnd();
    for (let end = 1; end <= word.length; end += 1) {
      const typed = {text: word.slice(0, end), selectionStart: end, selectionEnd: end};
      await phone.send('Input.imeSetComposition', typed);
    }
    if (part !== word) {
      await page.keyboard.insertText(part);
    }
  }
}

/** Runs in the page, as a phone's browser does when its keyboard opens. */
async function riseAboveKeyboard(field: Element) {
  const keyboard = 280;
  if (field.getBoundingClientRect().bottom > innerHeight - keyboard) {
    field.scrollIntoView({block: 'center'});
  }
  // The app learns of it with the next frame.
  await new Promise(requestAnimationFrame);
  await new Promise(requestAnimationFrame);
}

/** Runs in the page: whether something cuts this off that does not scroll, or not far enough. */
function isOutOfReach([element]: Element[]) {
  if (!element) {
    return false;
  }
  let {top, bottom, left, right} = element.getBoundingClientRect();
  const isCutOff = (from: number, to: number, start: number, end: number) =>
    Math.min(to, end) - Math.max(from, start) < Math.min(to - from, 8);
  for (let box = element.parentElement; box; box = box.parentElement) {
    const edge = box.getBoundingClientRect();
    const {overflowX, overflowY, direction, position} = getComputedStyle(box);
    // What scrolls can bring it to anywhere between these, and shows it within its own edges.
    if (/auto|scroll/.test(overflowY)) {
      top = Math.max(edge.top, top - (box.scrollHeight - box.clientHeight - box.scrollTop));
      bottom = Math.min(edge.bottom, bottom + box.scrollTop);
    } else if (overflowY !== 'visible' && isCutOff(top, bottom, edge.top, edge.bottom)) {
      return true;
    }
    if (/auto|scroll/.test(overflowX)) {
      const room = box.scrollWidth - box.clientWidth;
      const before = box.scrollLeft + (direction === 'rtl' ? room : 0);
      left = Math.max(edge.left, left - (room - before));
      right = Math.min(edge.right, right + before);
    } else if (overflowX !== 'visible' && isCutOff(left, right, edge.left, edge.right)) {
      return true;
    }
    if (position === 'fixed') {
      return false;
    }
  }
  return false;
}
