export const semanticCornerRadius = {
  component: {s: 4, m: 5, l: 6, xl: 12, '2xl': 16, '2,5xl': 20, '3xl': 24},
  container: {s: 8, m: 12, l: 16, xl: 24, '2xl': 32},
  full: 999,
} as const;
