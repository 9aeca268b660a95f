import { type ReactNode, type Ref, useReducer } from 'react';
import { View } from 'react-native';
import type { AnyObjectSchema } from 'yup';

import { useLoad } from '@/app/request/useLoad';
import type { ParsedOrderTypeEnum } from '@/constants/money';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { FormProvider } from '@/forms-charts/form/FormProvider';
import { NumpadContextProvider } from '@/forms-charts/keypad/NumpadContext';
import { endTransaction } from '@/services/tracing';
import { useMarketHoursRefresh } from '@/trade/security/chart/useMarketHoursRefresh';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { makeStyles } from '@/ui/theme/useTheme';

import type {
  HandleOrderConfirmation,
  HandleOrderProceed,
  HandleSubmit,
  OrderForm,
  OrderFormValues,
} from './orderForm';
import { OrderFormBody, type OrderFormBodyProps, testIDs } from './OrderFormBody';
import { type OrderFormChange, OrderFormObserver } from './OrderFormObserver';
import { OrderSheets } from './OrderSheets';
import { useOrderSubmit } from './useOrderSubmit';

interface OrderFormConfig {
  /** The form starts anew when their content changes: live prices don't belong here. */
  formInitialValues: OrderFormValues;
  /** May change with every price; the values are then judged again. */
  validationSchema: AnyObjectSchema;
  renderFields: (form: OrderForm) => ReactNode;
  formRef?: Ref<OrderForm>;
  handleFormStateChange?: (change: OrderFormChange) => void;
  handleSubmit: HandleSubmit;
}

export interface TradeContainerProps extends OrderFormBodyProps {
  formConfig: OrderFormConfig;
  HeaderComponent: ReactNode;
  /** Calls `done` whether it succeeded or not. The form comes after that. */
  fetchInitialData?: (done: () => void) => unknown;
  /** Whether `fetchInitialData` got what an order needs. If not, it can be tried again, and there is no form. */
  initialDataLoaded?: boolean;
  handleOrderConfirmation: HandleOrderConfirmation;
  /** Without it the review follows the penny-stock sheet. */
  handleOrderProceed?: HandleOrderProceed;
  switchOrderTypes?: (type: ParsedOrderTypeEnum) => void;
}

/** The frame of every order: form, keypad, slide, and the sheets between the slide and the placing. */
export function TradeContainer({
  formConfig,
  HeaderComponent,
  fetchInitialData,
  initialDataLoaded = false,
  handleOrderConfirmation,
  handleOrderProceed,
  switchOrderTypes,
  ...body
}: TradeContainerProps) {
  const styles = useStyles();
  const { formInitialValues, validationSchema, renderFields, formRef, handleSubmit } = formConfig;
  const order = useOrderSubmit({ handleSubmit, handleOrderConfirmation, handleOrderProceed });
  useMarketHoursRefresh(body.security.country);

  return (
    <NumpadContextProvider>
      <View style={styles.page}>
        {HeaderComponent}
        <View testID={testIDs.TRADE_ORDER_FORM} style={styles.fill}>
          <InitialData fetch={fetchInitialData} isLoaded={initialDataLoaded}>
            <FormProvider
              enableReinitialize
              validateWholeFormOnChange
              initialValues={formInitialValues}
              validations={validationSchema}
              onFormValueChange={(change) =>
                formConfig.handleFormStateChange?.(change as unknown as OrderFormChange)
              }
              onSubmit={(values) => order.submit(values)}
            >
              {({ handleSubmit: submit, ...form }) => (
                <>
                  <OrderFormObserver schema={validationSchema} formRef={formRef} />
                  <OrderFormBody
                    {...body}
                    form={form}
                    showLoader={order.showLoader}
                    onSubmit={submit}
                  >
                    {renderFields(form)}
                  </OrderFormBody>
                  <OrderSheets
                    order={order}
                    security={body.security}
                    values={form.values}
                    orderSide={body.orderSide}
                    isRecurringBuy={body.isRecurringBuy ?? false}
                    switchOrderTypes={switchOrderTypes}
                  />
                </>
              )}
            </FormProvider>
          </InitialData>
        </View>
        {order.isSubmitting && <Loader theme="at" withOverlay />}
      </View>
    </NumpadContextProvider>
  );
}

interface InitialDataProps {
  fetch: TradeContainerProps['fetchInitialData'];
  isLoaded: boolean;
  children: ReactNode;
}

function InitialData({ fetch, isLoaded, children }: InitialDataProps) {
  // What was loaded stays with the screen, so each try counts as a first one.
  const [attempt, tryAgain] = useReducer((count: number) => count + 1, 0);
  const { isLoading } = useLoad(
    (done) =>
      fetch?.(() => {
        endTransaction(SENTRY_TRANSACTIONS.TRADE_STOCK);
        done();
      }),
    { key: attempt, isEnabled: fetch !== undefined },
  );
  if (isLoading) return <Loader theme="at" />;
  return fetch && !isLoaded ? <LoadFailed onRetry={tryAgain} /> : children;
}

const useStyles = makeStyles(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.W02 },
  fill: { flex: 1 },
}));
