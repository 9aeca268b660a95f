/*
 * Shows what a chosen amount would earn at the given rate. The slider's amount is the one piece of
 * state; each change renders the invested sum and the return anew. The amount stays inside this
 * component and isn't handed to the parent, so it plays no part in the portfolio that is created
 * later.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { currencySign, formatCurrency, formatNumberWithCommas } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { Interpolate, interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { ZUISlider } from '@/ui/controls/ZUISlider';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import type { GuaranteedRate } from '@/wealth/catalogue/store/records';
import { GUARANTEED_OVERVIEW_EVENTS } from '@/wealth/create/confirm/events';
import { Panel } from '@/wealth/create/confirm/Panel';
import { useDepositCurrency } from '@/wealth/create/confirm/useDepositCurrency';
import { DisclaimerPopup } from '@/wealth/information/popup/shared/DisclaimerPopup';

import { type CalculatorSettings, returnOverTerm } from './calculator';

const testIds = addPackage({ RETURN_AMOUNT: 'return_amt', TENURE_MONTH: 'tenure_month' });

interface GuaranteedReturnCalculatorProps {
  portfolioType: string;
  rate: GuaranteedRate;
  settings: CalculatorSettings;
}

/** What an amount earns over the chosen term. */
export function GuaranteedReturnCalculator({
  portfolioType,
  rate,
  settings,
}: GuaranteedReturnCalculatorProps) {
  const styles = useStyles();
  const { pre_overview_container: page, overview_container } =
    useTranslations().confirm_portfolio_screen;
  const texts = page.calculator_section;
  const currency = useDepositCurrency(portfolioType);
  // The default seeds the state on the first render alone. Other settings passed later would
  // change the slider's range but not move the amount.
  const [amount, setAmount] = useState(settings.DEFAULT_SLIDE_VALUE);

  // One string serves both the sentence above the slider and the slider's spoken value, so screen
  // readers hear the amount with its currency.
  const invested = currencySign[currency] + formatNumberWithCommas(amount);
  // The two texts are chosen as a pair so that they agree in number. A period of 1 takes the
  // singular pair; a period of 3 takes the plural one, and the 3 is filled in below.
  const [termText, returnText] =
    rate.lockInPeriod === 1
      ? [texts.enjoy_returns_in_month_text, texts.returns_in_month_text]
      : [texts.enjoy_returns_text, texts.returns_in_months_text];
  // The lowest amount equals one step, so zero can't be chosen: with a step of 500 the slider
  // starts at 500 and goes on to 1000. Dragging updates the amount as it goes, while analytics
  // waits for the end of the slide and reports the portfolio type, not the amount.
  return (
    <View style={styles.calculator}>
      <Panel>
        <ZUITextView variant="Body2-Reg" style={styles.centred}>
          <Interpolate
            str={texts.invest_text}
            values={{ amount: invested }}
            components={{ Highlight: <ZUITextView variant="Sub2-Semi" /> }}
          />
        </ZUITextView>
        <ZUISlider
          invertedThumb
          aria-label={interpolate(overview_container.amount_input_label, { currency })}
          aria-valuetext={invested}
          min={settings.SLIDE_STEP_SIZE}
          max={settings.MAX_SLIDE_VALUE}
          stepSize={settings.SLIDE_STEP_SIZE}
          value={amount}
          thumbStyle={styles.thumb}
          onValueChange={setAmount}
          onSlidingComplete={() =>
            logAnalytics(GUARANTEED_OVERVIEW_EVENTS.CLICK_CALCULATOR(portfolioType))
          }
        />
        <View>
          <ZUITextView
            variant="Body2-Reg"
            color="B03"
            testID={testIds.TENURE_MONTH}
            style={styles.centred}
          >
            {interpolate(termText, { month: rate.lockInPeriod })}
          </ZUITextView>
          <ZUITextView variant="Body2-Reg" testID={testIds.RETURN_AMOUNT} style={styles.centred}>
            <Interpolate
              str={returnText}
              values={{ amount: formatCurrency(returnOverTerm(amount, rate), currency) }}
              components={{ Bold: <ZUITextView variant="Price4-Reg" color="GR02" /> }}
            />
          </ZUITextView>
        </View>
      </Panel>
      <ZUITextView variant="Caption1-Reg" color="B03" style={styles.centred}>
        {page.amount_limit_text}
      </ZUITextView>
      <DisclaimerPopup disclaimerText={page.disclaimer_section.description_text} />
    </View>
  );
}

/**
 * The thumb's radius is half its size, which makes it a circle. Its border of 6 on both sides
 * leaves a core of 24 - 12 = 12.
 */
const useStyles = makeStyles(({ spacing }) => ({
  calculator: { gap: spacing.s3 },
  centred: { textAlign: 'center' },
  thumb: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 6,
    boxShadow: '0 1px 4px #0000004D',
  },
}));
