import {hideRibbon, openApp, signIn} from './steps';
import {expect, test} from './world';

const PHOTO = 'dev-backend/clips/files/pizza.webp';

for (const direction of ['ltr', 'rtl']) {
  test(`a customer talks to an agent through a dropped connection (${direction})`, async ({
    page,
    world,
  }) => {
    test.slow();
    const say = (english: string, arabic: string) => (direction === 'ltr' ? english : arabic);
    const button = (english: string, arabic: string) =>
      page.getByRole('button', {name: say(english, arabic), exact: true});
    const shown = (english: string, arabic: string) => page.getByText(say(english, arabic));
    const input = page.getByRole('textbox', {name: say('Type a message', 'اكتب رسالة')});
    const send = button('Send message', 'إرسال الرسالة');
    const photos = page.getByRole('img', {name: say('Photo', 'صورة'), exact: true});
    const complaint = say('The fries are missing', 'البطاطس ناقصة');

    await world.change({adverts: [], greeted: [102]});
    await page.addInitScript(value => localStorage.setItem('layoutDirection', value), direction);
    await openApp(page);
    await page.getByRole('tab').last().click();
    await button('Sign in', 'تسجيل الدخول').click();
    await signIn(page);
    await expect(page.getByRole('button', {name: /Saleh/})).toBeVisible();
    await button('Contact us', 'تواصل معنا').click();
    await button('Chat with customer care', 'الدردشة مع خدمة العملاء').click();

    await hideRibbon(page);
    await button('Talk to an agent', 'التحدث مع خدمة العملاء').click();
    await expect(shown('this is Layla', 'معك ليلى')).toBeVisible({timeout: 20_000});

    await input.fill(complaint);
    await world.fail({path: 'support/socket', answer: 'none', times: 'always'});
    await world.fail({path: 'chat/chat1', answer: 'none', times: 'always'});
    await send.click();
    await expect(shown('Your message was not sent', 'لم تُرسل رسالتك')).toBeVisible();
    await expect(input).toHaveValue(complaint);

    // Requests get through again before the socket does, so the answer waits at the back end.
    await world.change({faults: [{path: 'support/socket', answer: 'none', times: 'always'}]});
    const sent = page.waitForResponse(response => response.url().endsWith('/chat/chat1'));
    await send.click();
    await sent;
    await world.clock({advance_s: 10});
    await expect(shown(complaint, complaint)).toHaveCount(0);
    await world.change({faults: []});
    await expect(shown('what the shop packed', 'ما جهّزه المتجر')).toBeVisible({timeout: 40_000});
    await expect(shown(complaint, complaint)).toHaveCount(1);
    await expect(photos).toHaveCount(1);

    await button('Attach a photo or video', 'إرفاق صورة أو فيديو').click();
    const chooser = page.waitForEvent('filechooser');
    await button('Take a photo', 'التقاط صورة').click();
    await (await chooser).setFiles(PHOTO);
    await button('Share photo', 'إرسال الصورة').click();
    await expect(shown('I can see it', 'وصلني الملف')).toBeVisible({timeout: 20_000});
    await expect(photos.last()).toHaveAttribute('src', /support\/files\/.+\.jpg$/);

    // The phone changes its network, which closes nothing.
    await world.fail({path: 'support/socket', answer: 'silence', times: 0});
    await input.fill(say('bye', 'مع السلامة'));
    await send.click();
    await button('4', '4').click({timeout: 20_000});
    await button('Submit', 'إرسال').click();
    await expect(shown("We've got your feedback", 'وصلنا تقييمك')).toBeVisible();
    const rating = (await world.requests()).find(({path}) => path.endsWith('/rating'));
    expect(rating?.fields).toMatchObject({rating: 4});
  });
}
