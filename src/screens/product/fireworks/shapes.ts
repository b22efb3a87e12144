const PALETTE = [
  '#FF3366',
  '#FFDD00',
  '#00E5A8',
  '#00B4FF',
  '#B388FF',
  '#FF6FD8',
  '#00F5FF',
  '#FFA726',
  '#EEFF41',
  '#FF1744',
  '#69F0AE',
  '#448AFF',
];

export const RAY_COUNT = 12;
export const PARTICLE_COUNT = 32;
/** Smaller particles that leave after the others. */
export const DELAYED_COUNT = 14;
const DELAY = 0.12;

export const colorOf = (index: number) => PALETTE[index % PALETTE.length];
export const particleSize = (index: number) =>
  index >= PARTICLE_COUNT ? 6 : ([10, 7, 8][index % 3] ?? 8);

// Each function gives a piece's style for one frame; `flash` and `progress` run from 0 to 1.

export function ringAt(flash: number) {
  'worklet';
  const rising = flash < 0.2 ? 4.5 * flash : 0.75 + 0.35 * (1 - flash);
  const fading = flash > 0.85 ? 6.5 * (1 - flash) : 1;
  return {opacity: Math.min(1, rising) * fading, transform: [{scale: 0.35 + 2.4 * flash}]};
}

export function coreAt(flash: number) {
  'worklet';
  const opacity = flash < 0.15 ? 6 * flash : 0.95 * (1 - 0.7 * flash);
  return {opacity, transform: [{scale: 0.5 + 1.6 * flash}]};
}

export function rayAt(index: number, progress: number) {
  'worklet';
  const angle = (index / RAY_COUNT) * 2 * Math.PI + 0.2;
  const distance = (38 + (index % 4) * 14) * 0.5 * progress;
  return {
    opacity: progress < 0.05 ? 20 * progress : progress > 0.55 ? 2.2 * (1 - progress) : 0.85,
    transform: [
      {translateX: Math.cos(angle) * distance},
      {translateY: Math.sin(angle) * distance},
      {rotate: `${angle}rad`},
      {scaleX: 0.2 + 1.1 * progress},
      {scaleY: 0.35 + 0.4 * progress},
    ],
  };
}

export function particleAt(index: number, progress: number) {
  'worklet';
  const isDelayed = index >= PARTICLE_COUNT;
  const isEven = index % 2 === 0;
  const time = isDelayed ? Math.min(1, Math.max(0, (progress - DELAY) / (1 - DELAY))) : progress;
  const spread = isDelayed ? 0.72 : isEven ? 1.35 : 1;
  const angle =
    (index / PARTICLE_COUNT) * 2 * Math.PI + (index % 5) * 0.42 + (isDelayed ? 0.25 : 0);
  const eased = 1 - (1 - time) ** 3;
  const distance = (26 + (index % 7) * 9) * spread * (0.85 + 0.55 * time) * eased;
  return {
    opacity: time < 0.06 ? time / 0.06 : time > 0.62 ? (1 - time) / 0.38 : 1,
    transform: [
      {translateX: Math.cos(angle) * distance},
      {translateY: Math.sin(angle) * distance - 6 * time ** 2},
      {rotate: `${time * (isEven ? 3.2 : -3.2)}rad`},
      {scale: 0.45 + 1.05 * time},
    ],
  };
}
