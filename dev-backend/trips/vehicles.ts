import type {Words} from '@dev-backend/words';

export type Vehicle = {
  id: string;
  name: Words;
  about: Words;
  motif: string;
  /** Of the plainest class's fare. */
  factor: number;
  capacity: number;
  /** Minutes until one could be there. */
  eta: number;
  isOffered: boolean;
};

export const VEHICLES: [Vehicle, ...Vehicle[]] = [
  {
    id: 'go',
    name: ['Go', 'غو'],
    about: ['Everyday rides', 'مشاوير كل يوم'],
    motif: '🚕',
    factor: 1,
    capacity: 4,
    eta: 3,
    isOffered: true,
  },
  {
    id: 'comfort',
    name: ['Comfort', 'كومفورت'],
    about: ['Newer cars, more room', 'سيارات أحدث ومساحة أكبر'],
    motif: '🚘',
    factor: 1.35,
    capacity: 4,
    eta: 5,
    isOffered: true,
  },
  {
    id: 'family',
    name: ['Family', 'عائلي'],
    about: ['Up to six people', 'حتى ستة ركاب'],
    motif: '🚐',
    factor: 1.7,
    capacity: 6,
    eta: 8,
    isOffered: true,
  },
  {
    id: 'black',
    name: ['Black', 'بلاك'],
    about: ['For special evenings', 'للأمسيات المميزة'],
    motif: '🚙',
    factor: 2.6,
    capacity: 3,
    eta: 14,
    isOffered: false,
  },
];
