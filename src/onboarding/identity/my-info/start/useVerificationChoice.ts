/*
 * Runs the choice between fetching the customer's details through Singpass and typing them by
 * hand. The Singpass road first saves the step, then opens the route; the code that comes back is
 * exchanged, and the result picks the popup. The manual road saves its own step and then stores
 * the choice, with or without partial details. Both share one sender, so `isSending` covers either
 * of them, and `road` tells which one it is. The returned object holds what a screen needs to draw
 * the popups and answer them.
 */
import { useState } from 'react';
import { Platform } from 'react-native';

import { toRouteCallback } from '@/app/navigation/RouteCallback';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { DetailsOption } from '@/constants/onboarding';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes } from '@/constants/routes';
import { StepKeys } from '@/constants/stepKeys';
import { useLocale, useTranslations } from '@/localisation/context';
import { getUnifiedLabel } from '@/localisation/text';
import type { NavigateToKYCScreen, StepMove } from '@/onboarding/flow/step';
import { REGISTRATION_EVENTS as EVENTS } from '@/onboarding/identity/my-info/events';
import { named } from '@/services/analytics/eventTable';
import { logAnalytics, logEventMoEngage } from '@/services/analytics/logEvent';
import { networkStatus } from '@/services/network';
import { openURL } from '@/services/openURL';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { logoutUser } from '@/store/account/logout';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectOnboardingFlowType } from '@/store/user/onboardingSelectors';
import type { UserDetails } from '@/store/user/records';
import { selectCurrentProduct } from '@/store/user/selectors';
import { useTimeout } from '@/ui/hooks/useTimeout';

import {
  chooseManualEntry,
  type Retrieval,
  retrieveMyInfo,
  setMyInfoExtraData,
} from './myInfoThunks';

/**
 * In milliseconds: how long the success popup stays before the flow moves on by itself.
 */
const SUCCESS_TIME = 3000;
/** iOS shows nothing new while its browser is sliding away. */
const EXCHANGE_DELAY = Platform.OS === 'ios' ? 500 : 0;

/**
 * Outcomes double as popup names, so a result can be shown without a mapping; 'manual' is the
 * question put before switching to manual entry.
 */
type Popup = Retrieval['outcome'] | 'manual';

/** The two ways of telling who one is, and what comes of each. */
export function useVerificationChoice(navigateToKYCScreen: NavigateToKYCScreen) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { countryConstants } = useLocale();
  const { registration_screen: texts, settings } = useTranslations();
  const context = getUnifiedLabel(useAppSelector(selectOnboardingFlowType) ?? '');
  const isTrading = useAppSelector(selectCurrentProduct) === ProductEnum.ACTIVE_TRADING;
  const { send, sendSteps, isSending } = useSendStep(navigateToKYCScreen);
  // It is not cleared when a request ends, so it means something only together with `isSending`,
  // as in `busyRoad`.
  const [road, setRoad] = useState<DetailsOption>();
  const [popup, setPopup] = useState<Popup>();
  // It stays while its sheet slides away.
  const [retrieval, setRetrieval] = useState<Retrieval>();
  const closePopup = () => setPopup(undefined);

  const navigateToPersonalDetail = () => {
    closePopup();
    navigateToKYCScreen();
  };
  // A delay is passed only while the popup is 'complete': 3000 ms later the popup closes and the
  // flow goes on without a press. The other popups pass undefined.
  useTimeout(navigateToPersonalDetail, popup === 'complete' ? SUCCESS_TIME : undefined);

  const logStarted = () =>
    logEventMoEngage(
      isTrading ? 'at_kyc' : 'wl_kyc',
      named({ kyc_started: true, kyc_submitted: false, kyc_approved: false }),
    );

  function onVerifyClick() {
    logAnalytics(EVENTS.accountKycStartedAppsflyerEvent);
    logAnalytics(
      isTrading ? EVENTS.tradeKycStartedAppsflyerEvent : EVENTS.wealthKycStartedAppsflyerEvent,
    );
  }

  function showOutcome(result: Retrieval) {
    setRetrieval(result);
    setPopup(result.outcome);
    if (result.outcome === 'partial') logAnalytics(EVENTS.kycDataRetrieveFailureData(context));
    // Only a full retrieval is logged as submitted. A partial one has logged its own event above,
    // and a refusal or a logout logs nothing here.
    if (result.outcome !== 'complete') return;
    logAnalytics(EVENTS.myInfoRetrieveDetailsData(context));
    logAnalytics(
      isTrading ? EVENTS.atKycSubmittedAppsflyerEvent : EVENTS.wealthKycSubmittedAppsflyerEvent,
    );
  }

  function getData(code: string) {
    if (!networkStatus.getNetworkStatus()) return;
    // `stay` is set because the next move comes later, from the success timer or from a popup's
    // button. `showOutcome` receives the result that the thunk resolves to, refusals included.
    sendSteps(() => dispatch(retrieveMyInfo(code)), { stay: true, onSaved: showOutcome });
  }

  /** `myInfoExtraData` is for the screen that asks whether the income is to come too. */
  function navigateToSingPass(myInfoExtraData?: boolean) {
    // A second press while either road is sending does nothing, so neither the logs nor the
    // request are doubled.
    if (isSending) return;
    closePopup();
    logAnalytics(EVENTS.getNavigateToSingpassData(context, myInfoExtraData));
    logStarted();
    // The popup is closed and the start is logged before this check, so an offline press is
    // counted but sends nothing.
    if (!networkStatus.getNetworkStatus()) return;
    setRoad(DetailsOption.MY_INFO);
    // The code arrives when the Singpass route hands it back. The exchange waits 500 ms on iOS;
    // elsewhere the delay is 0, which still puts it in a later tick, not inside the callback.
    const onGoBack = toRouteCallback((code: string) => {
      setTimeout(() => getData(code), EXCHANGE_DELAY);
    });
    const onSaved = () => {
      // Leaving the argument out counts as true, while an explicit false stays false. The request
      // below carries the argument as given, so there it can be undefined.
      dispatch(setMyInfoExtraData(myInfoExtraData ?? true));
      navigate(OnboardingRoutes.SINGPASS, { onGoBack });
    };
    send({ myInfoExtraData, currentStep: StepKeys.GET_STARTED }, { stay: true, onSaved });
  }

  function continueWithManualFlow(
    navScreenProps?: StepMove['navScreenProps'],
    partial?: UserDetails,
  ) {
    closePopup();
    if (!networkStatus.getNetworkStatus()) return;
    setRoad(DetailsOption.MANUAL);
    // The manual choice reaches the store only in `onSaved`, after the step has been sent. With
    // `partial` the known details are kept and only the gaps are left to type; without it
    // everything is typed.
    send(
      { detailsOption: DetailsOption.MANUAL, currentStep: StepKeys.GET_STARTED },
      { navScreenProps, onSaved: () => dispatch(chooseManualEntry(partial)) },
    );
  }

  function handleManualVerification() {
    logAnalytics(EVENTS.kycGetStartedClickData(context));
    onVerifyClick();
    logStarted();
    continueWithManualFlow({ resetData: false });
  }

  function continueWithPartialData() {
    // The check narrows the type, since only some outcomes carry `userDetails`. These details are
    // kept after the popup closes, so they are still there when `chooseManualEntry` runs.
    if (retrieval?.outcome === 'partial') continueWithManualFlow(undefined, retrieval.userDetails);
    logAnalytics(EVENTS.kycMyInfoContinueClickData);
  }

  function onContactSupport() {
    closePopup();
    void openURL(countryConstants.SUPPORT_EMAIL_LINK);
  }

  // `refusal` is built on every render, even when nothing was refused; it then holds the general
  // message and the support button, and matters only while the popup is 'refused'. An empty
  // message also falls back to the general one, because of `||`.
  const refused = retrieval?.outcome === 'refused' ? retrieval : undefined;
  return {
    popup,
    closePopup,
    /** The road on which a request is under way. */
    busyRoad: isSending ? road : undefined,
    refusal: {
      message: refused?.message || settings.somethingWentWrong,
      buttonText: refused?.isCorrectable ? texts.dismiss_cta : texts.contact_support_cta,
      onPress: refused?.isCorrectable ? closePopup : onContactSupport,
      /** To the account that the customer has already. The login screen follows by itself. */
      logIn: refused?.hasAccount ? () => void dispatch(logoutUser()) : undefined,
    },
    navigateToSingPass,
    // While a request is under way this opens nothing and closes whatever popup is showing.
    askAboutManual: () => setPopup(isSending ? undefined : 'manual'),
    handleManualVerification,
    continueWithPartialData,
  };
}
