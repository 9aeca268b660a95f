import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as upload from '@/forms-charts/icons/phosphor/upload-simple';
import { Plus } from '@/forms-charts/icons/Plus';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { PortfolioActiveCommonWalletAddFunds } from '@/shared/common-wallet/PortfolioActiveCommonWalletAddFunds';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import type { Portfolio } from '@/store/portfolio/records';
import { ActionBar } from '@/ui/bars/ActionBar';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { ZUIButton } from '@/ui/press/ZUIButton';

import { buttonClick } from './events';
import { testIds } from './testIds';

const Upload = createIcon(upload.regular, phosphor);
const HALF = { flex: 1 };
/** Icon and label stay on one line on the narrowest phones. Large text needs all of it. */
const NARROW = { marginHorizontal: 0 };

/** The ways to move money into a portfolio and out of it. */
export function FundsBar({ portfolio }: { portfolio: Portfolio }) {
  const texts = useTranslations();
  const { navigate } = useAppNavigation();
  const isTextLarge = useLargeText();

  const addFunds = (openFunding: () => void) => {
    openFunding();
    logAnalytics(buttonClick('add_funds', portfolio));
  };
  // The hub offers the bank and the other portfolios, and says why a way is closed.
  const withdraw = () => {
    navigate(Routes.MANAGE_FUNDS, {
      portfolioId: portfolio.id,
      sourceScreen: Routes.PORTFOLIO_ACTIVE,
    });
    logAnalytics(buttonClick('withdraw', portfolio));
  };
  return (
    <PortfolioActiveCommonWalletAddFunds
      portfolio={portfolio}
      sourceScreen={Routes.PORTFOLIO_ACTIVE}
    >
      {(openFunding) => (
        <ActionBar>
          {portfolio.status === PortfolioStatusEnum.ACTIVE && (
            <ZUIButton
              size="medium"
              contentStyle={NARROW}
              variant="outlined"
              icon={isTextLarge ? undefined : Upload}
              containerStyle={HALF}
              testID={testIds.WITHDRAW_CTA}
              onPress={withdraw}
            >
              {texts.portfolio_details_screen.withdraw_cta}
            </ZUIButton>
          )}
          <ZUIButton
            size="medium"
            contentStyle={NARROW}
            icon={isTextLarge ? undefined : Plus}
            containerStyle={HALF}
            testID={testIds.ADD_FUNDS_CTA}
            onPress={() => addFunds(openFunding)}
          >
            {texts.grouped_portfolio_details_screen.add_funds_cta}
          </ZUIButton>
        </ActionBar>
      )}
    </PortfolioActiveCommonWalletAddFunds>
  );
}
