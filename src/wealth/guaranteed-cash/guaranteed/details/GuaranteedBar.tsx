import { StyleSheet, View } from 'react-native';

import { Routes } from '@/constants/routes';
import { canLockIn, LockInButton } from '@/shared/portfolios/LockInButton';
import { PortfolioActiveCommonWalletAddFunds } from '@/shared/common-wallet/PortfolioActiveCommonWalletAddFunds';
import { useTranslations } from '@/localisation/context';
import { ActionBar } from '@/ui/bars/ActionBar';
import { useIsReskin } from '@/wealth/dashboard/portfolio-cards/lists/useIsReskin';
import { useMaturitySheet } from '@/wealth/guaranteed-cash/guaranteed/maturity/MaturitySheetContext';
import { getStage, isIdle, type TermProps } from '@/wealth/guaranteed-cash/guaranteed/term';

import { BarButton } from './BarButton';
import { TodaysRateButton } from './TodaysRateButton';

/** The next thing to do with a fixed term, if there is one. */
export function GuaranteedBar({ portfolio }: TermProps) {
  const texts = useTranslations().on_maturity_popup.idle_funds_popup;
  const isReskin = useIsReskin();
  const { openSheet } = useMaturitySheet();
  const stage = getStage(portfolio);
  if (stage === 'unfunded') return <AddFunds portfolio={portfolio} />;
  if (!isReskin) return stage !== 'ready' && <TodaysRateButton portfolio={portfolio} />;
  if (isIdle(portfolio))
    return <BarButton onPress={() => openSheet('idleFunds')}>{texts.view_cta}</BarButton>;
  if (!canLockIn(portfolio)) return null;
  return (
    <ActionBar>
      <View style={styles.wide}>
        <LockInButton portfolio={portfolio} sourceScreen={Routes.ACTIVE_PORTFOLIO} />
      </View>
    </ActionBar>
  );
}

function AddFunds({ portfolio }: TermProps) {
  const texts = useTranslations().portfolio.guaranteed_details;
  return (
    <PortfolioActiveCommonWalletAddFunds
      portfolio={portfolio}
      sourceScreen={Routes.PORTFOLIO_ACTIVE}
    >
      {(addFunds) => <BarButton onPress={addFunds}>{texts.add_funds_cta}</BarButton>}
    </PortfolioActiveCommonWalletAddFunds>
  );
}

const styles = StyleSheet.create({ wide: { flex: 1 } });
