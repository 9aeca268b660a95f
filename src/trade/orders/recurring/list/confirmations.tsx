import { useEffect, useRef, useState } from 'react';

import { useSubmit } from '@/app/product/useSubmit';
import type { Failure } from '@/app/request/apiAction';
import { isStatus } from '@/constants/apiStatus';
import { OrderGroupingTypeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { DATE_FORMAT } from '@/localisation/dates';
import { logAnalytics } from '@/services/analytics/logEvent';
import { RECURRING_BUY_EVENTS } from '@/services/analytics/tradeRecurringBuys';
import { useAppDispatch } from '@/store/hooks';
import { useBrokerageDateFormatters } from '@/store/products/useBrokerageDateFormatters';
import { reloadPlace } from '@/store/reloadPlace';
import { showActErrorBanner } from '@/store/ui/slice';
import type { RecurringOrder } from '@/trade/orders/store/recurringOrders';
import { deleteRecurringBuy, skipRecurringBuy } from '@/trade/orders/store/thunks';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { FullScreenSuccessModal } from '@/ui/modals/FullScreenSuccessModal';

import { RecurringConfirmationModal } from './RecurringConfirmationModal';
import {
  RecurringOrderDeleteConfirmationTestIDs,
  RecurringOrderSkipConfirmationTestIDs,
} from './testIds';

const SUCCESS_DURATION = 4000;

type Callbacks = [onSuccess: () => void, onFailure: (failure?: Failure) => void];

const actions = {
  delete: {
    send: ({ recurringOrderId }: RecurringOrder, ...callbacks: Callbacks) =>
      deleteRecurringBuy(recurringOrderId, ...callbacks),
    testID: RecurringOrderDeleteConfirmationTestIDs.CONTAINER,
  },
  skip: {
    send: ({ recurringOrderId, recurrences }: RecurringOrder, ...callbacks: Callbacks) =>
      skipRecurringBuy(recurringOrderId, recurrences.first, ...callbacks),
    testID: RecurringOrderSkipConfirmationTestIDs.CONTAINER,
  },
};

interface ConfirmationProps {
  order: RecurringOrder;
  isVisible: boolean;
  /** Asks to hide the sheet: after a cancel, and once the request has gone through or may have. */
  onDismiss: () => void;
}

export const RecurringOrderDeleteConfirmation = (props: ConfirmationProps) => (
  <Confirmation {...props} action="delete" />
);

export const RecurringOrderSkipConfirmation = (props: ConfirmationProps) => (
  <Confirmation {...props} action="skip" />
);

function Confirmation({
  action,
  order,
  isVisible,
  onDismiss,
}: ConfirmationProps & { action: keyof typeof actions }) {
  const dispatch = useAppDispatch();
  const { general, recurring_buy_screen } = useActTranslations();
  const texts = recurring_buy_screen.editModal;
  const { getGeoDateString } = useBrokerageDateFormatters();
  const { submit, isSubmitting } = useSubmit();
  const [isSuccessShown, setSuccessShown] = useState(false);
  // A sheet that is on its way out can still be pressed.
  const isAsking = useRef(false);
  const { send, testID } = actions[action];

  useEffect(() => {
    isAsking.current = isVisible;
    if (isVisible) logAnalytics(RECURRING_BUY_EVENTS[`${action}ModalLoad`]());
  }, [action, isVisible]);
  useTimeout(() => setSuccessShown(false), isSuccessShown ? SUCCESS_DURATION : undefined);

  const confirm = () => {
    if (!isAsking.current) return;
    isAsking.current = false;
    logAnalytics(RECURRING_BUY_EVENTS[`${action}ModalConfirm`]());
    submit((done, failed) => dispatch(send(order, done, failed)), {
      lookAt: 'recurringBuys',
      onDone: () => {
        onDismiss();
        setSuccessShown(true);
        logAnalytics(RECURRING_BUY_EVENTS[`${action}SuccessModalLoad`]());
      },
      onRefused: (message, failure) => {
        isAsking.current = true;
        dispatch(showActErrorBanner({ title: general.error_text, message }));
        // The buy may have been made while the page was open.
        if (!isStatus(failure?.response?.status, 'UNAUTHORIZED'))
          dispatch(reloadPlace('recurringBuys'));
      },
      onUnknown: onDismiss,
    });
  };
  const cancel = () => {
    if (!isAsking.current) return;
    logAnalytics(RECURRING_BUY_EVENTS[`${action}ModalCancel`]());
    onDismiss();
  };

  return (
    <>
      <RecurringConfirmationModal
        isVisible={isVisible}
        title={texts[`${action}_confirm_label`]}
        description={texts[`${action}_confirm_description`]}
        values={{
          name: order.name,
          // A basket's ticker is its identifier, which means nothing to the customer.
          ticker:
            order.groupingType === OrderGroupingTypeEnum.BASKET ? order.country : order.ticker,
          skip_date: getGeoDateString(order.recurrences.first, DATE_FORMAT),
          resume_date: getGeoDateString(order.recurrences.second, DATE_FORMAT),
        }}
        isLoading={isSubmitting}
        testID={testID}
        onConfirm={confirm}
        onDismiss={cancel}
      />
      <FullScreenSuccessModal
        isVisible={isSuccessShown}
        caption={texts[`${action}_success_text`]}
      />
    </>
  );
}
