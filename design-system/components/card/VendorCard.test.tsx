/*
 * Renders a vendor card in six layouts for every case and checks which facts appear on screen.
 * Each case is laid over the same base vendor, so it names only what differs. The expectation is
 * the same for all layouts: a state decides what is shown, not the layout.
 */
import {render, screen} from '@testing-library/react-native';

import {VendorCard} from './VendorCard';

const vendor = {name: 'Burger Barn', deliveryTime: '45 mins', rating: '5.0', closedText: 'Closed'};

it.each([
  {card: {}, shown: ['45 mins', '5.0']},
  {card: {rating: ''}, shown: ['45 mins']},
  {card: {state: 'new'}, shown: ['45 mins']},
  {card: {state: 'closed'}, shown: ['5.0', 'Closed']},
  {card: {state: 'scheduleDelivery', scheduleText: 'Tomorrow'}, shown: ['5.0', 'Tomorrow']},
  {card: {state: 'scheduleDelivery'}, shown: ['5.0']},
] as const)('shows $shown for $card', ({card, shown}) => {
  // Holds every text that could appear, so a fact shown by mistake fails the test as surely as a
  // missing one.
  const facts = ['45 mins', '5.0', 'Closed', 'Tomorrow'];
  for (const type of [
    'image',
    'compact',
    'compactLogo',
    'items',
    'prime',
    'primeSimple',
  ] as const) {
    render(<VendorCard {...vendor} {...card} type={type} />);
    expect(facts.filter(fact => screen.queryByText(fact)).toSorted()).toEqual(
      [...shown].toSorted(),
    );
  }
});
