import { useEffect } from 'react';

import { toRouteCallback } from '@/app/navigation/RouteCallback';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { CURRENCIES, type Currency } from '@/constants/countries';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { endTransaction } from '@/services/tracing';
import { DocumentsNotice } from '@/shared/onboarding/DocumentsNotice';
import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { useTheme } from '@/ui/theme/useTheme';

import { SRSDepositForm } from './deposit/SRSDepositForm';
import { SRSPage } from './SRSPage';

interface SRSAddFundsProps {
  portfolio: { id: number; currency?: string };
  /** Leaves the funding; true once the deposit is recorded. */
  onBackPress: (isDone: boolean) => void;
}

/** The page that funds a portfolio from the customer's Supplementary Retirement Scheme account. */
export function SRSAddFunds({ portfolio: record, onBackPress }: SRSAddFundsProps) {
  const { navigate } = useAppNavigation();
  const { spacing } = useTheme();
  const texts = useTranslations().srs_add_funds_screen;
  const currency = (record.currency as Currency | undefined) ?? CURRENCIES.SGD;
  const portfolio = { id: record.id, currency };
  const goBack = () => onBackPress(false);
  const finish = () => onBackPress(true);
  useEffect(() => endTransaction(SENTRY_TRANSACTIONS.WEALTH_ADD_FUNDS), []);
  useBackHandler(() => {
    goBack();
    return true;
  });

  const navigatetoAdditionalDetails = (amount: number) =>
    navigate(Routes.SRS_ADDITIONAL_DETAILS, {
      amount,
      portfolio,
      onBackPress: toRouteCallback(onBackPress),
    });

  return (
    <SRSPage title={texts.title_text} goBack={goBack}>
      <DocumentsNotice style={{ margin: spacing.s4 }} />
      <SRSDepositForm
        target={{ portfolio, onGotIt: finish, onUnknown: finish }}
        isInOnboarding={false}
        footer={OnboardingScreenFooter}
        onNeedsDetails={navigatetoAdditionalDetails}
      />
    </SRSPage>
  );
}
