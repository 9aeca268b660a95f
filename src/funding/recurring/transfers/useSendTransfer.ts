import { useState } from 'react';

import { dropRoutes } from '@/app/navigation/dropRoutes';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { Routes } from '@/constants/routes';
import { logSetUpEvent } from '@/funding/recurring/instructions/logSetUpEvent';
import type { PortfolioOption } from '@/funding/recurring/instructions/portfolioOptions';
import type { StandingInstructionRequest } from '@/funding/recurring/store/standingInstructionRequests';
import {
  editStandingInstruction,
  postStandingInstructionRequest,
} from '@/funding/recurring/store/standingInstructionThunks';
import { useLocale } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import { refreshAfterChange } from '@/store/user/accountThunks';

import { RECURRING_TRANSFER_FORM_EVENTS as EVENTS } from './events';
import type { StandingInstructionsParams } from './params';

/** Sends what the form was filled in for, says that it is done, and leads back to where the customer came from. */
export function useSendTransfer({
  portfolioId,
  previousScreen,
  sourceScreen,
}: StandingInstructionsParams) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { appCountry, strings } = useLocale();
  const texts = strings.recurring;
  const { submit, isSubmitting } = useSubmit();
  const [successText, setSuccessText] = useState('');
  const [isSuccessVisible, setSuccessVisible] = useState(false);

  const onSuccess = () => {
    setSuccessVisible(false);
    if (previousScreen !== Routes.MANAGE_FUNDS) return navigation.goBack();
    if (sourceScreen === Routes.MENU || !portfolioId) navigation.navigate(Routes.DASHBOARD);
    else {
      navigation.navigate(Routes.ACTIVE_PORTFOLIO, { portfolioId });
      // "Back" mustn't open the finished form again.
      navigation.dispatch(dropRoutes(Routes.StandingInstructions));
    }
  };
  const finish = (text: string) => {
    setSuccessText(text);
    setSuccessVisible(true);
  };
  // Where the customer comes back to, the list tells whether it went through.
  const outcome = { lookAt: 'recurringTransfers', staysBusy: true, onUnknown: onSuccess } as const;

  const create = (
    body: StandingInstructionRequest,
    destination?: PortfolioOption,
    isSourceProposed?: boolean,
  ) =>
    submit(
      (done, failed) =>
        dispatch(
          postStandingInstructionRequest(body, () => done(), failed, false, isSourceProposed),
        ),
      {
        ...outcome,
        onDone: () => {
          logSetUpEvent(body, destination, appCountry);
          dispatch(refreshAfterChange({ showLoader: false }));
          finish(
            body.createPortfolioDto
              ? texts.portfolioCreatedPopupText
              : texts.add_recurring_transfer_without_details_success_text,
          );
        },
      },
    );
  const update = (id: string, body: StandingInstructionRequest) =>
    submit((done, failed) => dispatch(editStandingInstruction(id, body, done, failed)), {
      ...outcome,
      onDone: () => {
        if (body.createPortfolioDto) dispatch(refreshAfterChange({ showLoader: false }));
        finish(
          interpolate(texts.add_recurring_transfer_with_details_success_text, {
            successMsg: texts.updated_text,
          }),
        );
      },
    });
  const deleteTransfers = (id: string) => {
    submit(
      (done, failed) => dispatch(editStandingInstruction(id, { delete: true }, done, failed)),
      {
        ...outcome,
        onDone: () => finish(texts.delete_transfer_success_text),
      },
    );
    logAnalytics(EVENTS.deleteClick);
  };

  return {
    create,
    update,
    deleteTransfers,
    isSubmitting,
    successText,
    isSuccessVisible,
    onSuccess,
  };
}
