/**
 * Runs in an HTML card, whose `post` reaches the app. It makes a button of each element that has
 * "data-onclick", also of those that come later, and tells how high the page is.
 */
export const PAGE_SCRIPT = `
  const tellHeight = () => {
    const {body, documentElement: root} = document;
    const heights = [root.scrollHeight, root.offsetHeight];
    const height = Math.ceil(Math.max(body ? body.scrollHeight : 0, body ? body.offsetHeight : 0, ...heights));
    if (height > 0) post(String(height));
  };
  const press = event => {
    const element = event.currentTarget || event.target;
    event.preventDefault();
    event.stopPropagation();
    const onClick = element.getAttribute('data-onclick');
    if (onClick && event.isTrusted) post(JSON.stringify({type: 'onClick', onClick}));
  };
  const wire = () => {
    for (const element of document.querySelectorAll('[data-onclick]')) {
      element.removeEventListener('click', press);
      element.addEventListener('click', press);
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
