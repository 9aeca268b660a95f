import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { GuaranteedPortfolioFundingVariant } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { canLockIn, LockInButton } from '@/home/portfolios/LockInButton';
import { useFunding } from '@/home/portfolios/useFunding';
import { useTranslations } from '@/localisation/context';
import { ActionBar } from '@/ui/bars/ActionBar';
import { RateConfirmPopup } from '@/wealth/dashboard/portfolio-cards/cards/RateConfirmPopup';
import { useIsReskin } from '@/wealth/dashboard/portfolio-cards/lists/useIsReskin';
import { useMaturitySheet } from '@/wealth/guaranteed-cash/guaranteed/maturity/MaturitySheetContext';
import { getStage, isIdle, type TermProps } from '@/wealth/guaranteed-cash/guaranteed/term';

import { BarButton } from './BarButton';
import { TodaysRateButton } from './TodaysRateButton';

const ORIGIN = { previousScreen: Routes.PORTFOLIO_ACTIVE, sourceScreen: Routes.PORTFOLIO_ACTIVE };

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
        <LockInButton portfolio={portfolio} />
      </View>
    </ActionBar>
  );
}

function AddFunds({ portfolio }: TermProps) {
  const texts = useTranslations().portfolio.guaranteed_details;
  const { openFunding, sheets } = useFunding(ORIGIN);
  const [isRateShown, setRateShown] = useState(false);
  return (
    <>
      <BarButton onPress={() => setRateShown(true)}>{texts.add_funds_cta}</BarButton>
      <RateConfirmPopup
        isVisible={isRateShown}
        portfolio={portfolio}
        variant={GuaranteedPortfolioFundingVariant.PORTFOLIO_FUND}
        onAddFunds={openFunding}
        onClose={() => setRateShown(false)}
      />
      {sheets}
    </>
  );
}

const styles = StyleSheet.create({ wide: { flex: 1 } });
