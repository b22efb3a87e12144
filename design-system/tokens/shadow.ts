const INK = '#172032';

export const shadowS = {
  shadowColor: INK,
  shadowOffset: {width: 0, height: 1},
  shadowOpacity: 0.12,
  shadowRadius: 3,
  elevation: 2,
} as const;

export const shadowM = {
  shadowColor: INK,
  shadowOffset: {width: 0, height: 4},
  shadowOpacity: 0.14,
  shadowRadius: 12,
  elevation: 5,
} as const;

export const shadowL = {
  shadowColor: INK,
  shadowOffset: {width: 0, height: 10},
  shadowOpacity: 0.18,
  shadowRadius: 28,
  elevation: 12,
} as const;
