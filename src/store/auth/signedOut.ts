import {createAction} from '@reduxjs/toolkit';

/**
 * The customer has left. Every partition answers with its start state for all that was theirs; a test
 * compares the result with a guest's store.
 */
export const signedOut = createAction('auth/signedOut');
