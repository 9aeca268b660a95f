import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CURRENCIES } from '@/constants/countries';
import { ProductEnum } from '@/constants/products';
import { Information } from '@/forms-charts/icons/Information';
import { NumberInput } from '@/forms-charts/keypad/NumberInput';
import { NumpadContextProvider } from '@/forms-charts/keypad/NumpadContext';
import { NumpadWrapper } from '@/forms-charts/keypad/NumpadWrapper';
import { currencySign, formatNumberWithCommas } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { DepositNote } from '@/shared/funding/AmountNotes';
import { ChipSelection } from '@/ui/controls/ChipSelection';
import { FullScreenLoader } from '@/ui/feedback/FullScreenLoader';
import { ZelBanner } from '@/ui/feedback/ZelBanner';
import { SlideButton } from '@/ui/press/SlideButton';
import { makeStyles } from '@/ui/theme/useTheme';
import { Screen } from '@/ui/wrappers/Screen';

import { FundingParties } from './FundingParties';
import { getMandateStatusBannerConfig } from './getMandateStatusBannerConfig';
import { MethodsETA } from './MethodsETA';
import type { AddEgiroFundParams } from './params';
import { useCollection } from './useCollection';
import { useMandate } from './useMandate';
import { MIN_TRANSFER_AMOUNT, validateAmount } from './validateAmount';

const CHIP_AMOUNTS = [500, 1000, 2000, 5000];
const stayHere = () => {};

export function AddEgiroFundContainer(params: AddEgiroFundParams) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const { add_egiro_fund_screen: texts, add_fund_screen_new } = useTranslations();
  const { account, status } = useMandate(params);
  const { onConfirmPress, isRepeat, isProcessing } = useCollection(params, status);
  const [amount, setAmount] = useState('');
  const [hasTried, setTried] = useState(false);

  if (isProcessing)
    return (
      <FullScreenLoader
        title={texts.processing_text}
        description={texts.working_on_your_request_text}
        handleBackPress={stayHere}
      />
    );

  const limit = account?.maxAmountLimit;
  const { isValid, error } = validateAmount(amount, texts.errors, limit);
  // Every amount is too small at its first digit.
  const showsError = hasTried || Number(amount) >= MIN_TRANSFER_AMOUNT;
  const banner = isRepeat(Number(amount))
    ? ({ tone: 'warning', primaryText: texts.repeat_text, icon: Information } as const)
    : getMandateStatusBannerConfig({ strings: texts })[status];
  const chips = CHIP_AMOUNTS.filter((value) => !limit || value <= limit).map((value) => ({
    label: currencySign.SGD + formatNumberWithCommas(value),
    value: String(value),
  }));
  const destination =
    params.product === ProductEnum.ACTIVE_TRADING
      ? texts.brokerage_text
      : (params.portfolio?.name ?? texts.portfolio_text);

  const confirm = () => {
    setTried(true);
    if (isValid) onConfirmPress(Number(amount));
  };

  return (
    <Screen product={params.product} title={texts.add_funds_title_text}>
      <NumpadContextProvider>
        <ScrollView contentContainerStyle={styles.body}>
          {banner && <ZelBanner {...banner} layout="inline" font="small" />}
          <NumberInput
            isUsingNumpad
            errorSpacePlaceholder
            aria-label={texts.amount_label}
            placeholder="0"
            prefixText={currencySign.SGD}
            value={amount}
            error={showsError ? error : undefined}
            onChange={setAmount}
          />
          <DepositNote from={CURRENCIES.SGD} to={params.portfolio?.currency} amount={amount} />
          <FundingParties account={account} destination={destination} />
        </ScrollView>
        <View style={[styles.controls, { marginBottom: bottom }]}>
          <ChipSelection chips={chips} onChipPress={({ value }) => setAmount(value)} />
          <NumpadWrapper />
          <MethodsETA message={add_fund_screen_new.instant_eta_text} />
          <SlideButton label={texts.slide_to_confirm_cta} onSlideComplete={confirm} />
        </View>
      </NumpadContextProvider>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  body: { gap: spacing.s3, paddingHorizontal: spacing.s6, paddingVertical: spacing.s3 },
  controls: {
    gap: spacing.s2,
    paddingTop: spacing.s2,
    paddingHorizontal: spacing.s6,
    paddingBottom: spacing.s4,
  },
}));
