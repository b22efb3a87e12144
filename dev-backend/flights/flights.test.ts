import {devBackend} from '@dev-backend/app';
import {balancesIn} from '@dev-backend/checkout/means';
import {advanceClock, getWorld, now} from '@dev-backend/world';

const WORLD = 'flights';
const search = {
  flight_info: [
    {departure_date: '2031-03-04', origin: 'VDV', destination: 'LHR'},
    {departure_date: '2031-03-11', origin: 'LHR', destination: 'VDV'},
  ],
  route_type: 'return',
  cabin_type: 'Economy',
  adults: 1,
  children: 0,
  infants: 0,
};
type Fare = {token: string; fareId: string; price: {amount: number}};
type Offer = {id: string; correlation_id: string; cabins: Fare[]};

async function ask<Reply>(path: string, body: object) {
  const response = await devBackend.request(`/w/${WORLD}/api/bookings/flights/${path}`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json', Authorization: 'Bearer t-102'},
    body: JSON.stringify(body),
  });
  return {status: response.status, reply: (await response.json()) as Reply};
}

async function findFares() {
  const pages = await Promise.all(
    [1, 2, 3].map(page => ask<{flights: Offer[]}>('search', {...search, pagination: {page}})),
  );
  const offers = pages.flatMap(({reply}) => reply.flights);
  return {offers, fares: offers.flatMap(({cabins}) => cabins)};
}

it('lists every offer on one page only, and sells none that has gone', async () => {
  const {offers, fares} = await findFares();
  expect(new Set(offers.map(({id}) => id)).size).toBe(60);
  const gone = fares.find(({fareId}) => fareId === 'GONE');
  expect((await ask('verify', {token: gone?.token})).status).toBe(400);
});

it('books what was priced, with its extras, once', async () => {
  const {fares} = await findFares();
  const fare = fares.find(({fareId}) => fareId === 'VALUE');
  type Check = {token: string; extra_services: {baggage: {return: {id: string; amount: number}[]}}};
  const {reply: check} = await ask<Check>('verify', {token: fare?.token});
  const [bag] = check.extra_services.baggage.return;
  const passenger = {
    type: 'adult',
    Title: 'Ms',
    Gender: 'Female',
    FirstName: 'Sara',
    LastName: 'Haddad',
    DateOfBirth: '1994-02-03',
    PassengerNationality: 'Vudiv',
    PassportNumber: 'A123456',
    PassportExpiryDate: '2034-01-01',
  };
  const payment = {
    token: check.token,
    type: 'payment',
    passengers: [passenger],
    contact_details: {email: 'sara@example.com', phone: '55000102'},
    extra_services: [
      {passenger_id: 'adult_1', option_id: bag?.id, quantity: 2, behaviour: 'inbound'},
    ],
  };
  const aChild = {...passenger, DateOfBirth: '2025-02-03'};
  expect((await ask('verify', {...payment, passengers: [aChild]})).status).toBe(400);

  type Priced = {data: {order_id: number; total_amount: number}};
  const {reply: priced} = await ask<Priced>('verify', payment);
  const total = (fare?.price.amount ?? NaN) + 2 * (bag?.amount ?? NaN);
  expect(priced.data.total_amount).toBe(total);

  balancesIn(getWorld(WORLD))[102] = total;
  const order = {token: check.token, order_id: priced.data.order_id, payment_type: 3};
  const booked = await ask<{pnr: string; ticket_url: string}>('booking', order);
  expect(booked.reply).toMatchObject({success: true, payment_successful: true});
  expect((await ask('booking', order)).status).toBe(400);

  type Bookings = {data: {bookings: {booking_reference: string; summary: object}[]}};
  const {reply} = await ask<Bookings>('list', {page: 1});
  expect(reply.data.bookings[0]).toMatchObject({
    booking_reference: booked.reply.pnr,
    summary: {price: {amount: total}},
  });
  const ticket = await devBackend.request(booked.reply.ticket_url);
  expect(await ticket.text()).toMatch(/^%PDF.*\(Ms Sara Haddad\)/s);
});

it('sells no flight that has left, and none back before the arrival', async () => {
  const world = getWorld(WORLD);
  const noon = Date.parse('2031-03-04T12:00+03:00');
  advanceClock(world, (noon - now(world).getTime()) / 1000);
  const [out, back] = search.flight_info;
  const aDay = {flight_info: [out, {...back, departure_date: '2031-03-04'}]};
  type End = {date: string; time: string};
  type Flown = {id: string; itinerary: {segments: {departure: End; arrival: End}[]}};
  const {reply} = await ask<{flights: Flown[]}>('search', {...search, ...aDay});
  const at = ({date, time}: End) => `${date} ${time}`;
  const ways = reply.flights.map(({itinerary: {segments}}) => segments);
  expect(ways.length).toBeGreaterThan(0);
  for (const [outbound, inbound] of ways) {
    expect(at(outbound!.departure) > '2031-03-04 12:00').toBe(true);
    expect(at(inbound!.departure) > at(outbound!.arrival)).toBe(true);
  }
});
