import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';

import { ProductEnum } from '@/constants/products';
import { useEndTransferStep } from '@/funding/add-funds/legacy/useEndTransferStep';
import { ONE_TIME_TABS } from '@/funding/add-funds/method/tables/sharedRules';
import { useLocale, useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { type EventTable, numbered } from '@/services/analytics/eventTable';
import { logAnalytics } from '@/services/analytics/logEvent';
import { resetToDashboard } from '@/shared/onboarding/completeLater';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateUserProfile } from '@/store/user/slice';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { OptionBox, testIds } from './OptionBox';

const EVENTS = {
  SCREEN_LOAD: ['screen_load', 'tr_fund_choose_method', numbered('success'), 'Fund choose page'],
  ON_SKIP_TRANSFER: ['open_account_success', '', []],
  TRANSFER_METHOD_CLICK: (desc = '') => [
    'funds_transfer_button_clicks',
    'select_transfer_method_click',
    numbered(desc),
    'Select transfer method button click',
  ],
} satisfies EventTable;

/** For a customer in Singapore who adds the brokerage: how the first funds will come, or that they come later. */
export function ActChooseTransferMethod({ navigateToKYCScreen }: StepProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { defaultCurrency: currency } = useLocale();
  const { add_funds_screen, funding_instructions } = useTranslations();
  const chosen = useAppSelector((state) => state.userReducer.profile.paymentMethod);
  const { endStep, isSending } = useEndTransferStep(ProductEnum.ACTIVE_TRADING);
  useEffect(() => logAnalytics(EVENTS.SCREEN_LOAD), []);

  const choose = (paymentMethod: string) => {
    if (isSending) return;
    logAnalytics(EVENTS.TRANSFER_METHOD_CLICK(paymentMethod));
    dispatch(updateUserProfile({ paymentMethod }));
    navigateToKYCScreen({ navScreenProps: { paymentMethod, currency, portfolio: {} } });
  };
  const skip = () =>
    endStep({
      currency,
      button: 'none',
      onSaved: () => {
        logAnalytics(EVENTS.ON_SKIP_TRANSFER);
        resetToDashboard();
      },
    });

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <ZUITextView role="heading" variant="Price3-Reg" color="B01" testID={testIds.TITLE}>
        {funding_instructions.choose_method_text}
      </ZUITextView>
      <View testID={testIds.OPTIONS} style={styles.options}>
        {ONE_TIME_TABS.map(({ key, title }) => (
          <OptionBox
            key={key}
            title={title}
            selected={key === chosen}
            onPress={() => choose(key)}
          />
        ))}
      </View>
      <ZUITextButton showLoader={isSending} containerStyle={styles.skip} onPress={skip}>
        {add_funds_screen.dismiss_cta}
      </ZUITextButton>
    </ScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { gap: spacing.s6, padding: spacing.s6 },
  options: { gap: spacing.s3 },
  skip: { alignSelf: 'center' },
}));
