/*
 * Connects a product's home with the poll that is due there. useFeedbackModal supplies the poll or
 * nothing, the table picks the component by the poll's name, and PollPopup runs it.
 */
import type { ComponentType } from 'react';

import { POLL_NAMES, type PollName, type PollProductTypeEnum, type PollProps } from './constants';
import { DiscoverPollPopup } from './DiscoverPollPopup';
import { FundTransferPoll } from './FundTransferPoll';
import { NPSPollModal } from './NPSPollModal';
import { PollPopup } from './PollPopup';
import { useFeedbackModal } from './useFeedbackModal';

/**
 * The Record type demands an entry for each PollName, so a new name without a component fails the
 * type check. Both satisfaction polls share one component, which can tell them apart by the
 * pollName it is given.
 */
const components: Record<PollName, ComponentType<PollProps>> = {
  [POLL_NAMES.SATISFACTION_POLL]: FundTransferPoll,
  [POLL_NAMES.SATISFACTION_POLL_FOR_TOP_UPS]: FundTransferPoll,
  [POLL_NAMES.NPS_POLL]: NPSPollModal,
  [POLL_NAMES.DISCOVER_POLL]: DiscoverPollPopup,
};

interface PollPopupsProps {
  product: PollProductTypeEnum;
  setTabBarVisible?: (isVisible: boolean) => void;
}

/** Asks customers on a product's home what they think, when there is something to ask. */
export function PollPopups({ product, setTabBarVisible }: PollPopupsProps) {
  const poll = useFeedbackModal(product);
  // When the poll goes away, PollPopup unmounts together with its stage.
  if (!poll) return null;
  return (
    <PollPopup
      {...poll}
      component={components[poll.pollName]}
      product={product}
      setTabBarVisible={setTabBarVisible}
    />
  );
}
