import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { useFormContext } from '@/forms-charts/form/FormProvider';
import { useActTranslations } from '@/localisation/context';
import { OrderField } from '@/trade/orders/entry/form/OrderField';
import { useBuyingPower } from '@/trade/orders/entry/form/useBuyingPower';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { makeStyles } from '@/ui/theme/useTheme';

import { checkRecurringAmount, isAllowedAmount, type RecurringAsset } from './amountRules';

interface RecurringAmountFieldProps {
  security: RecurringAsset;
  /** Stands right under the amount. */
  children: ReactNode;
}

/** The amount of a new recurring buy, in an order form. */
export function RecurringAmountField({ security, children }: RecurringAmountFieldProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { trade_screen, recurring_buy_screen: texts } = useActTranslations();
  const amount = useFormContext().values.amount as string;
  const buyingPower = useBuyingPower(security.country, security.currency);
  const verdict = checkRecurringAmount(amount, security, trade_screen, buyingPower);
  const needsFunds = buyingPower !== undefined && !verdict.error && !verdict.hasSufficientFunds;
  return (
    <View style={styles.field}>
      <OrderField
        autoFocus
        name="amount"
        aria-label={trade_screen.auto_invest_amount_label}
        label={trade_screen.auto_invest_amount_label}
        helpText={needsFunds && texts.not_covered_text}
        tradeCurrency={security.currency}
        validateOnChange={isAllowedAmount}
      />
      {children}
      <ZUITextButton
        size="small"
        containerStyle={styles.link}
        onPress={() => navigation.navigate(ActRoutes.RECURRING_BUY_INTRO)}
      >
        {texts.learn_more_cta}
      </ZUITextButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  field: { gap: spacing.s3 },
  link: { alignSelf: 'center' },
}));
