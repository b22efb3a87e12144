import {faultsOf, invitedFriends} from './friends';

it('needs a number as soon as anything is entered', () => {
  expect(faultsOf({})).toEqual({phone: false, email: false});
  expect(faultsOf({email: 'omar@mail.example'})).toEqual({phone: true, email: false});
  expect(faultsOf({mobile_number: '55000101', email: 'omar@'})).toEqual({
    phone: false,
    email: true,
  });
});

it('sends whom the customer has named, and nobody while one entry is wrong', () => {
  const omar = {mobile_code: '+974', mobile_number: '55000101'};
  expect(invitedFriends([omar, {mobile_number: ' '}])).toEqual([omar]);
  expect(invitedFriends([omar, {email: 'lina@mail.example'}])).toBeNull();
  expect(invitedFriends([{...omar, mobile_number: '5500010'}])).toBeNull();
});
