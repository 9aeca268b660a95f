import { AddFundsOptions } from './AddFundsOptions';

/** The pop-ups that the brokerage's funding screens share. */
export function ActCommonPopUps() {
  return <AddFundsOptions />;
}
