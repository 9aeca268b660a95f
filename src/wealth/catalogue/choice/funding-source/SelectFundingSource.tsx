/*
 * Lists the funding options from the params as a radio group and acts on the selected one when the
 * footer is pressed. An option that can be created goes to `useFundedChoice`, which picks the next
 * step; one whose creation is disabled leads to a popup with the portfolio already held, from
 * where it can be funded. The props are those of an onboarding step with all but `route` optional,
 * so a page can also render this on its own with the default footer.
 */
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { getPortfolioNameAndIconByType } from '@/app/init/store/selectors';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import type { StepProps } from '@/onboarding/flow/step';
import { logAnalytics } from '@/services/analytics/logEvent';
import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';
import { selectFundSourceTestIDs as testIds } from '@/shared/portfolios/srsTestIds';
import { useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { getPortfolios } from '@/store/portfolio/selectors';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { showToast } from '@/ui/feedback/showToast';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import type { FundingSourceParams } from '@/wealth/catalogue/choice/params';

import { ExistingPortfolioPopup } from './ExistingPortfolioPopup';
import { FundingOptionCard } from './FundingOptionCard';
import { FUNDING_SOURCE_EVENTS } from './fundingSourceEvents';
import { useFundedChoice } from './useFundedChoice';

type Step = StepProps<FundingSourceParams>;

/** Cash or SRS: each is a portfolio type of its own. */
export function SelectFundingSource({
  route: { params = {} },
  navigateToKYCScreen,
  footer: Footer = OnboardingScreenFooter,
}: Pick<Step, 'route'> & Partial<Step>) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { fund_source_screen: texts, general } = useTranslations();
  // Without `config` no card is drawn, `selected` is undefined and the footer is disabled.
  const { config = [], selectedPortfolioType } = params;
  // The first option stands for the whole screen: its type names the portfolio in the description
  // and labels the analytics, whichever option is selected.
  const firstType = config[0]?.type ?? '';
  const name = useAppSelector((state) => getPortfolioNameAndIconByType(state, firstType).name);
  const portfolios = useAppSelector(getPortfolios);
  const goOn = useFundedChoice(params, navigateToKYCScreen);
  // Holds the type, not the option object, so the selection still matches if `config` arrives as a
  // new array.
  const [selectedType, setSelectedType] = useState(selectedPortfolioType);
  // Not cleared on dismissal: the popup stays mounted with its portfolio and is hidden through
  // `isVisible` alone.
  const [existing, setExisting] = useState<Portfolio>();
  const [isExistingShown, showExisting, hideExisting] = useBooleanState();
  // Falls back to the first option when the type is missing or not in `config`. With options A and
  // B and no type given, A is marked and can be confirmed without a tap. The result is an element
  // of `config` itself, which the cards' `option === selected` relies on.
  const selected = config.find(({ type }) => type === selectedType) ?? config[0];

  const events = FUNDING_SOURCE_EVENTS(firstType);
  // Cash plus an SRS option with creation disabled gives false; one SRS option that can be created
  // is enough for true.
  const isSrsSelectable = config.some(
    (option) => option.fundSource === 'SRS' && !option.isPortfolioCreationDisabled,
  );
  // Runs on mount and when the label or the flag changes, not when the selection does. It builds
  // its own event table because `events` is a new object on each render and, as a dependency,
  // would log the load again every time.
  useEffect(() => {
    logAnalytics(FUNDING_SOURCE_EVENTS(firstType).screenLoad(isSrsSelectable));
  }, [firstType, isSrsSelectable]);

  const learn = () => {
    logAnalytics(events.srsLearnClick('SRS'));
    navigate(Routes.SRS_SCREEN);
  };
  // Reached from the card's link and from the confirm button, so both log the same event.
  const showExistingPopup = (type: string) => {
    logAnalytics(events.disabledTooltipClick('SRS'));
    const held = portfolios.find((portfolio) => portfolio.type === type);
    // The disabled flag comes from the params and the portfolios from the store, so they can
    // disagree. Then the popup's text is shown as a toast, as there is no portfolio to put on a
    // card.
    if (!held) return showToast(texts.exists_popup.description_text);
    setExisting(held);
    showExisting();
  };
  const fundPortfolioClick = ({ id, type }: Portfolio) => {
    // This screen can stay mounted beneath the next one; without this the popup's visible state
    // would stay true.
    hideExisting();
    navigate(Routes.ADD_FUNDS, {
      portfolioId: id,
      previousScreen: Routes.SELECT_FUND_SOURCE,
      sourceScreen: Routes.PORTFOLIO_CARDS,
      portfolioType: type,
    });
    logAnalytics(events.fundPortfolioClick('SRS'));
  };
  const onConfirm = () => {
    // The footer is disabled in this case as well; the check also narrows the type for the lines
    // below.
    if (!selected) return;
    // Keeps a type that can't be created away from `goOn`.
    if (selected.isPortfolioCreationDisabled) return showExistingPopup(selected.type);
    goOn(selected.type);
    logAnalytics(events.optionClick(selected.fundSource));
  };

  return (
    <View testID={testIds.CONTAINER} style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <ZUITextView role="heading" variant="Price4-Reg">
          {texts.title}
        </ZUITextView>
        <ZUITextView variant="Body2-Reg" color="B03" testID={testIds.DESCRIPTION}>
          {interpolate(texts.description_text, { name })}
        </ZUITextView>
        <RadioGroup aria-label={texts.title} style={styles.options}>
          {config.map((option) => (
            <FundingOptionCard
              key={option.type}
              option={option}
              isSelected={option === selected}
              onSelect={() => setSelectedType(option.type)}
              onLearn={learn}
              onShowExisting={() => showExistingPopup(option.type)}
            />
          ))}
        </RadioGroup>
      </ScrollView>
      <Footer primaryText={general.confirm_cta} disabled={!selected} onPrimarySubmit={onConfirm} />
      {existing && (
        <ExistingPortfolioPopup
          isVisible={isExistingShown}
          portfolio={existing}
          onFund={() => fundPortfolioClick(existing)}
          onDismiss={hideExisting}
        />
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  content: { gap: spacing.s2, paddingHorizontal: spacing.s4, paddingVertical: spacing.s6 },
  options: { gap: spacing.s4, marginTop: spacing.s4 },
}));
