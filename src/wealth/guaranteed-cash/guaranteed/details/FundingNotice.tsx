import { useParams } from '@/app/navigation/useParams';
import { GuaranteedPortfolioStates } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { Clock } from '@/forms-charts/icons/Clock';
import { useTranslations } from '@/localisation/context';
import { getTermState } from '@/store/portfolio/term';
import { ZelBanner } from '@/ui/feedback/ZelBanner';
import type { TermProps } from '@/wealth/guaranteed-cash/guaranteed/term';

import { FDMaturedInfo } from './FDMaturedInfo';
import { LockInDisabledInfo } from './LockInDisabledInfo';

const { WAITING_FOR_FUNDS, DEPOSIT_CONFIRM, LOCKED_IN } = GuaranteedPortfolioStates;

/** How far the money has come on its way to a locked rate. `testID` is that of the note that it can't be locked. */
export function FundingNotice({ portfolio, testID }: TermProps & { testID?: string }) {
  const texts = useTranslations().portfolio.guaranteed_details;
  const { previousScreen } = useParams(Routes.ACTIVE_PORTFOLIO);
  const { lockInCtaInfo, lockInDisabledMessage, portfolioStatusMessage } =
    portfolio.guaranteedPortfolioDetails;
  const state = getTermState(portfolio);
  if (lockInDisabledMessage)
    return <LockInDisabledInfo message={lockInDisabledMessage} testID={testID} />;
  if (state === LOCKED_IN && previousScreen === Routes.FD_LOCKIN_SUCCESS)
    return <FDMaturedInfo message={texts.just_locked_in_text} />;

  const waiting = portfolio.transferInProgressMessage || portfolioStatusMessage;
  const isAwaited = state === WAITING_FOR_FUNDS || state === DEPOSIT_CONFIRM;
  const title = isAwaited ? waiting : lockInCtaInfo?.title;
  if (!title) return null;
  return (
    <ZelBanner
      tone="secondary"
      icon={Clock}
      primaryText={title}
      descriptionText={lockInCtaInfo?.description}
    />
  );
}
