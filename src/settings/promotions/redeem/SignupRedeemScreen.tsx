/*
 * Mounts the sign-up form, which takes no code from the route.
 */
import { SignupRedeemContainer } from './SignupRedeemContainer';

export function SignupRedeemScreen() {
  return <SignupRedeemContainer />;
}
