/*
 * Shows the recommended mix with its figures and lets the user save it as a basket or update the
 * one that exists. The outer component loads the data and decides what saving means and where it
 * leads; the inner one draws the page and decides when saving may start. A press on the main
 * button can pass through a warning and then a question about transfers before `onSave` runs.
 * Whether a `basketId` exists settles the wording, the checks and the kind of save.
 */
import { useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { entriesOf, totalOf, WHOLE } from '@/wealth/catalogue/store/basketEntries';
import type { RecommenderData } from '@/wealth/catalogue/store/basketSelectors';
import { QuestionSheet } from '@/wealth/create/recommender/basket/QuestionSheet';
import { ResultBasket } from '@/wealth/create/recommender/basket/ResultBasket';
import { SelectOwnButton } from '@/wealth/create/recommender/basket/SelectOwnButton';
import { showBasketBanner } from '@/wealth/create/recommender/basket/showBasketBanner';
import { TotalLine } from '@/wealth/create/recommender/basket/TotalLine';
import { useFreshFigures } from '@/wealth/create/recommender/basket/useFreshFigures';
import { useRecommendation } from '@/wealth/create/recommender/basket/useRecommendation';
import { useSaveBasket } from '@/wealth/create/recommender/basket/useSaveBasket';
import type { QuizStepProps } from '@/wealth/create/recommender/quiz/step';
import { RecText } from '@/wealth/create/recommender/RecText';
import { StepBody } from '@/wealth/create/recommender/StepBody';

import { ResultDescription } from './ResultDescription';
import { ResultFigures } from './ResultFigures';
import { Waiting } from './Waiting';

/** The recommendation, until a basket is made of it; from then on that basket. Either way, paying into it comes next. */
export function RecommenderResultsContainer(props: QuizStepProps) {
  // All hooks here run before the early return. Those that need loaded data live in `Results`,
  // which is mounted only once `data` exists.
  const { isDashboardFlow, theme, navigateToKYCScreen } = props;
  const { navigate } = useAppNavigation();
  const { updated_banner } = useTranslations().recommender_result.basket;
  const { basketId, data, hasFailed, retry } = useRecommendation();
  const { onCreateBasket, onCreatedBasketUpdate } = useSaveBasket();
  if (!data) return <Waiting theme={theme} hasFailed={hasFailed} retry={retry} />;

  // Calls the navigation without arguments, so whatever a caller might pass to this callback
  // doesn't reach it as a move.
  const goOn = () => navigateToKYCScreen();
  const fundUpdated = () => {
    showBasketBanner(updated_banner);
    // Nothing was created, so that its way back leads here.
    navigate(Routes.ADD_FUND_TRANSFER_PLAN, {});
  };
  // Applies to updates only. A new basket continues with `goOn` in both flows.
  const onUpdated = isDashboardFlow ? fundUpdated : goOn;
  // The test is against `undefined` and not for truthiness, so an id that is falsy would still
  // count as an existing basket.
  const save = () =>
    basketId === undefined
      ? onCreateBasket(data.allocations, goOn)
      : onCreatedBasketUpdate(basketId, data.allocations, onUpdated);
  return <Results {...props} data={data} isViewBasket={basketId !== undefined} onSave={save} />;
}

interface ResultsProps extends QuizStepProps {
  /**
   * Not optional here: the outer component has already dealt with missing data.
   */
  data: RecommenderData;
  isViewBasket: boolean;
  onSave: () => void;
}

function Results({
  isDashboardFlow,
  theme,
  footer: Footer,
  navigateToKYCScreen,
  data,
  isViewBasket,
  onSave,
}: ResultsProps) {
  const texts = useTranslations().recommender_result;
  const figures = useFreshFigures(data.allocations, isViewBasket);
  // One value for both sheets, so they can't be visible together: setting 'transfer' hides the
  // warning in the same update, and `undefined` hides both.
  const [sheet, setSheet] = useState<'warning' | 'transfer'>();
  const closeSheet = () => setSheet(undefined);
  // Summed from the current allocations on each render, so the total line and the button's lock
  // follow every edit.
  const total = totalOf(entriesOf(data.allocations));
  // An existing basket skips the warning, even if the data still carries a message.
  const warning = isViewBasket ? undefined : data.allocationUpdateWarningMessage;
  const isTransferPending =
    data.isAnyTransferSummariesInIdentifiedState || data.isAnyTransferSummariesInReceivedState;

  // Closes the sheet before saving, so that none is left standing over the page. It also runs when
  // no sheet was open, where closing changes nothing.
  function proceed() {
    closeSheet();
    onSave();
  }
  // Second gate, reached from the button when there is no warning, or from the warning sheet when
  // it is confirmed. With a warning and a pending transfer the order is: press, 'warning',
  // confirm, 'transfer', confirm, save. With neither, the press saves at once.
  const passWarning = () => (isTransferPending ? setSheet('transfer') : proceed());
  const handleNextPress = () => (warning ? setSheet('warning') : passWarning());

  // The load error and the total stay visible even if no `Footer` component was passed; only the
  // buttons depend on it.
  const footer = (
    <>
      {figures.hasFailed && (
        <LoadFailed compact message={texts.figures_failed_text} onRetry={figures.retry} />
      )}
      <TotalLine total={total} />
      {Footer && (
        <Footer
          primaryText={isViewBasket ? texts.basket.update_cta : texts.basket.create_cta}
          // The warning comes with the figures, so a new basket waits for them.
          disabled={total !== WHOLE || (figures.isOutdated && !isViewBasket)}
          showSecondaryButton
          secondaryText={texts.basket.back_cta}
          onPrimarySubmit={handleNextPress}
          onSecondarySubmit={() => navigateToKYCScreen({ isPreviousScreen: true })}
        />
      )}
    </>
  );
  return (
    <StepBody theme={theme} footer={footer}>
      <ResultDescription
        title={isViewBasket ? texts.view_title : texts.title}
        description={isViewBasket ? texts.view_description : texts.description}
        componentTheme={theme}
      />
      <ResultFigures data={data} isOutdated={figures.isOutdated} componentTheme={theme} />
      <ResultBasket
        data={data}
        componentTheme={theme}
        isDashboardFlow={isDashboardFlow}
        isViewBasket={isViewBasket}
      />
      {figures.isOutdated && total !== WHOLE && (
        <RecText variant="caption1" tone="B03" centered>
          {texts.outdated_figures_text}
        </RecText>
      )}
      {!isViewBasket && <SelectOwnButton isDashboardFlow={isDashboardFlow} />}
      <QuestionSheet
        isVisible={sheet === 'warning'}
        texts={{ ...texts.warning_sheet, text: warning }}
        onConfirm={passWarning}
        onDismiss={closeSheet}
      />
      <QuestionSheet
        isVisible={sheet === 'transfer'}
        texts={texts.transfer_sheet}
        onConfirm={proceed}
        onDismiss={closeSheet}
      />
    </StepBody>
  );
}
