import type {AddressForm} from './addressForm';

/**
 * What is typed in the form over each open map, by the key of the map's route: the customer may go back
 * to move the pin, which closes the form.
 */
export const typedForms = new Map<string, AddressForm>();
