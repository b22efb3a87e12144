const main = document.querySelector('main');
const isArabic = new URLSearchParams(location.search).get('lang') === 'ar';
const say = (english, arabic) => (isArabic ? arabic : english);
const locale = isArabic ? 'ar-u-nu-latn' : 'en-GB';
document.documentElement.lang = isArabic ? 'ar' : 'en';
document.documentElement.dir = isArabic ? 'rtl' : 'ltr';

/** Who comes, where to and what to show. The app tells it once the page has loaded. */
let visit;

/** An element with attributes and children; texts are never read as markup. */
function element(tag, attributes = {}, ...children) {
  const {pressed, ...rest} = attributes;
  const made = Object.assign(document.createElement(tag), rest);
  if (pressed !== undefined) {
    made.setAttribute('aria-pressed', pressed);
  }
  made.append(...children);
  return made;
}

async function ask(path, body) {
  const fields = {customer: visit.userData.id, language_id: Number(isArabic), ...body};
  const headers = {Authorization: `Bearer ${visit.accessKey}`, 'Content-Type': 'application/json'};
  const reply = body
    ? await fetch(`api/${path}`, {method: 'POST', headers, body: JSON.stringify(fields)})
    : await fetch(`api/${path}?${new URLSearchParams(fields)}`, {headers});
  if (!reply.ok) {
    throw new Error((await reply.json()).message);
  }
  return reply.json();
}

const money = amount => `QAR\u00a0${amount}`;
const show = (...children) => main.replaceChildren(...children);

function choices(className, entries, chosen, onChoose) {
  return element(
    'div',
    {className},
    ...entries.map(({id, content}) =>
      element(
        'button',
        {type: 'button', pressed: id === chosen, onclick: () => onChoose(id)},
        ...content,
      ),
    ),
  );
}

const HOURS = ['08:00 – 10:00', '12:00 – 14:00', '18:00 – 20:00'];

async function showHome() {
  const {services, today} = await ask('services');
  const days = Array.from({length: 5}, (_, index) => {
    const day = new Date(Date.parse(today) + (index + 1) * 86_400_000);
    return day.toLocaleDateString(locale, {weekday: 'short', day: 'numeric', month: 'short'});
  });
  const choice = {service: services[0].id, day: days[0], hour: HOURS[0], count: 1};
  const {userData, address} = visit;

  function draw() {
    const service = services.find(({id}) => id === choice.service);
    const choose = name => id => {
      choice[name] = id;
      draw();
    };
    const step = (sign, label, by) =>
      element(
        'button',
        {
          type: 'button',
          ariaLabel: label,
          disabled: choice.count + by < 1,
          onclick: () => choose('count')(choice.count + by),
        },
        sign,
      );
    const named = id => ({id, content: [id]});
    show(
      element(
        'section',
        {},
        element('h1', {}, say('Fresh by tomorrow', 'نظيفة غداً')),
        element(
          'p',
          {},
          say(
            `Hello ${userData.first_name ?? ''}, what can we clean?`,
            `أهلاً ${userData.first_name ?? ''}، ماذا ننظّف لك؟`,
          ),
        ),
      ),
      element(
        'div',
        {className: 'place'},
        element('b', {}, address.name ?? say('Your address', 'عنوانك')),
        element('small', {}, address.details ?? ''),
      ),
      choices(
        'grid',
        services.map(({id, icon, name, unit, price}) => ({
          id,
          content: [
            element('img', {src: icon, alt: ''}),
            element('b', {}, name),
            element('small', {}, `${money(price)} / ${unit}`),
          ],
        })),
        choice.service,
        choose('service'),
      ),
      element(
        'section',
        {},
        element('h2', {}, say('When shall we come?', 'متى نأتي؟')),
        choices('row', days.map(named), choice.day, choose('day')),
        choices('row', HOURS.map(named), choice.hour, choose('hour')),
      ),
      element(
        'div',
        {className: 'count'},
        element('h2', {}, say('How many?', 'كم العدد؟')),
        element(
          'div',
          {},
          step('−', say('Fewer', 'أقل'), -1),
          element('b', {}, `${choice.count} × ${service.unit}`),
          step('+', say('More', 'أكثر'), 1),
        ),
      ),
      element(
        'button',
        {
          className: 'main',
          type: 'button',
          onclick: async event => {
            event.currentTarget.disabled = true;
            try {
              const booking = await ask('bookings', {
                service: choice.service,
                count: choice.count,
                address: [address.name, address.details].filter(Boolean).join(', '),
                slot: `${choice.day}, ${choice.hour}`,
              });
              showBooking(booking, say('Booked. Thank you!', 'تم الحجز. شكراً لك!'));
              main.append(
                element('button', {type: 'button', onclick: begin}, say('Book another', 'حجز آخر')),
              );
            } catch (error) {
              // What was chosen is still chosen.
              showFailure(error, draw);
            }
          },
        },
        say('Book', 'احجز'),
        element('bdi', {}, money(service.price * choice.count)),
      ),
    );
    // Only the rows are to move, and not the page.
    const {scrollY} = window;
    for (const chosen of main.querySelectorAll('.row [aria-pressed=true]')) {
      chosen.scrollIntoView({block: 'nearest', inline: 'nearest'});
    }
    scrollTo(0, scrollY);
  }
  draw();
}

function showBooking(booking, title = booking.name) {
  scrollTo(0, 0);
  const {name, unit, count, slot, address, total, uid, steps, step} = booking;
  show(
    element(
      'section',
      {},
      element('h1', {}, title),
      element('p', {}, `${name}, ${count} × ${unit}`),
      element('small', {}, element('bdi', {}, uid)),
    ),
    element('div', {className: 'place'}, element('b', {}, slot), element('small', {}, address)),
    element(
      'ol',
      {},
      ...steps.map((words, index) =>
        element('li', {className: index <= step ? 'done' : ''}, words),
      ),
    ),
    element(
      'div',
      {className: 'count'},
      element('h2', {}, say('Total', 'المجموع')),
      element('b', {}, element('bdi', {}, money(total))),
    ),
  );
}

async function showBookings() {
  const bookings = await ask('bookings');
  const one = bookings.find(({uid}) => uid === visit.bookingUID);
  if (one) {
    showBooking(one);
    return;
  }
  show(
    element('h1', {}, say('Your bookings', 'حجوزاتك')),
    ...(bookings.length === 0
      ? [element('p', {}, say('Nothing is booked yet.', 'لا توجد حجوزات بعد.'))]
      : []),
    ...bookings.map(booking =>
      element(
        'button',
        {type: 'button', className: 'card', onclick: () => showBooking(booking)},
        element('img', {src: booking.icon, alt: ''}),
        element(
          'div',
          {},
          element('b', {}, booking.name),
          element('small', {}, `${booking.steps[booking.step]} · ${booking.slot}`),
        ),
        element('bdi', {}, money(booking.total)),
      ),
    ),
  );
}

function showFailure({message}, onAgain) {
  console.error(message);
  show(
    element('h1', {}, say('This did not work', 'تعذّر ذلك')),
    element('p', {}, message),
    element('button', {type: 'button', onclick: onAgain}, say('Try again', 'حاول مجدداً')),
  );
}

async function begin() {
  try {
    await (visit.name === 'home' ? showHome() : showBookings());
  } catch (error) {
    showFailure(error, begin);
  }
}

addEventListener('message', ({source, data}) => {
  // On a phone the app speaks from inside the page, in a browser from the window around it.
  if ((source === window || source === window.parent) && data?.accessKey) {
    visit = data;
    console.log(`Opened for ${visit.name}`);
    void begin();
  }
});
