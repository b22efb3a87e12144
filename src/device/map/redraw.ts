import {createContext} from 'react';

/** Shows the marker anew that a view is in, where the map draws it only once. */
export const RedrawContext = createContext(() => {});
