/*
 * Turns the saved places into three shortcut rows in fixed order, with translated wording for what
 * is not saved.
 */
import type {SavedRideLocation} from '@/records/ride';
import type {Shortcut} from '@/screens/rideBooking/places/GoHomeAddress';

/** Home and work always, saved or not; then one row for all the others. */
export function shortcuts(
  saved: readonly SavedRideLocation[],
  text: (key: string, english: string) => string,
): Shortcut[] {
  // The first saved place with the label wins and is returned unchanged, under its own name; the
  // default name and hint serve only when none matches.
  const rowOf = (label_type: 'home' | 'work', custom_name: string): Shortcut =>
    saved.find(place => place.label_type === label_type) ?? {
      label_type,
      custom_name,
      sub: text('ride_save_shortcut', 'Save it to ride there with one tap'),
    };
  return [
    rowOf('home', text('place_home', 'Home')),
    rowOf('work', text('place_work', 'Work')),
    {label_type: 'other', custom_name: text('ride_other_places', 'Other places')},
  ];
}
