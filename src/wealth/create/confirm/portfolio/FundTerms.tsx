/*
 * Shows a fund's minimum investment and its subscription date side by side in one panel,
 * formatting the date but taking the minimum as finished text.
 */
import { useTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { Fact, FactRow } from '@/wealth/create/confirm/Fact';
import { Panel } from '@/wealth/create/confirm/Panel';

import { testIds } from './testIds';

interface FundTermsProps {
  /** As it is shown. */
  minimum: string;
  /**
   * Not formatted yet; `getDate` does that below. Without a date the caption still stands, with no
   * value beside it.
   */
  subscriptionDate?: string;
}

/** On what terms a fund for accredited investors takes money. */
export function FundTerms({ minimum, subscriptionDate }: FundTermsProps) {
  const texts = useTranslations().confirmPortfolio;
  return (
    <Panel>
      <FactRow>
        <Fact caption={texts.min_investment_text} value={minimum} testID={testIds.MIN_INVESTMENT} />
        <Fact
          isLast
          caption={texts.subscription_date_text}
          value={subscriptionDate && getDate(subscriptionDate)}
          testID={testIds.SUBSCRIPTION_DATE}
        />
      </FactRow>
    </Panel>
  );
}
