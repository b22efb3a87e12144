// In place of `src/payment/patience.ts`: a test need not wait as long as a customer.
export const USUAL_ANSWER = 600;
export const LONGEST_LOOK = 400;
export const NEXT_LOOK = 100;
export const CUSTOMERS = 1200;
