const find = id => document.getElementById(id);
const world = decodeURIComponent(location.pathname.split('/')[2] ?? '');
const ARMS = ['on', 'off', 'test', 'control', 'a', 'b', 'c'];

let shown = 'requests';
let log = {requests: [], events: [], messages: [], faults: [], flags: {}};
const opened = new Set();

/** An element with attributes and children; texts are never read as markup. */
function element(tag, attributes = {}, ...children) {
  const made = Object.assign(document.createElement(tag), attributes);
  made.append(...children);
  return made;
}

const send = (method, path, body) =>
  fetch(path, {method, headers: {'Content-Type': 'application/json'}, body: JSON.stringify(body)});

const hour = at => element('time', {}, new Date(at).toLocaleTimeString('en-GB'));

function entry(key, line, details) {
  const row = element('details', {open: opened.has(key)}, element('summary', {}, ...line));
  row.append(element('pre', {}, JSON.stringify(details, null, 2)));
  row.addEventListener('toggle', () => (row.open ? opened.add(key) : opened.delete(key)));
  return row;
}

function requestRow({at, method, path, status, token, fields}) {
  const badge = element('span', {className: status < 300 ? 'status' : 'status bad'}, `${status}`);
  const line = [
    hour(at),
    badge,
    element('b', {}, path),
    element('small', {}, `${method} ${token}`),
  ];
  return entry(`${at}${path}`, line, fields);
}

function eventRow({at, service, type, name, properties}) {
  const line = [
    hour(at),
    element('b', {}, name ?? type),
    element('small', {}, `${service} ${type}`),
  ];
  return entry(`${at}${service}${name}`, line, properties ?? {});
}

const messageRow = ({at, to, text}) =>
  element('div', {className: 'row'}, element('span', {}, `${to}: ${text}`), hour(at));

function faultRow(fault) {
  const {path, status, delay_ms, answer, times} = fault;
  const remove = element('button', {type: 'button', ariaLabel: `Remove ${path}`}, '×');
  remove.addEventListener('click', () => {
    const faults = log.faults.filter(other => other !== fault);
    void send('PUT', 'state', {faults}).then(refresh);
  });
  const what = [status, answer && `answer: ${answer}`, delay_ms && `${delay_ms} ms late`, times];
  return element(
    'div',
    {className: 'row'},
    element('span', {}, path),
    element('small', {}, what.filter(Boolean).join(', ')),
    remove,
  );
}

function flagRow([key, {value}]) {
  const choice = element('select', {ariaLabel: key});
  choice.append(...ARMS.map(arm => element('option', {selected: arm === value}, arm)));
  choice.addEventListener(
    'change',
    () => void send('PUT', 'flags', {[key]: {value: choice.value}}),
  );
  return element('label', {className: 'row'}, element('span', {}, key), choice);
}

function fill(id, rows, none) {
  find(id).replaceChildren(...(rows.length ? rows : [element('p', {className: 'none'}, none)]));
}

function draw() {
  const words = find('filter').value.toLowerCase();
  const entries = log[shown].filter(one => JSON.stringify(one).toLowerCase().includes(words));
  const none = words ? 'Nothing fits.' : 'Nothing yet. Open the app in this world.';
  fill('list', entries.map(shown === 'requests' ? requestRow : eventRow), none);
  fill('messages', log.messages.map(messageRow), 'No message has left the town.');
  fill('faults', log.faults.map(faultRow), 'Everything works.');
  if (!find('flags').contains(document.activeElement)) {
    fill('flags', Object.entries(log.flags).map(flagRow), 'No flags.');
  }
}

let last = '';
async function refresh() {
  const text = await fetch('log').then(reply => reply.text());
  if (text !== last) {
    last = text;
    log = JSON.parse(text);
    draw();
  }
}

function readForm(form) {
  return Object.fromEntries(new FormData(form));
}

function fitSendForm() {
  const form = find('send');
  for (const field of form.querySelectorAll('[data-for]')) {
    const isUsed = field.dataset.for.includes(form.elements.kind.value);
    field.hidden = !isUsed;
    field.disabled = !isUsed;
  }
}

find('world').textContent = world;
find('filter').addEventListener('input', draw);
find('clear').addEventListener('click', () => {
  void send('PUT', 'state', {requests: [], reports: [], messages: []}).then(refresh);
});
for (const tab of document.querySelectorAll('[data-list]')) {
  tab.addEventListener('click', () => {
    shown = tab.dataset.list;
    for (const other of document.querySelectorAll('[data-list]')) {
      other.setAttribute('aria-pressed', `${other === tab}`);
    }
    draw();
  });
}

find('send').elements.kind.addEventListener('change', fitSendForm);
find('send').addEventListener('submit', event => {
  event.preventDefault();
  const {data, at_start, ...rest} = readForm(event.target);
  const extras = data === undefined ? {} : {data: JSON.parse(data || '{}')};
  void send('POST', 'push', {...rest, ...extras, at_start: at_start === 'on'});
});

find('plant').addEventListener('submit', event => {
  event.preventDefault();
  const {path, what, delay_ms, message, always} = readForm(event.target);
  const fault = {
    path,
    delay_ms: Number(delay_ms),
    ...(Number(what) && {status: Number(what), ...(message && {message})}),
    ...(['none', 'silence', 'garbage'].includes(what) && {answer: what}),
    ...(always && {times: 'always'}),
  };
  void send('POST', 'faults', fault).then(refresh);
});

fitSendForm();
void refresh();
setInterval(() => document.hidden || void refresh(), 1000);
