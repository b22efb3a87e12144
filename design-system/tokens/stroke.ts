export const semanticStroke = {m: 1, l: 2} as const;
