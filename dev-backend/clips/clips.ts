/** The clips in `files/`. After a change here, run `make.ts`. */
export const CLIPS = [
  {name: 'burger', shape: 'upright', seconds: 6, motif: '🍔 🍟 🥤 🍅 🧀'},
  {name: 'pizza', shape: 'upright', seconds: 6, motif: '🍕 🍅 🌿 🍄 🫒'},
  {name: 'sushi', shape: 'upright', seconds: 6, motif: '🍣 🍱 🥢 🍤 🥑'},
  {name: 'coffee', shape: 'upright', seconds: 6, motif: '☕ 🥐 🍪 🧁 🥛'},
  {name: 'sweets', shape: 'upright', seconds: 6, motif: '🍰 🍩 🍓 🍫 🍨'},
  {name: 'flowers', shape: 'upright', seconds: 6, motif: '💐 🌷 🌹 🌻 🌸'},
  {name: 'kitchen', shape: 'wide', seconds: 6, motif: '🍔 🍟 🌮 🍗 🥤'},
  {name: 'market', shape: 'wide', seconds: 6, motif: '🧺 🥑 🍓 🥕 🍋'},
] as const;

export type Clip = (typeof CLIPS)[number];
export type ClipName = Clip['name'];
export type ClipShape = Clip['shape'];
