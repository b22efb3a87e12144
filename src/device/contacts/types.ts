/** One record of the address book. The numbers are as their owner has typed them. */
export type DeviceContact = {
  id?: string;
  givenName?: string | null;
  familyName?: string | null;
  numbers: string[];
};

export type AddressBook = {
  /** False where there is none to ask for. */
  isAvailable: boolean;
  /** Access to some of the contacts counts. */
  hasAccess: () => Promise<boolean>;
  requestAccess: () => Promise<boolean>;
  readAll: () => Promise<DeviceContact[]>;
};
