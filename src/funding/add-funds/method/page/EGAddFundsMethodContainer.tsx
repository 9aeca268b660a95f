import { Fragment } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { CURRENCIES } from '@/constants/countries';
import { TRADE_FUNDING_LEARN_MORE_URL, WEALTH_FUNDING_LEARN_MORE_URL } from '@/constants/links';
import { Routes } from '@/constants/routes';
import { PaymentInputField } from '@/funding/add-funds/method/fields/PaymentInputField';
import { ReferenceCode } from '@/funding/add-funds/method/fields/ReferenceCode';
import { pickRowValue } from '@/funding/add-funds/method/rows/rowValue';
import {
  ADD_FUNDS_METHOD_EVENTS,
  SCHEDULE_DEPOSIT_CLICK,
} from '@/funding/add-funds/method/tables/events';
import { FundMethodKey } from '@/funding/add-funds/method/tables/methodKeys';
import { takesOtherCurrencies, transferTypeOf } from '@/funding/add-funds/method/tables/methods';
import type { FundMethodRow, FundMethodStep } from '@/funding/add-funds/method/tables/records';
import { getShowReferenceCode } from '@/funding/add-funds/method/tables/sharedRules';
import { getSGAddFundsStepConfig } from '@/funding/add-funds/method/tables/singapore';
import type { AddFundsMethodParams } from '@/funding/add-funds/params';
import { useTranslations } from '@/localisation/context';
import { joinSentences } from '@/localisation/text';
import { logAnalytics } from '@/services/analytics/logEvent';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { InlineLink } from '@/ui/text/InlineLink';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { MethodPage } from './MethodPage';
import { PayNowCard } from './PayNowCard';
import { useFundedAccount } from './useFundedAccount';
import { useMethodChoice } from './useMethodChoice';

/** How to pay in, in Singapore. */
export function EGAddFundsMethodContainer(params: AddFundsMethodParams) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const strings = useTranslations();
  const { add_fund_method_screen: texts, add_funds_screen } = strings;
  const account = useFundedAccount(params);
  const choice = useMethodChoice(params, account);
  const { product, isTrade, details = {} } = account;

  const key = choice.tab?.key ?? FundMethodKey.PAYNOW;
  const isPayNow = key === FundMethodKey.PAYNOW;
  const isInDollars = takesOtherCurrencies(key) && params.selectedCurrency === CURRENCIES.USD;
  const currency = isInDollars ? CURRENCIES.USD : CURRENCIES.SGD;
  const methods: Partial<Record<FundMethodKey, FundMethodStep<FundMethodRow>[]>> =
    getSGAddFundsStepConfig(strings, details, currency);

  const navigateToInstruction = () => {
    if (!isTrade) logAnalytics(ADD_FUNDS_METHOD_EVENTS.depositInstructionsClickEventData());
    navigate(Routes.STANDING_INSTRUCTION_WEB_VIEW, {
      webViewUrl: isTrade ? TRADE_FUNDING_LEARN_MORE_URL : WEALTH_FUNDING_LEARN_MORE_URL,
      screenName: 'Webview For standing instruction Blog',
      analytics: SCHEDULE_DEPOSIT_CLICK,
      header: { screenName: 'WebviewBlog', title: texts.blog_text },
    });
  };

  const reference = getShowReferenceCode(product, key) && (
    <ReferenceCode
      refCode={account.details?.referenceCode ?? ''}
      handleCopy={(field) => choice.reportCopy(field, currency)}
    />
  );
  const sections = methods[key]?.map(({ title, content }) => (
    <View key={title} style={styles.section}>
      <TextView role="heading" variant="Body-Bolder-Lg">
        {title || texts.uen_title_text}
      </TextView>
      <View style={styles.card}>
        {content.map(({ key: field, label, value, note, showCopy = true }, index) => (
          <Fragment key={field}>
            {index > 0 && <ZUIDivider />}
            <PaymentInputField
              label={label}
              value={pickRowValue(value, currency)}
              note={note}
              onCopy={showCopy ? () => choice.reportCopy(field, currency) : undefined}
            />
          </Fragment>
        ))}
      </View>
    </View>
  ));

  return (
    <MethodPage
      params={params}
      account={account}
      tabs={choice.tabs}
      index={choice.index}
      transferType={transferTypeOf(key)}
      currency={currency}
      onIndexChange={choice.setIndex}
    >
      {isPayNow ? (
        <View style={styles.tab}>
          <View style={styles.card}>
            <PayNowCard
              params={params}
              account={account}
              navigateToInstruction={navigateToInstruction}
            />
          </View>
          {sections}
          {reference}
        </View>
      ) : (
        <View style={styles.tab}>
          <TextView variant="Body-Regular-Md" color="materialOnSurfaceVariant">
            {joinSentences([
              texts.ovra_payee_setup_text,
              add_funds_screen.add_funds_guideline_text,
            ])}
          </TextView>
          {reference}
          {sections}
          <TextView variant="Body-Regular-Md">
            <InlineLink underlined onPress={navigateToInstruction}>
              {add_funds_screen.schedule_deposits_info_cta}
            </InlineLink>
          </TextView>
        </View>
      )}
    </MethodPage>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  tab: { gap: spacing.s4, padding: spacing.s4, paddingBottom: spacing.s6 },
  section: { gap: spacing.s2, marginTop: spacing.s2 },
  card: {
    paddingHorizontal: spacing.s4,
    borderWidth: 1,
    borderColor: colors.materialOutlineVariant,
    borderRadius: radius.m,
    backgroundColor: colors.materialSurfaceBright,
  },
}));
