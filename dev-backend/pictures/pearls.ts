/** The five pearls of the club, shaded point by point: a body, a sheen of nacre, and two lamps. */
import type {Sheet} from './pen';
import type {Scene} from './scenes';

type Rgb = readonly [number, number, number];
type Nacre = {
  deep: Rgb;
  body: Rgb;
  light: Rgb;
  /** How strongly the rainbow shows. */
  sheen: number;
  /** How much the layers of nacre swirl. */
  swirl: number;
  /** Cut like a stone. */
  isFaceted?: true;
};

const BRONZE: Nacre = {
  deep: [104, 38, 20],
  body: [208, 116, 76],
  light: [255, 214, 182],
  sheen: 9,
  swirl: 0.4,
};
const NACRES: Nacre[] = [
  BRONZE,
  {deep: [92, 84, 118], body: [188, 182, 208], light: [252, 250, 255], sheen: 10, swirl: 0.7},
  {deep: [160, 78, 6], body: [246, 176, 62], light: [255, 243, 196], sheen: 10, swirl: 1},
  {deep: [128, 74, 118], body: [224, 172, 202], light: [255, 240, 248], sheen: 17, swirl: 1.5},
  {
    deep: [122, 116, 196],
    body: [206, 204, 246],
    light: [255, 252, 255],
    sheen: 24,
    swirl: 2,
    isFaceted: true,
  },
];

const TURN = 2 * Math.PI;
const FACETS = 150;

/** Directions spread evenly over a ball, like the seeds of a sunflower. */
const FACET_NORMALS = Array.from({length: FACETS}, (_, index): Rgb => {
  const z = 1 - (index + 0.5) / (FACETS / 2);
  const [ring, angle] = [Math.sqrt(1 - z * z), index * 2.39996];
  return [ring * Math.cos(angle), ring * Math.sin(angle), z];
}).filter(([, , z]) => z > -0.15);

const ramp = (from: number, to: number, value: number) => {
  const share = Math.min(1, Math.max(0, (value - from) / (to - from)));
  return share * share * (3 - 2 * share);
};
const mix = (one: Rgb, other: Rgb, share: number): Rgb => [
  one[0] + (other[0] - one[0]) * share,
  one[1] + (other[1] - one[1]) * share,
  one[2] + (other[2] - one[2]) * share,
];
const dot = (one: Rgb, other: Rgb) => one[0] * other[0] + one[1] * other[1] + one[2] * other[2];
const towards = (x: number, y: number): Rgb => [x, y, Math.sqrt(Math.max(0, 1 - x * x - y * y))];

const facetOf = (normal: Rgb) =>
  FACET_NORMALS.reduce((best, one) => (dot(one, normal) > dot(best, normal) ? one : best));

function shadeAt(nacre: Nacre, round: Rgb, moment: number): Rgb {
  const normal = nacre.isFaceted ? mix(round, facetOf(round), 0.85) : round;
  const [x, y, z] = normal;
  const [sway, lift] = [Math.sin(moment * TURN), 1 - Math.cos(moment * TURN)];
  const lamp = towards(-0.34 + 0.13 * sway, -0.46 + 0.04 * lift);
  const lit = dot(normal, lamp);

  let colour = mix(nacre.deep, nacre.body, ramp(-0.25, 0.7, lit));
  colour = mix(colour, nacre.light, 0.8 * ramp(0.62, 1.02, lit));
  // A pearl mirrors the room: a dark band at its horizon, and the bright table below.
  const horizon = y + 0.3 * x - 0.36 * z;
  colour = mix(colour, nacre.deep, 0.3 * Math.exp(-((horizon / 0.24) ** 2)) * ramp(0, 0.6, z));
  colour = mix(colour, nacre.light, 0.72 * ramp(0.78, 1.04, dot(normal, towards(0.4, 0.8))));
  colour = mix(colour, nacre.light, 0.55 * (1 - round[2]) ** 3);

  const layers =
    7 * z +
    nacre.swirl * (Math.sin(3.1 * x + 2 * y + sway) + Math.sin(4.3 * y - 1.7 * x)) +
    moment * TURN;
  const tint = (third: number) =>
    nacre.sheen * (1.25 - 0.6 * z) * Math.sin(layers + (third * TURN) / 3);
  colour = [colour[0] + tint(0), colour[1] + 0.6 * tint(1), colour[2] + tint(2)];

  const glare = 0.92 * ramp(0.968, 0.994, dot(round, lamp));
  const spark = 0.5 * ramp(0.99, 0.999, dot(round, towards(0.56 + 0.05 * sway, -0.3)));
  return mix(colour, [255, 255, 255], Math.max(glare, spark));
}

/** Fills a square sheet. As `moment` goes from 0 to 1 the light wanders and comes back. */
export function drawPearl({pen, width}: Sheet, level: number, moment = 0, isCutOut = true) {
  const nacre = NACRES[level - 1] ?? BRONZE;
  const image = pen.createImageData(width, width);
  const radius = width / 2;
  for (let place = 0; place < width * width; place++) {
    const x = ((place % width) + 0.5) / radius - 1;
    const y = (Math.floor(place / width) + 0.5) / radius - 1;
    const distance = Math.hypot(x, y);
    const inside = Math.max(1, distance);
    const cover = isCutOut ? ramp(0, 1.5, (1 - distance) * radius) : 1;
    image.data.set(
      [...shadeAt(nacre, towards(x / inside, y / inside), moment), 255 * cover],
      place * 4,
    );
  }
  pen.putImageData(image, 0, 0);
}

/** The seed is the tier's level. */
export const pearl: Scene = (sheet, {seed}) => drawPearl(sheet, Number(seed));
