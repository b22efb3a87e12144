const MARK = 'shared-scripts';
const PATIENCE_MS = 5000;

/** Whether a newer release has taken this one's place: the server then lacks what this one still loads. */
export async function isReplaced() {
  const files = document.getElementById(MARK)?.textContent;
  const page = await fetch('/', {cache: 'no-store', signal: AbortSignal.timeout(PATIENCE_MS)}).then(
    answer => answer.text(),
    () => '',
  );
  // A network that asks for a login answers with a page of its own.
  return Boolean(files && page.includes(MARK) && !page.includes(files));
}
