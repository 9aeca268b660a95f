import { useState } from 'react';

import { MaturityPopup } from './MaturityPopup';
import { RiskTolerancePopUp } from './RiskTolerancePopUp';
import { UpdateContractPopUp } from './UpdateContractPopUp';
import { useDueReview } from './useDueReview';

/** What a customer of managed portfolios has to look through when they come in. */
export function WealthHomePopups() {
  const { review, maturing, noteMaturing } = useDueReview();
  // The sheet keeps its words while it closes.
  const [told, setTold] = useState(maturing);
  if (maturing && told !== maturing) setTold(maturing);
  return (
    <>
      <UpdateContractPopUp isVisible={review === 'contract'} />
      <RiskTolerancePopUp isVisible={review === 'risk'} />
      <MaturityPopup isVisible={review === 'maturity'} portfolio={told} onDismiss={noteMaturing} />
    </>
  );
}
