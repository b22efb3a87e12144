import {within} from '@/utils/within';

const MARK = 'shared-scripts';
const PATIENCE_MS = 3000;

/** Whether a newer release has taken this one's place: the server then lacks what this one still loads. */
export async function isReplaced() {
  const files = document.getElementById(MARK)?.textContent;
  const asked = fetch('/', {cache: 'no-store'}).then(answer => answer.text());
  const page = await within(
    asked.catch(() => undefined),
    PATIENCE_MS,
  );
  // A network that asks for a login answers with a page of its own.
  return Boolean(files && page?.includes(MARK) && !page.includes(files));
}
