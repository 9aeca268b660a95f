/*
 * Lays out the terms of a guaranteed portfolio as captioned facts: rate and term, invested amount
 * and maturity date, then the return at maturity. The catalogue entry for the portfolio's type
 * supplies the rate and label on offer, and the portfolio's own details override or fill in for
 * them. The info icon beside the term logs the click and opens the popup at the end of the panel.
 */
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/info';
import { useTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { useMoney } from '@/localisation/useMoney';
import { logAnalytics } from '@/services/analytics/logEvent';
import type { Portfolio } from '@/store/portfolio/records';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { Fact, FactRow } from '@/wealth/create/confirm/Fact';
import { Panel } from '@/wealth/create/confirm/Panel';
import { TermPopup } from '@/wealth/create/confirm/TermPopup';
import { useCatalogueEntry } from '@/wealth/create/confirm/useCatalogueEntry';
import { getMaturityPeriod } from '@/wealth/dashboard/portfolio-cards/cards/guaranteed/maturityPeriod';

import { LOCK_IN_EVENTS } from './events';

const Tooltip = createIcon(regular, phosphor);

/** The rate that will be fixed, for how long and on how much. */
export function InfoSection({ portfolio }: { portfolio: Portfolio }) {
  const {
    lockin_confirmation_screen: texts,
    general,
    portfolio: portfolioTexts,
  } = useTranslations();
  const names = portfolioTexts.guaranteed_details;
  const { type, currency, guaranteedPortfolioDetails: details } = portfolio;
  const { entry } = useCatalogueEntry(type);
  const [isTooltipOpen, openTooltip, closeTooltip] = useBooleanState();
  const money = useMoney(currency);

  // One key for two tables: the returns in the catalogue entry and the portfolio's own
  // tenureDetails.
  const period = getMaturityPeriod(portfolio);
  const offered = entry?.guaranteedReturns?.[period];
  // A rate stored on the portfolio wins over the one on offer. With || a stored 0 counts as no
  // rate too, and where neither is there the fact gets undefined instead of a text.
  const rate = details?.lockInRate || offered?.value;
  // The portfolio's own date comes first; the date listed for the period stands in while there is
  // none.
  const maturityDate = details?.maturityDate ?? details?.tenureDetails[period]?.maturityDate;

  const explainTerm = () => {
    logAnalytics(LOCK_IN_EVENTS.tooltipClick());
    openTooltip();
  };
  // The label joins "learn more" with the caption of the term, since the icon has no words of its
  // own. At size 10 it is small to hit, so hitSlop takes touches up to 24 beyond its edges.
  const tooltip = (
    <ZUIIconButton
      aria-label={`${general.learn_more_cta}: ${texts.info_section.period_text}`}
      icon={Tooltip}
      size={10}
      hitSlop={24}
      onPress={explainTerm}
    />
  );
  return (
    <Panel>
      <FactRow>
        <Fact
          caption={texts.info_section.rate_text}
          value={rate ? interpolate(texts.return_rate_text, { value: rate }) : undefined}
        />
        <Fact
          isLast
          caption={texts.info_section.period_text}
          value={offered?.label ?? details?.tenure}
          tooltip={tooltip}
        />
      </FactRow>
      <ZUIDivider />
      <FactRow>
        <Fact
          caption={texts.info_section.invested_amount_text}
          value={money(details?.investedAmount)}
        />
        <Fact isLast caption={names.maturity_date_text} value={getDate(maturityDate)} />
      </FactRow>
      <Fact
        caption={names.return_at_maturity_text}
        value={`+${money(details?.returnAtMaturity)}`}
      />
      <TermPopup
        title={texts.popup_title}
        text={texts.popup_body}
        isVisible={isTooltipOpen}
        onDismiss={closeTooltip}
      />
    </Panel>
  );
}
