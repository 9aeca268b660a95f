import { View } from 'react-native';

import { AddFundAccordionHeader } from '@/funding/add-funds/method/fields/AddFundAccordionHeader';
import {
  AddFundFields,
  type AddFundFieldsProps,
} from '@/funding/add-funds/method/fields/AddFundFields';
import { REFERENCE_STEP_KEYS } from '@/funding/add-funds/method/tables/bankTransfers';
import { stepAfterPress } from '@/funding/add-funds/method/tables/methods';
import type { FundMethodData } from '@/funding/add-funds/method/tables/records';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { ZUICollapsibleView } from '@/ui/surfaces/ZUICollapsibleView';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { getIsGuaranteedPortfolio } from '@/utils/portfolios';

interface FundMethodTabProps extends Omit<AddFundFieldsProps, 'stepData' | 'currencies'> {
  methodData: FundMethodData;
  /** Numbered from 1; 0 is none. */
  currentStep: number;
  setStep: (step: number) => void;
  shouldShowCoachMark: boolean;
  expandAll?: boolean;
  setExpandAll?: (isOn: boolean) => void;
}

/** One method of Hong Kong or Australia. */
export function FundMethodTab({
  methodData: { infoText, steps, supportedCurrencies },
  currentStep,
  setStep,
  shouldShowCoachMark,
  expandAll = false,
  setExpandAll,
  ...page
}: FundMethodTabProps) {
  const styles = useStyles();
  const { isHK } = useProductAndCountry();
  const { add_fund_method_screen: texts, PORTFOLIO_NAME_BY_TYPE } = useTranslations();
  const names: Partial<Record<string, string>> = PORTFOLIO_NAME_BY_TYPE;
  const fields = { ...page, currencies: supportedCurrencies };
  const pressHeader = (number: number) => {
    if (expandAll) setExpandAll?.(false);
    setStep(stepAfterPress(number, currentStep, expandAll));
  };

  return (
    <View style={styles.tab}>
      <View style={styles.intro}>
        <ZUITextView variant="Body2-Reg" color="B03">
          {infoText}
        </ZUITextView>
        {isHK && (
          <ZUIBanner
            showInfoIcon
            title={interpolate(texts.invest_banner_title_text, {
              portfolio_name: names[page.portfolioType ?? ''] ?? page.portfolio?.name,
            })}
            text={
              getIsGuaranteedPortfolio(page.portfolioType)
                ? texts.lock_in_banner_content_text
                : texts.invest_banner_content_text
            }
            style={styles.banner}
          />
        )}
        {!Array.isArray(steps) && <AddFundFields {...fields} stepData={steps} />}
      </View>
      {Array.isArray(steps) &&
        steps.map((step, index) => {
          const expanded = expandAll || currentStep === index + 1;
          return (
            <View key={step.title}>
              <AddFundAccordionHeader
                title={step.title}
                expanded={expanded}
                showCoachMark={
                  shouldShowCoachMark && REFERENCE_STEP_KEYS.some((key) => key === step.key)
                }
                onPress={() => pressHeader(index + 1)}
              />
              <ZUIDivider />
              <ZUICollapsibleView expanded={expanded} style={styles.panel}>
                <AddFundFields {...fields} stepData={step} />
              </ZUICollapsibleView>
            </View>
          );
        })}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  tab: { paddingBottom: spacing.s6 },
  intro: { padding: spacing.s4 },
  banner: { marginTop: spacing.s4 },
  panel: { padding: spacing.s4, backgroundColor: colors.W01 },
}));
