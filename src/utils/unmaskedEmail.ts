/** The first address that can be written to: the back end may hide parts of one behind stars. */
export const unmaskedEmail = (...emails: (string | undefined)[]) =>
  emails.find(email => email && !email.includes('*'));
