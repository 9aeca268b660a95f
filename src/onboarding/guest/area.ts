// What loads when a guest opens an account. Who logs in does without it.
export { GuestOnboarding } from './GuestOnboarding';
