export const semanticSpacing = {
  component: {
    '3xs': 2,
    '2,5xs': 3,
    '2xs': 4,
    xs: 8,
    s: 12,
    m: 16,
    l: 20,
    xl: 24,
    '2xl': 32,
  },
  layout: {xs: 8, s: 12, m: 16, l: 24, xl: 32},
  section: {'2xs': 8, xs: 12, s: 16, m: 24, l: 32, xl: 40, '2xl': 56},
} as const;
