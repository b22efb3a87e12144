/**
 * Runs in an HTML card, whose `post` reaches the app. It makes a button of each element that has
 * "data-onclick", also of those that come later, and tells how high the page is. The page can replace all
 * that is called here after the start, and so call `stop` with an event of its own making, but not `press`.
 */
export const PAGE_SCRIPT = `
  const tellHeight = () => {
    const {body, documentElement: root} = document;
    const height = Math.ceil(Math.max(...[body, root].flatMap(
      element => element ? [element.scrollHeight, element.offsetHeight] : []
    )));
    if (height > 0) post(+height);
  };
  const isPress = ({type, key}) => type === 'click' || key === 'Enter';
  const press = event => {
    const element = event.target.closest?.('[data-onclick]');
    const onClick = element && isPress(event) && element.getAttribute('data-onclick');
    if (onClick && event.isTrusted) post(JSON.stringify({type: 'onClick', onClick}));
  };
  for (const type of ['click', 'keydown']) window.addEventListener(type, press, true);
  const stop = event => {
    if (isPress(event)) {
      event.preventDefault();
      event.stopPropagation();
    }
  };
  const wire = () => {
    for (const element of document.querySelectorAll('[data-onclick]')) {
      for (const type of ['click', 'keydown']) {
        element.removeEventListener(type, stop);
        element.addEventListener(type, stop);
      }
      element.tabIndex = 0;
      element.setAttribute('role', 'button');
      element.style.cursor = 'pointer';
      element.style.userSelect = element.style.webkitUserSelect = 'none';
    }
  };
  const begin = () => {
    wire();
    tellHeight();
    new MutationObserver(wire).observe(document.body, {childList: true, subtree: true});
    for (const pause of [100, 500]) setTimeout(() => { wire(); tellHeight(); }, pause);
  };
  if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', begin);
  else begin();
  window.addEventListener('load', tellHeight);
`;
