/*
 * Shows the composition card for portfolio types that have showEtfInComposition on, and a bottom
 * sheet that explains a holding of cash. The other composition card hides itself on the same
 * switch, so a portfolio doesn't get both. Whether the sheet is open is state kept here; the card
 * only reports presses through its two callbacks.
 */
import { useState } from 'react';

import { selectPortfolioSettlementDuration } from '@/app/init/store/selectors';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { tooltipsDataMap } from '@/wealth/dashboard/portfolio-details/figures/tooltipsDataMap';
import type { CompositionSectionProps } from '@/wealth/dashboard/portfolio-details/sections/sectionProps';
import { CashCompositionTestIDs } from '@/wealth/dashboard/portfolio-details/sections/testIds';
import { useTypeSwitch } from '@/wealth/dashboard/portfolio-details/sections/useTypeSwitch';

import { CompositionCash } from './CompositionCash';
import { useOpenComposition } from './useOpenComposition';

export function CashCompositionSection({ portfolio, sourceScreen }: CompositionSectionProps) {
  const { type, nav, holdings, additionalDataForFundSource } = portfolio;
  const translations = useTranslations();
  const showsFunds = useTypeSwitch(type, 'showEtfInComposition');
  const duration = useAppSelector((state) => selectPortfolioSettlementDuration(state, type));
  const openComposition = useOpenComposition(portfolio, sourceScreen);
  const [isExplaining, setExplaining] = useState(false);
  // Stays below the hooks, which React needs to run in the same order on each render. An empty
  // list of holdings passes this check, unlike a missing one, and gives a card without bars.
  if (!holdings || !showsFunds) return null;
  // The texts depend on the portfolio's funding date, which may be missing, and on the settlement
  // duration for its type.
  const { modalTitle, modalInformation } = tooltipsDataMap(
    translations,
    false,
    additionalDataForFundSource?.fundingRealisationDate,
    duration,
  ).compositionCashDisclaimer;
  return (
    <>
      <CompositionCash
        compHoldings={holdings}
        hasMoney={nav > 0}
        expandComposition={openComposition}
        showInformation={() => setExplaining(true)}
      />
      <ZUIBottomSheet
        isVisible={isExplaining}
        title={modalTitle}
        onDismiss={() => setExplaining(false)}
        testID={CashCompositionTestIDs.CASH_POPUP}
      >
        <ZUITextView variant="Body2-Reg" color="B01">
          {modalInformation}
        </ZUITextView>
      </ZUIBottomSheet>
    </>
  );
}
