import { RedeemContainer } from './RedeemContainer';

export function RedeemScreen() {
  return <RedeemContainer />;
}
