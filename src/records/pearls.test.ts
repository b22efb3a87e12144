import {pearlsLanding} from './pearls';

it('knows a tier that tells neither its id nor its level by its place', () => {
  const tiers = [{benefits: [{name: 'Free coffee'}]}, {id: 8, level: 2}, {id: 9, level: null}];
  const read = pearlsLanding.read({
    tiers,
    levels_and_benefits: {tiers: [{name: 'A'}, {name: 'B'}]},
  });
  expect(read?.tiers.map(({level}) => level)).toEqual([1, 2, 3]);
  expect(read?.tiers[0]?.benefits).toEqual([{name: 'Free coffee'}]);
  expect(read?.levels_and_benefits?.tiers).toMatchObject([{level: 1}, {name: 'B', level: 2}]);
});
