import {formatDateTime} from '@/i18n/dates';
import type {Day} from '@/i18n/days';

/** "05 Mar 2025"; nothing while no day is chosen. */
export const formatDisplayDate = (day: Day | null) =>
  day ? formatDateTime(day, 'DD MMM YYYY') : undefined;
