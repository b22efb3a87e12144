import {measureList} from '../list.mjs';

/** 200 rows, many of them with pictures. */
const askedBefore = Array.from(
  {length: 100},
  (_, index) => ['hello', 'pizza near me', 'cancellation rules', "I'm hungry", 'help'][index % 5],
);

/** The chat while an answer streams into it. */
export default async function assistant({openApp}) {
  const page = await openApp({customer: 102, state: {adverts: [], greeted: [102], askedBefore}});
  await page.goto('/?route=MovaroAIModal');
  await page.getByLabel('Copy the answer').last().waitFor();
  const beginAnswer = async () => {
    await page.getByLabel('Ask for anything').fill('tell me a story');
    await page.getByRole('button', {name: 'Send the message'}).click();
    // Whoever scrolls back is left in peace by the answer.
    await page
      .getByText(/^Once there was/)
      .last()
      .waitFor();
    await page.mouse.move(195, 400);
    await page.mouse.wheel(0, -600);
  };
  return {'200 rows, one streams': await measureList(page, beginAnswer)};
}
