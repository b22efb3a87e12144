type Prefixed = {prefixes: string[]};

/** The kind of card that a number belongs to; the default one while no prefix fits. */
export function getCardType<Type extends Prefixed>(
  number: string,
  types: {cardTypes: Type[]; default: Type},
): Type {
  const digits = number.replace(/\D/g, '');
  for (const type of types.cardTypes) {
    const prefixes = [...type.prefixes].sort((a, b) => b.length - a.length);
    if (prefixes.some(prefix => digits.startsWith(prefix))) {
      return {...type, prefixes};
    }
  }
  return types.default;
}
