import {readFileSync} from 'node:fs';
import path from 'node:path';

import {type Context, Hono, type Next} from 'hono';

import {readLanguage, readNumber, readText, type TownEnv} from '@dev-backend/asked';
import {applyFaults} from '@dev-backend/faults';
import {picture} from '@dev-backend/town/pictures';
import {now} from '@dev-backend/world';

import {LAUNDRY_SERVICE_KEY} from '@/constants/buildSettings';

import {book, type Booking, bookingsOf, progressOf, SERVICES} from './bookings';

const FILES = path.join(__dirname, 'page');
const TYPES: Record<string, string> = {
  '.html': 'text/html',
  '.css': 'text/css',
  '.js': 'text/javascript',
};
const KEY_LASTS_MS = 60 * 60 * 1000;

const fromBase64 = (text: string) => Buffer.from(text, 'base64').toString();

/** The app's own key and the time of its making, each in Base64, joined and once more in Base64. */
function isValidKey(accessKey: string) {
  const [key = '', made = ''] = fromBase64(accessKey).split(':').map(fromBase64);
  // The key tells the time of the phone, not that of a world.
  return key === LAUNDRY_SERVICE_KEY && Math.abs(Date.now() - Number(made)) < KEY_LASTS_MS;
}

async function appOnly(context: Context<TownEnv>, next: Next) {
  const accessKey = context.req.header('Authorization')?.replace('Bearer ', '') ?? '';
  return isValidKey(accessKey)
    ? next()
    : context.json({message: 'Open this page in the app.'}, 401);
}

/** The partner's web application, and what it asks of its own server. */
export const laundryRoutes = new Hono<TownEnv>().use(applyFaults);

function sendFile(context: Context<TownEnv>, file: string) {
  context.header('Content-Type', `${TYPES[path.extname(file)]}; charset=utf-8`);
  return context.body(readFileSync(path.join(FILES, file)));
}
laundryRoutes.get('/', context => sendFile(context, 'index.html'));
laundryRoutes.get('/laundry.css', context => sendFile(context, 'laundry.css'));
laundryRoutes.get('/laundry.js', context => sendFile(context, 'laundry.js'));

const iconOf = (context: Context<TownEnv>, emoji: string) =>
  picture(new URL(context.req.url).origin, 'icon', emoji);

function shown(context: Context<TownEnv>, booking: Booking) {
  const language = readLanguage(context.get('fields'));
  const {kind, step} = progressOf(context.get('world'), booking);
  return {
    ...booking,
    icon: iconOf(context, kind.icon),
    name: kind.name[language],
    unit: kind.unit[language],
    total: kind.price * booking.count,
    steps: kind.steps.map(words => words[language]),
    step,
  };
}

laundryRoutes.use('/api/*', appOnly);

laundryRoutes.get('/api/services', context => {
  const language = readLanguage(context.get('fields'));
  const services = Object.entries(SERVICES).map(([id, {icon, name, unit, price}]) => {
    return {id, icon: iconOf(context, icon), name: name[language], unit: unit[language], price};
  });
  return context.json({services, today: now(context.get('world')).toISOString()});
});

laundryRoutes.get('/api/bookings', context => {
  const customer = readNumber(context.get('fields').customer) ?? 0;
  const bookings = bookingsOf(context.get('world'), customer);
  return context.json(bookings.map(booking => shown(context, booking)));
});

laundryRoutes.post('/api/bookings', context => {
  const {customer, service, count, address, slot} = context.get('fields');
  const customer_id = readNumber(customer);
  if (!customer_id || !SERVICES[readText(service)]) {
    return context.json({message: 'Unknown customer or service'}, 400);
  }
  const booking = book(context.get('world'), {
    customer_id,
    service: readText(service),
    count: Math.max(1, Math.round(readNumber(count) ?? 1)),
    address: readText(address),
    slot: readText(slot),
  });
  return context.json(shown(context, booking));
});
