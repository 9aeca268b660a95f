import { useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { Routes } from '@/constants/routes';
import { resetNavigation } from '@/funding/recurring/auto-invest/details/resetNavigation';
import { useTellRefusal } from '@/funding/recurring/auto-invest/details/useTellRefusal';
import { logSetUpEvent } from '@/funding/recurring/instructions/logSetUpEvent';
import type { PortfolioOption } from '@/funding/recurring/instructions/portfolioOptions';
import type { StandingInstructionRequest } from '@/funding/recurring/store/standingInstructionRequests';
import type { StandingInstruction } from '@/funding/recurring/store/standingInstructionsSlice';
import {
  editStandingInstruction,
  postStandingInstructionRequest,
} from '@/funding/recurring/store/standingInstructionThunks';
import { useLocale } from '@/localisation/context';
import { AUTO_INVEST_SETUP_EVENTS } from '@/services/analytics/autoInvest';
import { logAnalytics } from '@/services/analytics/logEvent';
import { getFrequencyTextValue, readSchedule } from '@/shared/funding/transferDay';
import { useAppDispatch } from '@/store/hooks';
import { refreshAfterChange } from '@/store/user/accountThunks';
import { showToast } from '@/ui/feedback/showToast';

import type { SetupSubject } from './useSetup';

interface Parties {
  source?: PortfolioOption;
  /** By the form. */
  isSourceProposed?: boolean;
  destination?: PortfolioOption;
}

const kindOf = (option: PortfolioOption | undefined) =>
  option?.theme || option?.portfolioType || '';

/** Sends a new instruction or the change of one. What was created is shown until the customer leaves. */
export function useSendInstruction({ instruction, portfolio }: SetupSubject) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { strings, appCountry } = useLocale();
  const { submit, isSubmitting } = useSubmit();
  const [created, setCreated] = useState<StandingInstruction>();

  const openList = () =>
    resetNavigation(
      navigation,
      [
        Routes.AUTO_INVEST,
        Routes.AUTO_INVEST_DETAILS,
        Routes.AUTO_INVEST_INTRO,
        Routes.AUTO_INVEST_EXPLORE,
      ],
      portfolio?.id,
    );

  const tellRefusal = useTellRefusal(instruction?.id, openList);

  const create = (body: StandingInstructionRequest, parties: Parties) =>
    submit<StandingInstruction>(
      (done, failed) =>
        dispatch(
          postStandingInstructionRequest(body, done, failed, false, parties.isSourceProposed),
        ),
      {
        lookAt: 'recurringTransfers',
        staysBusy: true,
        onUnknown: openList,
        onDone: (answer) => {
          setCreated(answer);
          logSetUpEvent(body, parties.destination, appCountry);
          dispatch(refreshAfterChange({ showLoader: false }));
          logAnalytics(
            AUTO_INVEST_SETUP_EVENTS.successScreenLoad(
              getFrequencyTextValue(readSchedule(answer), strings, { hasShortDay: true }),
              parties.source?.portfolioType ?? '',
              kindOf(parties.destination),
            ),
          );
        },
      },
    );

  const change = (id: string, body: StandingInstructionRequest) => {
    submit((done, failed) => dispatch(editStandingInstruction(id, body, done, failed)), {
      lookAt: 'recurringTransfers',
      staysBusy: true,
      onUnknown: openList,
      onRefused: tellRefusal,
      onDone: () => {
        openList();
        showToast(strings.brand_refresh.auto_invest_screen.setup_section.updated_text, {
          type: 'success',
          showInfoIcon: true,
        });
      },
    });
    logAnalytics(
      AUTO_INVEST_SETUP_EVENTS.updateConfirmClick(body.deductionSource?.toLocaleLowerCase()),
    );
  };

  return {
    send: (body: StandingInstructionRequest, parties: Parties) =>
      instruction ? change(instruction.id, body) : create(body, parties),
    isSending: isSubmitting,
    created,
    openList,
  };
}
