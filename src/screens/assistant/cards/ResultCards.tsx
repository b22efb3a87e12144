import type {ComponentType} from 'react';

import type {AssistantMessage} from '../rows/messages';

/** What every card gets. Its data is as the socket has brought it: read it with a shape. */
export type CardProps = {
  row: AssistantMessage & Record<string, unknown>;
  /** The row has been shown before. */
  skipAnimation: boolean;
  /** The answer reads from right to left, whatever the app's language is. */
  layoutRtl: boolean;
};

/** A card for each field that `rows/cards.ts` gives to a row. */
const CARDS: Partial<Record<string, ComponentType<CardProps>>> = {};

const isFilled = (value: unknown) =>
  value !== null && value !== undefined && !(Array.isArray(value) && value.length === 0);

/** The results that an answer has brought, below its text. */
export const ResultCards = (props: CardProps) =>
  Object.entries(CARDS).map(
    ([field, Card]) => Card && isFilled(props.row[field]) && <Card key={field} {...props} />,
  );
