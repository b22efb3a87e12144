export const semanticSize = {
  component: {'4xs': 4, '3xs': 8, xs: 24, s: 32, m: 40, l: 48, xl: 56, '2xl': 64},
  icon: {xs: 12, s: 16, m: 20, l: 24, xl: 32},
  image: {m: 56, l: 80, xl: 112, '2xl': 136, '3xl': 176},
} as const;

export const primitiveSize = {80: 80} as const;
