/*
 * Puts together the summary page for cash portfolios in three variants: adding, editing and
 * viewing details. Each variant is a thin wrapper that merges its preset with the caller's props
 * and hands over to one shared container. That container decides by portfolio type which cards
 * appear, and by scope whether the header has a title and how an accordion click is logged. The
 * details variant also goes through a data gate before anything is shown.
 */
import type { ComponentType } from 'react';

import { PORTFOLIO_TYPES as T, type PortfolioType } from '@/constants/portfolios';
import { URLS_KEYS } from '@/constants/urlKeys';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { numbered } from '@/services/analytics/eventTable';
import { logEvent } from '@/services/analytics/logEvent';
import { LearnMore } from '@/wealth/catalogue/landing/LearnMore';
import { AutomatedRecurringTransferCard } from '@/wealth/create/summary/cards/AutomatedRecurringTransferCard';
import { CashCompositionCard } from '@/wealth/create/summary/cards/CashCompositionCard';
import { CashReturnsCard } from '@/wealth/create/summary/cards/CashReturnsCard';
import { ExpertCard } from '@/wealth/create/summary/cards/ExpertCard';
import { SourceDisclaimer } from '@/wealth/create/summary/cards/SourceDisclaimer';
import { SummaryText } from '@/wealth/create/summary/SummaryText';
import { logPortfolioDataEvent } from '@/wealth/information/popup/shared/logPortfolioDataEvent';
import { PortfolioDataGate } from '@/wealth/information/popup/shared/PortfolioDataGate';

import { CashHeader } from './CashHeader';
import {
  ADD,
  type ContainerProps,
  DETAILS,
  EDIT,
  RECOMMENDED,
  type VariantProps,
} from './ContainerProps';
import { SummaryLayout } from './SummaryLayout';

/** What follows the disclaimer, for the types that have it. */
const SECTIONS: { types: PortfolioType[]; Content: ComponentType<{ isThemeDark?: boolean }> }[] = [
  { types: [T.CASH], Content: AutomatedRecurringTransferCard },
];

/**
 * The caller's props are spread after the preset, so a field present in both takes the caller's
 * value. The same order holds for the other two variants.
 */
export const AddPortfolioCashContainer = (props: VariantProps) => (
  <CashContainer {...ADD} {...props} />
);

export const EditPortfolioCashContainer = (props: VariantProps) => (
  <CashContainer {...EDIT} {...props} />
);

/**
 * The key makes React remount the gate and everything in it when the type changes, so no state,
 * such as an opened accordion, carries over from one portfolio to the next.
 */
export const PortfolioDetailsCashContainer = (props: VariantProps) => (
  <PortfolioDataGate key={props.portfolioType} type={props.portfolioType}>
    <CashContainer {...DETAILS} {...props} />
  </PortfolioDataGate>
);

function CashContainer(props: ContainerProps) {
  const { portfolioType, scope, isThemeDark, insideDashboard, onSubmitAction } = props;
  const { plovaDisclaimer } = useTranslations().portfolioCommon;
  // The two props that the layout and several cards have in common, gathered so they can be
  // spread.
  const shown = { portfolioType, isThemeDark };
  // Controls the returns card and the calculation disclaimer together, so that the disclaimer
  // never stands without the figures it belongs to. Only T.PLOVA_HK_USD goes without both.
  const hasReturns = portfolioType !== T.PLOVA_HK_USD;

  // Runs when a fund in the composition card is opened and also when it is closed, so one look at
  // a fund can log two events.
  const logToggle = () => {
    const action = 'plova_composition_accordion_click';
    const outcome = 'Plova accordion clicked successfully';
    // Outside the details page the shared portfolio event is enough, and the function ends here.
    // The details page logs under its own event name, with the portfolio type and the place it was
    // opened from as labels.
    if (scope !== DETAILS.scope)
      return logPortfolioDataEvent(scope, portfolioType, action, outcome);
    // The order of the arguments counts: the type comes first, then 'Dashboard' or 'Onboarding'.
    const labels = numbered(portfolioType, insideDashboard ? 'Dashboard' : 'Onboarding');
    logEvent('landing_details_page_clicks', action, labels, 'Plova accordion clicked', outcome);
  };

  // `onSubmit` is wrapped, so the layout always gets a function even when no action was given, and
  // nothing it passes reaches `onSubmitAction`. The entries of SECTIONS come last and are matched
  // by type, so the recurring transfer card appears for T.CASH alone.
  return (
    <SummaryLayout {...shown} scope={scope} onSubmit={() => onSubmitAction?.()}>
      <CashHeader portfolioType={portfolioType} showTitle={scope === RECOMMENDED.scope} />
      <CashCompositionCard {...shown} onSectionToggle={logToggle} />
      {hasReturns && <CashReturnsCard {...shown} />}
      <ExpertCard {...shown} scope={scope} insideDashboard={insideDashboard} />
      {hasReturns && (
        <SourceDisclaimer isThemeDark={isThemeDark} showIcon={false}>
          <Interpolate
            str={plovaDisclaimer}
            components={{
              text: <SummaryText variant="caption1" color="B03" />,
              asterisk: <SummaryText color="B03" />,
              learnMore: <LearnMore header="" url={URLS_KEYS.PROJECT_YIELD_CALCULATION} />,
            }}
          />
        </SourceDisclaimer>
      )}
      {SECTIONS.map(
        ({ types, Content }, index) =>
          types.includes(portfolioType) && <Content key={index} isThemeDark={isThemeDark} />,
      )}
    </SummaryLayout>
  );
}
