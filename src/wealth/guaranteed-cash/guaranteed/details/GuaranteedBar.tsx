import { StyleSheet, View } from 'react-native';

import { GuaranteedPortfolioStates } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { PortfolioActiveCommonWalletAddFunds } from '@/shared/common-wallet/PortfolioActiveCommonWalletAddFunds';
import { canLockIn, LockInButton } from '@/shared/portfolios/LockInButton';
import { getTermState } from '@/store/portfolio/term';
import { ActionBar } from '@/ui/bars/ActionBar';
import { useIsReskin } from '@/wealth/dashboard/portfolio-cards/lists/useIsReskin';
import { useMaturitySheet } from '@/wealth/guaranteed-cash/guaranteed/maturity/MaturitySheetContext';
import type { TermProps } from '@/wealth/guaranteed-cash/guaranteed/term';

import { BarButton } from './BarButton';
import { TodaysRateButton } from './TodaysRateButton';

const { WAITING_FOR_FUNDS, DEPOSIT_CONFIRM, READY_FOR_LOCK_IN, MATURED } =
  GuaranteedPortfolioStates;

interface NextStepProps extends TermProps {
  addFunds: () => void;
}

/** The next thing to do with a fixed term, if there is one. */
export const GuaranteedBar = ({ portfolio }: TermProps) => (
  // Around all of them: it also says that the money has come, and by then the next step is another.
  <PortfolioActiveCommonWalletAddFunds portfolio={portfolio} sourceScreen={Routes.PORTFOLIO_ACTIVE}>
    {(addFunds) => <NextStep portfolio={portfolio} addFunds={addFunds} />}
  </PortfolioActiveCommonWalletAddFunds>
);

function NextStep({ portfolio, addFunds }: NextStepProps) {
  const { on_maturity_popup, portfolio: texts } = useTranslations();
  const isReskin = useIsReskin();
  const { openSheet } = useMaturitySheet();
  const state = getTermState(portfolio);
  if (state === WAITING_FOR_FUNDS || state === DEPOSIT_CONFIRM)
    return <BarButton onPress={addFunds}>{texts.guaranteed_details.add_funds_cta}</BarButton>;
  if (!isReskin) return state !== READY_FOR_LOCK_IN && <TodaysRateButton portfolio={portfolio} />;
  if (state === MATURED)
    return (
      <BarButton onPress={() => openSheet('idleFunds')}>
        {on_maturity_popup.idle_funds_popup.view_cta}
      </BarButton>
    );
  if (!canLockIn(portfolio)) return null;
  return (
    <ActionBar>
      <View style={styles.wide}>
        <LockInButton portfolio={portfolio} sourceScreen={Routes.ACTIVE_PORTFOLIO} />
      </View>
    </ActionBar>
  );
}

const styles = StyleSheet.create({ wide: { flex: 1 } });
