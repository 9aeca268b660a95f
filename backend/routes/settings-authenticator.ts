import { read, text } from '@backend/http/read';
import { service } from '@backend/http/service';
import { confirmAuthenticator, setUpAuthenticator } from '@backend/world/customer/authenticator';

// The authenticator app that a customer registers.

const { get, post } = service('backend');

get('TOTP_STATUS', ({ customer }) => ({ verified: customer.authenticator?.isConfirmed ?? false }));

post('TOTP_SETUP', ({ customer }) => ({ qrCodeUri: setUpAuthenticator(customer) }));

post('TOTP_VERIFY', ({ world, customer, body }) => ({
  verified: confirmAuthenticator(
    world,
    customer,
    read(body, { previousCode: text, currentCode: text }),
  ),
}));
