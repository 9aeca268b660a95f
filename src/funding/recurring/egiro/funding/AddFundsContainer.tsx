import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { COUNTRIES, CURRENCIES } from '@/constants/countries';
import { ArrowsLeftRight } from '@/forms-charts/icons/ArrowsLeftRight';
import { Bank } from '@/forms-charts/icons/Bank';
import { Calendar } from '@/forms-charts/icons/Calendar';
import { CashDollarStack } from '@/forms-charts/icons/CashDollarStack';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { LightningFilled } from '@/forms-charts/icons/LightningFilled';
import { regular as globe } from '@/forms-charts/icons/phosphor/globe';
import { QrCode } from '@/forms-charts/icons/QrCode';
import { roundFlags } from '@/forms-charts/icons/roundFlags';
import { StopwatchFilled } from '@/forms-charts/icons/StopwatchFilled';
import { FundingNote } from '@/funding/add-funds/basket/FundingNote';
import type { EgiroPayload } from '@/funding/recurring/egiro/EgiroProvider';
import { PaymentMethodSelect } from '@/funding/recurring/egiro/listing/PaymentMethodSelect';
import { useEgiroEnabled } from '@/funding/recurring/egiro/useEgiroEnabled';
import { getEgiroLinkingAndLinkedBankAccounts } from '@/funding/recurring/store/egiroSelectors';
import { useTranslations } from '@/localisation/context';
import { selectAppCountry } from '@/localisation/store/selectors';
import { useAppSelector } from '@/store/hooks';
import { makeStyles } from '@/ui/theme/useTheme';

import { CategoryCard } from './CategoryCard';
import { CurrencySwitcher } from './CurrencySwitcher';
import { InstantFunding } from './InstantFunding';
import { getPaymentCategories, type PaymentCategory } from './paymentCategories';
import type { FundingChoice } from './useFundingChoice';
import { useMandateBanks } from './useMandateBanks';

const Globe = createIcon(globe, phosphor);

const OPTIONS = {
  QR_CODE: { text: 'qr_code_option_text', icon: QrCode },
  PAYNOW: { text: 'paynow_option_text', icon: CashDollarStack },
  FAST_GIRO: { text: 'fast_giro_option_text', icon: Bank },
  WIRE_TRANSFER: { text: 'wire_transfer_option_text', icon: ArrowsLeftRight },
  ONLINE_REMITTANCE: { text: 'online_remittance_option_text', icon: Globe },
  BANK_TRANSFER_HK: { text: 'fast_giro_option_text', icon: Bank },
  BANK_TRANSFER_LOCAL: { text: 'local_transfer_option_text', icon: Bank },
  BANK_TRANSFER: { text: 'international_transfer_option_text', icon: Globe },
} as const;

const FLAGS = {
  SGD: roundFlags.sg_flag_circular,
  HKD: roundFlags.hk_flag_circular,
  AUD: roundFlags.au_flag_circular,
  USD: roundFlags.us_flag_circular,
};

interface AddFundsContainerProps {
  choice: FundingChoice;
  /** What a collection would fund. Without it no bank account is offered. */
  egiroTarget?: EgiroPayload;
  /** Before them all. */
  notice?: ReactNode;
  /** In place of a portfolio. */
  isBasket?: boolean;
  portfolioCurrency?: string;
}

/** The ways to pay in the chosen currency, quickest first. One card is open at a time. */
export function AddFundsContainer({
  choice,
  egiroTarget,
  notice,
  isBasket,
  portfolioCurrency,
}: AddFundsContainerProps) {
  const styles = useStyles();
  const texts = useTranslations().add_fund_screen_new;
  const country = useAppSelector(selectAppCountry);
  const { isEgiroEnabled } = useEgiroEnabled();
  const banks = useMandateBanks();
  const hasAccounts = useAppSelector(getEgiroLinkingAndLinkedBankAccounts).length > 0;
  /** null: the customer has closed them all. */
  const [opened, setOpened] = useState<PaymentCategory['speed'] | null>();

  const { currency, currencies } = choice;
  const categories = getPaymentCategories(country, currency, isEgiroEnabled && !!egiroTarget);
  const openSpeed = opened === undefined ? categories[0]?.speed : opened;
  const transfersText =
    currency === CURRENCIES.USD
      ? texts.business_days_usd_description
      : texts.business_days_description;
  const headers = {
    instant: {
      icon: LightningFilled,
      title: texts.instantly_text,
      description:
        banks.isEgiroBanksFetched && !hasAccounts
          ? texts.easy_funding_text
          : texts.instantly_description,
    },
    minutes: {
      icon: StopwatchFilled,
      title: texts.few_minutes_text,
      description: texts.few_minutes_description,
    },
    days: {
      icon: Calendar,
      title: texts.business_days_text,
      description: country === COUNTRIES.SG ? transfersText : texts.own_bank_description,
    },
  };

  const changeCurrency = (index: number) => {
    choice.chooseCurrency(currencies[index] ?? currency);
    setOpened(undefined);
  };

  return (
    <ScrollView contentContainerStyle={styles.body}>
      {notice}
      <CurrencySwitcher
        currencyTabs={currencies.map((key) => ({ key, label: key, leftIcon: FLAGS[key] }))}
        selectedTabIndexFromProps={currencies.indexOf(currency)}
        onCurrencyChange={changeCurrency}
      />
      <FundingNote isBasket={isBasket} from={currency} to={portfolioCurrency} />
      <View style={styles.categories}>
        {categories.map(({ speed, options }) => (
          <CategoryCard
            key={speed}
            {...headers[speed]}
            isOpen={speed === openSpeed}
            onToggle={() => setOpened(speed === openSpeed ? null : speed)}
          >
            {speed === 'instant' && egiroTarget ? (
              <InstantFunding choice={choice} target={egiroTarget} banks={banks} />
            ) : (
              <PaymentMethodSelect
                label={headers[speed].title}
                options={options.map((key) => ({
                  key,
                  title: texts[OPTIONS[key].text],
                  icon: OPTIONS[key].icon,
                }))}
                selectedPaymentMethod={choice.option}
                handlePaymentMethodPress={choice.chooseOption}
              />
            )}
          </CategoryCard>
        ))}
      </View>
    </ScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  body: { gap: spacing.s6, paddingHorizontal: spacing.s4, paddingVertical: spacing.s6 },
  categories: { gap: spacing.s3 },
}));
