// What loads together when a customer goes on with opening an account.
export { CustomerOnboarding } from './flow/CustomerOnboarding';
export { SingPass } from './identity/my-info/authorisation/SingPass';
