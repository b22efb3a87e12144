import type {SKRSContext2D} from '@napi-rs/canvas';

import type {Dice} from './dice';

export type Pen = SKRSContext2D;
export type Fill = Pen['fillStyle'];
/** The middle of something, its width, and how far it is turned in degrees. */
export type Place = readonly [x: number, y: number, size: number, turn?: number];
export type Sheet = {pen: Pen; dice: Dice; width: number; height: number};

export const FULL_TURN = Math.PI * 2;

/** Draws with the origin at a place, whose width counts 100 units. */
export function at(pen: Pen, [x, y, size, turn = 0]: Place, draw: () => void) {
  pen.save();
  pen.translate(x, y);
  pen.rotate((turn * Math.PI) / 180);
  pen.scale(size / 100, size / 100);
  draw();
  pen.restore();
}

export function oval(
  pen: Pen,
  fill: Fill,
  x: number,
  y: number,
  wide: number,
  high = wide,
  turn = 0,
) {
  pen.fillStyle = fill;
  pen.beginPath();
  pen.ellipse(x, y, wide, high, turn, 0, FULL_TURN);
  pen.fill();
}

/** `x` is the middle, `top` the upper edge. */
export function slab(
  pen: Pen,
  fill: Fill,
  [x, top, width, height]: readonly [number, number, number, number],
  corners: number | number[] = 0,
) {
  pen.fillStyle = fill;
  pen.beginPath();
  pen.roundRect(x - width / 2, top, width, height, corners);
  pen.fill();
}

export function polygon(pen: Pen, fill: Fill, points: (readonly [number, number])[]) {
  pen.fillStyle = fill;
  pen.beginPath();
  points.forEach(([x, y]) => pen.lineTo(x, y));
  pen.fill();
}

export function stroke(pen: Pen, colour: Fill, width: number, trace: () => void) {
  pen.strokeStyle = colour;
  pen.lineWidth = width;
  pen.lineCap = 'round';
  pen.lineJoin = 'round';
  pen.beginPath();
  trace();
  pen.stroke();
}

export function line(pen: Pen, colour: Fill, width: number, points: (readonly [number, number])[]) {
  stroke(pen, colour, width, () => points.forEach(([x, y]) => pen.lineTo(x, y)));
}

export function ring(pen: Pen, colour: Fill, width: number, radius: number, x = 0, y = 0) {
  stroke(pen, colour, width, () => pen.arc(x, y, radius, 0, FULL_TURN));
}

function withStops(gradient: ReturnType<Pen['createLinearGradient']>, colours: string[]) {
  colours.forEach((colour, index) => gradient.addColorStop(index / (colours.length - 1), colour));
  return gradient;
}

export const fade = (pen: Pen, way: [number, number, number, number], ...colours: string[]) =>
  withStops(pen.createLinearGradient(...way), colours);

export const glow = (pen: Pen, [x, y, radius]: Place, ...colours: string[]) =>
  withStops(pen.createRadialGradient(x, y, 0, x, y, radius), colours);

/** What is drawn inside casts a shadow; `height` above the ground is in the present units. */
export function raised(pen: Pen, height: number, draw: () => void) {
  // Shadows alone ignore the canvas's transform.
  const {a, b} = pen.getTransform();
  const pixels = height * Math.hypot(a, b);
  pen.save();
  pen.shadowColor = '#1c0d0555';
  pen.shadowBlur = pixels * 1.6;
  pen.shadowOffsetY = pixels;
  draw();
  pen.restore();
}

export const polar = (angle: number, radius: number) =>
  [Math.cos(angle) * radius, Math.sin(angle) * radius] as const;

export function times(count: number, draw: (index: number) => void) {
  for (let index = 0; index < count; index += 1) {
    draw(index);
  }
}

const GOLDEN_ANGLE = 2.4;

/** Spreads things evenly over a disc, the outermost first, as the seeds of a sunflower lie. */
export function strew(
  {pen, dice}: Sheet,
  count: number,
  radius: number,
  draw: (index: number) => void,
) {
  const start = dice.between(0, FULL_TURN);
  times(count, index => {
    const far = radius * Math.sqrt(1 - (index + 0.5) / count);
    const [x, y] = polar(start + index * GOLDEN_ANGLE + dice.between(-0.12, 0.12), far);
    at(pen, [x, y, dice.between(85, 115), dice.between(0, 360)], () => draw(index));
  });
}
