import { defaults } from '@backend/settings';
import { createWorld } from '@backend/world';
import { type Customer, findCustomer } from '@backend/world/customer/customers';

import { exchangeCode, issueCode } from './myInfo';

const FOREIGN = {
  residentialStatus: 'fr',
  identityNumber: 'G1234567X',
  passExpiryDate: '2090-01-01',
  country: 'Malaysia',
  state: 'Selangor',
  street: 'Jalan 1',
  aliasName: 'AJ',
};

// Without an address in the register, the typed one stays.
test.each([
  ['complete', { country: 'Singapore', street: '21 Tampines Avenue 5' }],
  ['partial', { country: 'Malaysia', state: 'Selangor', street: 'Jalan 1' }],
] as const)('%s details from the register leave nothing typed beside them', (outcome, address) => {
  const world = createWorld(defaults);
  const customer = findCustomer(world, 'arjun') as Customer;
  Object.assign(customer.details, FOREIGN);
  exchangeCode(world, customer, issueCode(world, outcome));
  const { residentialStatus, passExpiryDate, country, state, street, aliasName } = customer.details;
  expect({ residentialStatus, passExpiryDate, country, state, street, aliasName }).toEqual({
    residentialStatus: 'citizen',
    aliasName: 'AJ',
    ...address,
  });
});
