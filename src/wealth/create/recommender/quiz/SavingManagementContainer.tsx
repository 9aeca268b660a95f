/*
 * Collects the savings answers and ends the quiz with them. Four pieces of local state start from
 * the store: two from the stored assessment, and income and assets from the user details. Next
 * stays off until the answers that the flow needs are there; then a single patch carries them,
 * marks the quiz complete and navigates when it is done. Income and assets are shown, required and
 * sent on the dashboard only.
 */
import { useState } from 'react';

import { useTranslations } from '@/localisation/context';
import {
  ANNUAL_INCOME,
  NET_LIQUID_ASSETS_LABLELS,
  SAVINGS_TEXTS,
  SAVINGS_VALUE,
} from '@/onboarding/assessment/store/options';
import { StepKeys } from '@/onboarding/flow/store/steps';
import { useAppSelector } from '@/store/hooks';
import { getUserDetails } from '@/store/user/onboardingSelectors';
import type { Option } from '@/ui/fields/options';
import { ZUISingleSelectBottomSheet } from '@/ui/fields/ZUISingleSelectBottomSheet';
import { addPackage } from '@/ui/testIds';
import { SavingsDrawing } from '@/wealth/create/recommender/drawings';
import { RecText } from '@/wealth/create/recommender/RecText';

import { QuizStep } from './QuizStep';
import type { QuizStepProps } from './step';
import { useQuizAnswer } from './useQuizAnswer';

const testIds = addPackage({ CONTAINER: 'CONTAINER_SAVING_MANAGEMENT' });

const incomes: Option[] = Object.values(ANNUAL_INCOME).map((value) => ({ label: value, value }));
/**
 * Here the key is the value and the entry is the label, so '50,001 - 100,000' is shown and
 * 'IS_BETWEEN_50000_TO_100000' is sent. For incomes the value is its own label.
 */
const assets: Option[] = Object.entries(NET_LIQUID_ASSETS_LABLELS).map(([value, label]) => ({
  label,
  value,
}));

/** An older answer that isn't offered any more is asked again. */
const offered = (options: Option[], answer?: string) =>
  options.find(({ value }) => value === answer)?.value;

/** The last question. The onboarding has asked for income and assets already; on the dashboard they may be old. */
export function SavingManagementContainer({
  isDashboardFlow,
  theme,
  footer,
  navigateToKYCScreen,
}: QuizStepProps) {
  const texts = useTranslations().recommender_quiz.savings_management;
  const details = useAppSelector(getUserDetails);
  const { stored, send } = useQuizAnswer(isDashboardFlow);
  // Undefined means not answered yet, which must stay apart from false, the answer No.
  const [isInvestingSubstantialPortion, setSubstantial] = useState(
    stored?.isInvestingSubstantialPortion,
  );
  const [savedIncomePercentage, setSaved] = useState(stored?.savedIncomePercentage);
  // An answer that isn't among the options becomes undefined, so on the dashboard the field starts
  // empty and has to be filled before Next works.
  const [annualIncome, setIncome] = useState(offered(incomes, details?.annualIncome));
  const [netLiquidAsset, setAssets] = useState(offered(assets, details?.netLiquidAsset));

  // The yes or no is checked by its type, because a truthiness test would take No for a missing
  // answer. In the onboarding income and assets don't count: they have no fields there, so a
  // missing one could not be filled in.
  const isComplete =
    typeof isInvestingSubstantialPortion === 'boolean' &&
    Boolean(savedIncomePercentage) &&
    (!isDashboardFlow || Boolean(annualIncome && netLiquidAsset));
  // Outside the dashboard flow the last spread adds nothing, so the body has no `userDetails` key
  // at all.
  const sendAnswers = () =>
    send(
      {
        financialAssessment: { isInvestingSubstantialPortion, savedIncomePercentage },
        currentStep: StepKeys.SAVINGS_MANAGEMENT,
        isRecommenderQuizComplete: true,
        ...(isDashboardFlow && { userDetails: { annualIncome, netLiquidAsset } }),
      },
      navigateToKYCScreen,
    );

  return (
    <QuizStep
      theme={theme}
      footer={footer}
      picture={SavingsDrawing}
      title={texts.title}
      disabled={!isComplete}
      testIDs={{ container: testIds.CONTAINER }}
      onNext={sendAnswers}
    >
      <RecText variant="caption1" tone="B03" centered>
        {texts.screen_description}
      </RecText>
      {isDashboardFlow && (
        <>
          <ZUISingleSelectBottomSheet
            label={texts.annual_income_label}
            placeholder={texts.placeholder}
            menuItems={incomes}
            value={annualIncome}
            onChange={setIncome}
          />
          <ZUISingleSelectBottomSheet
            label={texts.liquid_assets_label}
            placeholder={texts.placeholder}
            menuItems={assets}
            value={netLiquidAsset}
            onChange={setAssets}
          />
        </>
      )}
      <ZUISingleSelectBottomSheet
        label={texts.saved_income_label}
        placeholder={texts.placeholder}
        menuItems={Object.values(SAVINGS_VALUE).map((value) => ({
          label: texts[SAVINGS_TEXTS[value]],
          value,
        }))}
        value={savedIncomePercentage}
        onChange={setSaved}
      />
      <ZUISingleSelectBottomSheet
        label={texts.substantial_portion_label}
        placeholder={texts.placeholder}
        showTooltip
        tooltipTitle={texts.help_caption}
        tooltipDesc={texts.help_text}
        menuItems={[
          { label: texts.yes_text, value: true },
          { label: texts.no_text, value: false },
        ]}
        value={isInvestingSubstantialPortion}
        onChange={setSubstantial}
      />
    </QuizStep>
  );
}
