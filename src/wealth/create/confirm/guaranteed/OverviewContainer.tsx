/*
 * Gathers the name, fixed deposit and term of a guaranteed portfolio, then passes them on in one
 * of two ways. As an onboarding step, the button saves them through `saveStepWith`; otherwise it
 * takes them to `navigateToAddFunds`. The type found from the route params feeds the catalogue
 * entry, the cards, the saving and the creation alike. Once the portfolio is created, the banner
 * appears and the name can't be edited.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { getPortfolioNameAndIconByType } from '@/app/init/store/selectors';
import { GUARANTEED_DEPOSIT_AMOUNT } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLockinRequired } from '@/store/user/selectors';
import { AdvisorCard } from '@/wealth/create/confirm/AdvisorCard';
import { ChosenPortfolioCard } from '@/wealth/create/confirm/ChosenPortfolioCard';
import { GUARANTEED_OVERVIEW_EVENTS as EVENTS } from '@/wealth/create/confirm/events';
import { FormPage } from '@/wealth/create/confirm/FormPage';
import { effectiveName, NameField } from '@/wealth/create/confirm/NameField';
import { Notes } from '@/wealth/create/confirm/Notes';
import type { OverviewProps } from '@/wealth/create/confirm/overview/OverviewProps';
import { overviewTestIDs as testIds } from '@/wealth/create/confirm/overview/testIds';
import { useOverviewStep } from '@/wealth/create/confirm/overview/useOverviewStep';
import { Section } from '@/wealth/create/confirm/Section';
import { useCatalogueEntry } from '@/wealth/create/confirm/useCatalogueEntry';
import { DisclaimerPopup } from '@/wealth/information/popup/shared/DisclaimerPopup';

import { LockInInfoCard } from './LockInInfoCard';
import { saveOnboardingPortfolio } from './saveOnboardingPortfolio';
import { useGuaranteedCreation } from './useGuaranteedCreation';
import { useOverviewType } from './useOverviewType';

export interface GuaranteedOverviewProps extends OverviewProps {
  /**
   * When true, the page acts as a dashboard page even if it was given a way on to the KYC screen.
   */
  isDashboardFlow?: boolean;
}

/** The second of the two steps to a guaranteed portfolio: its name, and the customer's yes. */
export function OverviewContainer({
  route: { params = {} },
  maturityPeriod: givenPeriod,
  flowType,
  isDashboardFlow = false,
  navigateToKYCScreen,
  footer: Footer = OnboardingScreenFooter,
}: GuaranteedOverviewProps) {
  const dispatch = useAppDispatch();
  const { overview_container: texts, ...screen } = useTranslations().confirm_portfolio_screen;
  const type = useOverviewType(params);
  const catalogue = useCatalogueEntry(type);
  const typeName = useAppSelector((state) => getPortfolioNameAndIconByType(state, type).name);
  const isLockedInByHand = useAppSelector(selectLockinRequired);
  // Undefined means untouched, which is different from a field that was emptied. The first shows
  // the portfolio's own name; the second stays empty on screen.
  const [name, setName] = useState<string>();
  const { saveStepWith } = useOverviewStep(navigateToKYCScreen);
  const { navigateToAddFunds, isCreated } = useGuaranteedCreation(type, params);

  const { entry } = catalogue;
  // The prop wins over the route's term, which is used when the prop is null or undefined.
  const maturityPeriod = givenPeriod ?? params.maturityPeriod;
  // All three conditions must hold for an onboarding step. This one flag picks both the button's
  // text and its action, so the two can't disagree.
  const isStep = Boolean(navigateToKYCScreen) && !isDashboardFlow && flowType !== 'dashboard';
  // A name that came with the route goes before the type's name from the store.
  const ownName = params.portfolio?.name || typeName || '';
  // Built anew on each render, so a press uses the latest name. Typing "  Trip " gives "Trip", and
  // typing blanks alone gives the portfolio's own name. A missing term is stored as null.
  const choices = {
    name: effectiveName(name, ownName),
    depositOneTime: GUARANTEED_DEPOSIT_AMOUNT,
    maturityPeriod: maturityPeriod || null,
  };
  // The dispatch is wrapped in a function, so nothing is saved until `saveStepWith` calls it.
  const updateKycDetails = () =>
    saveStepWith(() => dispatch(saveOnboardingPortfolio(type, choices, flowType)));

  // The bullet points depend on whether this customer has to lock in the rate by hand.
  const notes = texts.note_section;
  // The add-funds action is wrapped because it needs the choices as its argument, not whatever the
  // footer passes on a press.
  const footer = (
    <Footer
      testID={testIds.ADD_FUNDS_CTA}
      primaryText={isStep ? screen.next_cta : screen.add_funds_cta}
      onPrimarySubmit={isStep ? updateKycDetails : () => navigateToAddFunds(choices)}
    />
  );
  // The card's entry comes after the spread so that it replaces the one in `catalogue`; the copy
  // leaves the stored entry unchanged. The info card falls back to the entry's default term when
  // none was chosen. Leaving the name field is logged only after something was typed, so merely
  // passing through it reports nothing.
  return (
    <FormPage isCreated={isCreated} footer={footer}>
      <View testID={testIds.PORTFOLIO_ICON}>
        {/* The card's own figure is the rate of the usual term, which may not be the chosen one. */}
        <ChosenPortfolioCard
          {...catalogue}
          entry={entry && { ...entry, guaranteedReturn: undefined }}
        />
      </View>
      <LockInInfoCard
        maturityPeriod={maturityPeriod || (entry?.defaultMaturityPeriod ?? '')}
        portfolioType={type}
      />
      <Section caption={texts.customise_caption}>
        <NameField
          label={texts.name_input_label}
          ownName={ownName}
          value={name}
          isLocked={isCreated}
          testID={testIds.PORTFOLIO_NAME_INPUT}
          onChange={setName}
          onBlur={() => name !== undefined && logAnalytics(EVENTS.CHANGE_PORTFOLIO_NAME(type))}
        />
      </Section>
      <Notes
        caption={notes.caption}
        notes={
          isLockedInByHand
            ? notes.bullet_points_list_manual_lock
            : notes.bullet_points_list_auto_lock
        }
      />
      <AdvisorCard portfolioType={type} testID={testIds.ADVISORY_HELP} />
      <DisclaimerPopup disclaimerText={texts.disclaimer_section.description_text} />
    </FormPage>
  );
}
