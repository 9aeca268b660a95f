import { useState } from 'react';
import { View } from 'react-native';

import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { NO_OF_DECIMAL } from '@/constants/money';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { URLS_KEYS } from '@/constants/urlKeys';
import { truncateDecimals } from '@/localisation/amounts';
import { useLocale, useTranslations } from '@/localisation/context';
import { getCurrencySign } from '@/localisation/currencySigns';
import { Interpolate } from '@/localisation/interpolate';
import { joinSentences } from '@/localisation/text';
import { openURL } from '@/services/openURL';
import { rawDateToRequiredDateWithoutSuperscript } from '@/services/rawDates';
import { useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { getConversionRates } from '@/store/user/selectors';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import {
  getIsAIPortfolio,
  getIsGuaranteedPortfolio,
  getIsProtectedPortfolio,
} from '@/utils/portfolios';

import { DisclaimerText } from './DisclaimerText';
import { getDisclaimerText } from './disclaimerTexts';

interface DisclaimerProps {
  portfolio: Portfolio;
  /** The day on which the account was valued. */
  serviceDate?: string;
}

/** The link to the legal notes on a portfolio, and their sheet. */
export function Disclaimer({ portfolio, serviceDate }: DisclaimerProps) {
  const styles = useStyles();
  const texts = useTranslations().disclaimers;
  const { appCountry } = useLocale();
  const [isVisible, setVisible] = useState(false);
  const { type, theme } = portfolio;
  const learnMoreLink = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(
      state,
      theme === PORTFOLIO_TYPES.DOWNSIDE_PROTECTED
        ? URLS_KEYS.DOWNSIDE_INVESTMENT_STRATEGY_LINK
        : URLS_KEYS.BUFFER_INVESTMENT_STRATEGY_LINK,
    ),
  );
  const hasGeneralNotes = !getIsGuaranteedPortfolio(type) && !getIsProtectedPortfolio(theme);
  const disclaimerText = getDisclaimerText(appCountry, type, theme, texts);
  const hide = () => setVisible(false);
  return (
    <View style={styles.place}>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        scaleOnPress
        showRipple={false}
        hitSlop={10}
        onPress={() => setVisible(true)}
      >
        <ZUITextView variant="Caption1-Reg" color="B03" style={styles.caption}>
          {texts.caption}
        </ZUITextView>
      </AnimatedRipple>
      <ZUIBottomSheetModal isVisible={isVisible} title={texts.caption} scrollable onDismiss={hide}>
        <View style={styles.paragraphs}>
          {hasGeneralNotes && <GeneralNotes portfolio={portfolio} serviceDate={serviceDate} />}
          {disclaimerText !== undefined && (
            <DisclaimerText
              disclaimerText={disclaimerText}
              learnMoreLink={learnMoreLink}
              hidePopup={hide}
            />
          )}
        </View>
      </ZUIBottomSheetModal>
    </View>
  );
}

/** A sentence whose date or rate isn't known is left out. */
function GeneralNotes({ portfolio, serviceDate }: DisclaimerProps) {
  const texts = useTranslations().disclaimers;
  const { SUPPORT_EMAIL, SUPPORT_EMAIL_LINK } = useLocale().countryConstants;
  const rates = useAppSelector(getConversionRates);
  const { type, currency, baseCurrency } = portfolio;
  const exchangeRate =
    baseCurrency && baseCurrency !== currency ? rates?.[baseCurrency]?.[currency] : undefined;
  const valuation = getIsAIPortfolio(type)
    ? texts.ai_portfolio_valuation_disclaimer_text
    : texts.valuation_disclaimer_text;
  const sentences = [
    serviceDate && valuation,
    exchangeRate && texts.exchange_rate_text,
    texts.amount_rounding_disclaimer_text,
    texts.disagreement_disclaimer_text,
    texts.portfolio_report_tax_disclaimer_text,
    texts.notify_us_text,
  ];
  return (
    <ZUITextView variant="Body2-Reg">
      <Interpolate
        str={joinSentences(sentences)}
        values={{
          closingDate: rawDateToRequiredDateWithoutSuperscript(serviceDate ?? ''),
          baseCurrency: getCurrencySign(baseCurrency ?? currency),
          currency: getCurrencySign(currency),
          exchangeRate: truncateDecimals(exchangeRate, NO_OF_DECIMAL.FX_RATE) ?? '',
          email: SUPPORT_EMAIL,
        }}
        components={{
          supportEmailComponent: (
            <ZUITextView
              role="link"
              variant="Body2-Reg"
              color="B07"
              onPress={() => void openURL(SUPPORT_EMAIL_LINK)}
            />
          ),
        }}
      />
    </ZUITextView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  // The page's gap adds to the space above.
  place: { alignItems: 'center', marginTop: spacing.s2, marginBottom: spacing.s12 },
  caption: { textAlign: 'center', textDecorationLine: 'underline' },
  paragraphs: { gap: spacing.s4 },
}));
