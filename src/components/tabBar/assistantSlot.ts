import type {ComponentType} from 'react';

/**
 * The assistant's button beside the tabs. It places itself in the room that the bar keeps free; as
 * long as there is none, the tabs have the whole width.
 */
export const FloatingAIButton = null as ComponentType<{transparent?: boolean}> | null;
