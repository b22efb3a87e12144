/** The sample pictures that stand in for a shop's own. */
export const burger = require('../assets/samples/burger.jpg') as number;
export const bananas = require('../assets/samples/bananas.png') as number;
export const headphones = require('../assets/samples/headphones.png') as number;
