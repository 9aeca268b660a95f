import { useState } from 'react';

import { getPortfolioNameAndIconByType } from '@/app/init/store/selectors';
import { useInlineLoader } from '@/app/init/useInlineLoader';
import { step, useSubmit } from '@/app/product/useSubmit';
import { LOADER_TAG } from '@/constants/names';
import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { StepKeys } from '@/onboarding/flow/store/steps';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getFirstPortfolio } from '@/store/portfolio/selectors';
import { updatePendingPortfolio } from '@/store/user/accountThunks';
import { fetchKycDetails } from '@/store/user/kycThunks';
import { patchUpdateKycDetails } from '@/store/user/kycUpdateThunks';
import { getPendingPortfolio } from '@/store/user/onboardingSelectors';
import { showToast } from '@/ui/feedback/showToast';
import { addPackage } from '@/ui/testIds';
import { getIsSRSPortfolio } from '@/utils/portfolios';
import { AdvisorCard } from '@/wealth/create/confirm/AdvisorCard';
import { ChosenPortfolioCard } from '@/wealth/create/confirm/ChosenPortfolioCard';
import { FormPage } from '@/wealth/create/confirm/FormPage';
import { effectiveName, NameField } from '@/wealth/create/confirm/NameField';
import { Section } from '@/wealth/create/confirm/Section';
import { useCatalogueEntry } from '@/wealth/create/confirm/useCatalogueEntry';

const testIds = addPackage({ ADVISOR_CARD: 'advisor_card' });

const STEP = { isRebalanceConsentStepCrossed: true, currentStep: StepKeys.REBALANCE_CONSENT };

/** The onboarding's last look at the chosen managed portfolio. */
export function ConfirmPortfolio({ navigateToKYCScreen, footer: Footer }: StepProps) {
  const dispatch = useAppDispatch();
  const { confirm_portfolio_screen: texts, errors, general } = useTranslations();
  const pending = useAppSelector(getPendingPortfolio);
  const first = useAppSelector(getFirstPortfolio);
  const portfolio = pending ?? first;
  const type = portfolio?.type ?? '';
  const theme = portfolio?.theme || null;
  const isSRS = Boolean(pending?.isSrs) || getIsSRSPortfolio(type);
  const typeName = useAppSelector(
    (state) => getPortfolioNameAndIconByType(state, theme ?? type).name,
  );
  const catalogue = useCatalogueEntry(theme ?? type);
  const [name, setName] = useState<string>();
  const ownName = portfolio?.name || typeName || '';
  const { submitSteps, isSubmitting } = useSubmit();
  useInlineLoader(LOADER_TAG.ONBOARDING_PROCEED, isSubmitting);

  const save = async () => {
    const pendingPortfolio = {
      type,
      theme,
      isThemePortfolio: theme !== null,
      name: effectiveName(name, ownName),
      isSrs: isSRS,
    };
    await step((done, failed) =>
      dispatch(updatePendingPortfolio({ pendingPortfolio }, done, failed, { showLoader: false })),
    );
    await step<unknown>((done, failed) => dispatch(patchUpdateKycDetails(STEP, done, failed)));
    await step((done, failed) => dispatch(fetchKycDetails(done, failed, true)));
  };
  const handleSubmit = () =>
    submitSteps(save, {
      lookAt: null,
      onDone: () => navigateToKYCScreen({ navScreenProps: { isSRS } }),
      onRefused: () => showToast(errors.unknown_error_text, { type: 'default' }),
    });

  return (
    <FormPage
      isCreated={false}
      footer={<Footer primaryText={general.confirm_cta} onPrimarySubmit={handleSubmit} />}
    >
      <ChosenPortfolioCard {...catalogue} />
      <Section caption={texts.overview_container.customise_caption}>
        <NameField
          label={texts.name_input_label}
          ownName={ownName}
          value={name}
          isLocked={isSubmitting}
          onChangeText={setName}
        />
      </Section>
      <AdvisorCard portfolioType={type} testID={testIds.ADVISOR_CARD} />
    </FormPage>
  );
}
