/**
 * The flags of the world, simplified to what shows on a small disc. "h" and "v" are bands from the top
 * and from the pole, "x" a cross with its field and an inner line, "t" a triangle at the pole, "q" the
 * corner; "o" is a disc in the middle, "s" a star, "m" a crescent.
 */
const WORLD = `
AD v:018 fc0 c03|AF v:000 c22 073 o:fff|AG h:000 06b c22 t:c22 o:fc0|AI h:027 q:c22 o:fc0|AL h:e22 s:000
AM h:d22 23a f90|AO h:c22 000 s:fc0|AR h:7ad fff 7ad o:fc0|AS h:027 t:fff|AT h:e23 fff e23|AU h:027 q:c23 s:fff
AW h:48c 48c fc0 48c|AZ h:0ad e23 393 m:fff|BA h:238 t:fc0|BB v:038 fc0 038 s:000|BE v:000 fd3 e23
BF h:e23 094 s:fc0|BG h:fff 096 d23|BI h:c23 293 c23 o:fff|BJ h:fc0 e23 t:084|BM h:c23 q:027|BN h:fe0 fff 000 fe0 o:c23
BO h:d23 fe0 073|BR h:093 o:fd0|BS h:0ab fc0 0ab t:000|BT h:fc0 f50 o:fff|BW h:7ad 000 7ad|BY h:c23 c23 073
BZ h:c23 038 038 c23 o:fff|CA v:e22 fff fff e22 s:e22|CD h:08f s:fe0|CF h:038 fff 293 fc0 s:fc0|CG h:094 fe0 d23
CH h:e22 p:fff|CI v:f80 fff 096|CK h:027 q:c23 o:fff|CL h:fff d22 q:03a|CM v:075 c22 fc0 s:fc0|CN h:e21 s:fe0
CO h:fc0 fc0 038 c12|CR h:028 fff c12 fff 028|CU h:02a fff 02a fff 02a t:c12|CV h:038 038 fff c22 038 o:fc0
CW h:02b 02b fe0 02b s:fff|CY h:fff o:d70|CZ h:fff d11 t:147|DE h:000 d00 fc0|DJ h:6ae 1a4 t:fff|DK x:c13 fff
DM h:063 fc0 063 o:d22|DO h:02d c12 q:fff|EC h:fd0 fd0 03a e12 o:8bd|EE h:07c 000 fff|ER h:4a3 48d t:e23
ES h:c11 fb0 fb0 c11|ET h:083 fd1 d12 o:03a|FI x:fff 038|FJ h:6be q:c23|FK h:027 q:c23 o:fff|FM h:7bd s:fff
FO x:fff e23 06b|GA h:093 fd1 37c|GD h:c12 fd0 075 o:c12|GE x:fff e00|GF h:fe0 073 s:e22|GH h:c12 fd1 063 s:000
GI h:fff fff d22|GL h:fff d11 o:d11|GM h:c12 03a 372|GN v:c12 fd1 096|GP v:028 fff e23|GQ h:393 fff e22 t:07b
GR h:05a fff 05a fff 05a q:05a|GT v:49d fff 49d|GU h:026 o:fff|GW h:fd1 094 t:c12|GY h:094 t:fd1|HK h:d22 s:fff
HN h:07b fff 07b s:07b|HR h:e00 fff 17a o:e00|HT h:02a d11 o:fff|HU h:c23 fff 475|ID h:c12 fff|IE v:194 fff f83
IL h:fff 03b fff fff 03b fff s:03b|IR h:293 fff d00 o:d00|IS x:027 fff d12|JM h:093 000 t:fd0|JP h:fff o:b02
KE h:000 b00 063 o:fff|KG h:e11 o:fe0|KH h:03a d02 03a o:fff|KI h:c12 038 o:fc0|KM h:fc0 fff c12 38c t:394 m:fff
KN h:094 000 c12|KP h:02a e12 e12 02a o:fff|KR h:fff o:c23|KY h:027 q:c23 o:fff|KZ h:0ab o:fe0|LA h:c12 028 c12 o:fff
LC h:6cf t:fc0|LI h:02b c12|LK v:fb2 075 f60 812 812 812|LR h:b02 fff b02 fff b02 q:026|LS h:02a fff 094 o:000
LT h:fb1 063 c12|LU h:e23 fff 0ad|LV h:933 fff 933|LY h:e12 000 000 293 m:fff|MC h:c12 fff|MD v:04a fd0 c12 o:a50
ME h:c11 o:da3|MG h:fc3 073 t:fff|MH h:038 s:fff|MK h:d20 o:fe0|ML v:1b3 fd1 c12|MM h:fc0 3a3 e23 s:fff
MN v:c23 06b c23 s:fc0|MO h:076 o:fff|MP h:07b s:fff|MQ h:000 063 t:c12|MR h:d01 0a5 0a5 d01 m:fd0|MS h:027 q:c23
MT v:fff c12|MU h:e23 02a fd0 0a5|MV h:d21 o:073|MW h:000 c12 393|MX v:064 fff c12 o:a73|MY h:c00 fff c00 fff c00 q:016
MZ h:094 000 fc0 t:d21|NA h:038 c12 094 s:fc0|NC h:03a e23 094 o:fc0|NE h:e50 fff 0b2 o:e50|NG v:085 fff 085
NI h:06c fff 06c|NL h:a12 fff 24a|NO x:b02 fff 025|NP h:d13 o:fff|NR h:027 fc0 027|NZ h:027 q:c23 s:c12
PA h:fff d12 q:fff s:05a|PE v:d12 fff d12|PF h:c12 fff c12 o:fa0|PG h:000 c12 s:fc0|PL h:fff d13|PM h:09d o:fc0
PR h:e00 fff e00 fff e00 t:05f|PT v:060 f00 f00 o:fe0|PW h:09f o:fe0|PY h:d21 fff 03a|RE h:038 t:e22
RO v:02a fd1 c12|RS h:c33 037 fff|RU h:fff 03a d21|RW h:0ad 0ad fd1 263|SB h:05b 253 s:fff|SC v:038 fd5 d22 fff 073
SE x:06a fc0|SG h:e23 fff m:fff|SI h:fff 05a e11|SK h:fff 05a e11 o:e11|SL h:1b3 fff 07c|SM h:fff 5be
SN v:085 fe4 e12 s:085|SO h:48d s:fff|SR h:373 fff b02 fff 373 s:ec0|SS h:000 c12 073 t:0bd|ST h:1a2 fc0 1a2 t:d12
SV h:05a fff 05a|SX h:d22 038 t:fff|SY h:c12 fff 000 s:073|SZ h:35b b11 b11 35b o:fff|TC h:027 q:c23 o:fc0
TD v:026 fc0 c12|TG h:064 fc0 064 fc0 064 q:d12|TH h:a12 fff 229 229 fff a12|TJ h:c00 fff 060 o:fc0|TL h:d22 t:000 s:fff
TM h:085 s:fff|TO h:c12 q:fff|TT h:c12 000 c12|TV h:09c q:c23 s:fe0|TW h:e00 q:009 s:fff|TZ h:1b3 000 0ad
UA h:05b fd0|UG h:000 fd0 d00 000 fd0 d00 o:fff|UY h:fff 03a fff 03a fff q:fff s:fc1|UZ h:09b fff 1b5|VA v:fe0 fff
VC v:027 fc2 fc2 093|VE h:fc0 02a c12 s:fff|VG h:027 q:c23 o:073|VI h:fff o:03a|VN h:d21 s:fe0|VU h:d21 094 t:000
WF h:e22 q:fff|WS h:c12 q:028|XK h:24a s:fc3|YE h:c12 fff 000|YT h:fff o:c12|ZA h:d32 fff 074 fff 028 t:fc1
ZM h:293 o:e60|ZW h:293 fd0 d21 000 d21 fd0 293 t:fff`;

type Draw = (colours: string[]) => string;

const fill = (colour = 'fff') => `fill="#${colour}"`;
const bands =
  (isUpright: boolean): Draw =>
  colours =>
    colours
      .map((colour, index) => {
        const [start, size] = [(index * 60) / colours.length, 60 / colours.length + 0.3];
        return isUpright
          ? `<rect x="${start}" width="${size}" height="60" ${fill(colour)}/>`
          : `<rect y="${start}" width="60" height="${size}" ${fill(colour)}/>`;
      })
      .join('');

const PARTS: Record<string, Draw> = {
  h: bands(false),
  v: bands(true),
  x: ([field, cross, inner]) =>
    `<rect width="60" height="60" ${fill(field)}/><path d="M17 0h14v23h29v14H31v23H17V37H0V23h17z" ${fill(cross)}/>${
      inner ? `<path d="M21 0h6v27h33v6H27v27h-6V33H0v-6h21z" ${fill(inner)}/>` : ''
    }`,
  t: ([colour]) => `<path d="M0 0l28 30L0 60z" ${fill(colour)}/>`,
  q: ([colour]) => `<rect width="30" height="30" ${fill(colour)}/>`,
  o: ([colour]) => `<circle cx="30" cy="30" r="12" ${fill(colour)}/>`,
  p: ([colour]) => `<path d="M24 12h12v12h12v12H36v12H24V36H12V24h12z" ${fill(colour)}/>`,
  s: ([colour]) =>
    `<path d="M30 15l3.6 10.4 11 .2-8.8 6.7 3.2 10.5L30 36.5l-9 6.3 3.2-10.5-8.8-6.7 11-.2z" ${fill(colour)}/>`,
  m: ([colour]) => `<path d="M36 18a13 13 0 1 0 0 24 15 15 0 0 1 0-24z" ${fill(colour)}/>`,
};

const FLAGS = new Map(
  WORLD.trim()
    .split(/[|\n]/)
    .map(row => [row.slice(0, 2), row.slice(3)]),
);

/** A square flag for a round frame. */
export function drawWorldFlag(region: string): string | undefined {
  // "h:fff d13 o:000" is the bands, then the disc.
  const parts = FLAGS.get(region)?.matchAll(/(\w):((?: ?[0-9a-f]{3}(?!:))+)/g);
  if (!parts) {
    return undefined;
  }
  const drawing = [...parts].map(([, part = '', colours = '']) =>
    PARTS[part]?.(colours.trim().split(' ')),
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="0 0 60 60">${drawing.join('')}</svg>`;
}
