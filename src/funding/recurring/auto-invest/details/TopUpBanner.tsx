import { Routes } from '@/constants/routes';
import { getIsShort } from '@/funding/recurring/instructions/portfolioOptions';
import type { StandingInstruction } from '@/funding/recurring/store/standingInstructionsSlice';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { AUTO_INVEST_DETAILS_EVENTS } from '@/services/analytics/autoInvest';
import { logAnalytics } from '@/services/analytics/logEvent';
import { PortfolioActiveCommonWalletAddFunds } from '@/shared/common-wallet/PortfolioActiveCommonWalletAddFunds';
import { useAppSelector } from '@/store/hooks';
import { getPortfolio } from '@/store/portfolio/selectors';
import { ZelButton } from '@/ui/press/ZelButton';

import { Notice } from './Notice';

/** Leads to adding funds to the cash portfolio that pays, and warns when it can't. */
export function TopUpBanner({ instruction }: { instruction: StandingInstruction }) {
  const texts = useTranslations().brand_refresh.auto_invest_screen.details_section;
  const portfolio = useAppSelector((state) => getPortfolio(state, instruction.fromPortfolio.id));
  if (!portfolio) return null;
  const { name, isWithdrawalBlocked } = portfolio;
  if (isWithdrawalBlocked)
    return <Notice isWarning text={interpolate(texts.blocked_text, { name })} />;
  const isLow = getIsShort(portfolio, instruction.amount);
  return (
    <Notice
      isWarning={isLow}
      text={interpolate(isLow ? texts.low_balance_text : texts.top_up_text, { name })}
    >
      <PortfolioActiveCommonWalletAddFunds
        portfolio={portfolio}
        sourceScreen={Routes.AUTO_INVEST_DETAILS}
      >
        {(addFunds) => (
          <ZelButton
            size="small"
            variant="secondary"
            onPress={() => {
              logAnalytics(AUTO_INVEST_DETAILS_EVENTS().topUpClick);
              addFunds();
            }}
          >
            {texts.top_up_cta}
          </ZelButton>
        )}
      </PortfolioActiveCommonWalletAddFunds>
    </Notice>
  );
}
