import { read, text } from '@backend/http/read';
import { service } from '@backend/http/service';
import { checkIdentityToken } from '@backend/http/session';
import { confirmAuthenticator, setUpAuthenticator } from '@backend/world/customer/authenticator';

// The authenticator app that a customer registers.

const { get, post } = service('backend');

get('TOTP_STATUS', ({ customer }) => ({ verified: customer.authenticator?.isConfirmed ?? false }));

/** Whoever knows the secret makes the customer's codes, so it is shown only after one. */
post('TOTP_SETUP', ({ world, customer, body }) => {
  checkIdentityToken(world, customer, read(body, { token: text }).token);
  return { qrCodeUri: setUpAuthenticator(customer) };
});

post('TOTP_VERIFY', ({ world, customer, body }) => ({
  verified: confirmAuthenticator(
    world,
    customer,
    read(body, { previousCode: text, currentCode: text }),
  ),
}));
