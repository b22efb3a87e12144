import {Hono} from 'hono';

/** The pictures of the tracking map. The rider is seen from above and heads north. */
export const markerRoutes = new Hono();

const svg = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 3}" height="${height * 3}" viewBox="0 0 ${width} ${height}">${body}</svg>`;

const MARKERS = new Map([
  [
    'customer.svg',
    svg(
      40,
      40,
      `<path d="M20 39l-5.5-7.4a15.5 15.5 0 1 1 11 0z" fill="#172032" stroke="#fff" stroke-width="2" stroke-linejoin="round"/>
      <path d="M20 9l8 7v8h-5.5v-5.5h-5V24H12v-8z" fill="#fff"/>`,
    ),
  ],
  [
    'vendor.svg',
    svg(
      54,
      42,
      `<path d="M27 41l-5-7.3a17 17 0 1 1 10 0z" fill="#7C1CDA"/>
      <circle cx="27" cy="17.5" r="14.8" fill="#fff"/>`,
    ),
  ],
  [
    'driver.svg',
    svg(
      50,
      50,
      `<circle cx="25" cy="25" r="24.5" fill="#7C1CDA" opacity=".18"/>
      <circle cx="25" cy="25" r="20" fill="#fff"/>
      <rect x="23" y="6.5" width="4" height="9" rx="2" fill="#172032"/>
      <rect x="20.5" y="11" width="9" height="26" rx="4.5" fill="#A73AFD"/>
      <path d="M16.5 17.5q8.5-4 17 0" fill="none" stroke="#172032" stroke-width="2.2" stroke-linecap="round"/>
      <path d="M18 18l1 7h12l1-7" fill="none" stroke="#4A0E8C" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
      <rect x="17.5" y="22.5" width="15" height="7" rx="3.5" fill="#4A0E8C"/>
      <circle cx="25" cy="24" r="4.4" fill="#FFBA52"/>
      <rect x="18.5" y="30.5" width="13" height="11" rx="2.5" fill="#7C1CDA"/>
      <path d="M22 36h6" stroke="#fff" stroke-width="1.8" stroke-linecap="round"/>`,
    ),
  ],
]);

markerRoutes.get('/:name', context => {
  const drawing = MARKERS.get(context.req.param('name'));
  return drawing
    ? context.body(drawing, 200, {'Content-Type': 'image/svg+xml'})
    : context.notFound();
});

export const markerPictures = (origin: string) => ({
  order_tracking_customer_icon: `${origin}/pictures/markers/customer.svg`,
  order_tracking_vendor_icon: `${origin}/pictures/markers/vendor.svg`,
  order_tracking_driver_icon: `${origin}/pictures/markers/driver.svg`,
});
