/*
 * Tells the customer how the opening of a further product line is going and offers the buttons
 * that fit. The work lies in useCompleteExtension, which sends the request on mounting and reports
 * an outcome. Drawing, message and footer are all derived from that one value and so change
 * together. No outcome means waiting, both at first and after a retry.
 */
import { useEffect } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { ErrorDrawing } from '@/assets/vectors/ErrorDrawing';
import { TradeSuccessDrawing } from '@/assets/vectors/TradeSuccessDrawing';
import { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { logAnalytics } from '@/services/analytics/logEvent';
import { resetToDashboard } from '@/shared/onboarding/completeLater';
import { useOnboardingSetting } from '@/shared/onboarding/useOnboardingSetting';
import { Announced } from '@/ui/feedback/Announced';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { EXTENSION_COMPLETION_ANALYTICS } from './events';
import { useCompleteExtension } from './useCompleteExtension';

const testIds = addPackage({ CONTAINER: 'extension_completion' });

/** The last page on the way to a further product line. It shows the tick once the server has opened that line. */
export function ExtensionCompletion({ footer: Footer, navigateToKYCScreen }: StepProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { extension_completion_screen: texts, drawer_and_flow_screen, general } = useTranslations();
  const { product } = useOnboardingSetting();
  // The outcome also stays undefined while a confirmed portfolio is being created, so the spinner
  // can outlast the answer that opens the line. Calling retry clears the outcome and sends the
  // request again.
  const { outcome, retry } = useCompleteExtension(product);
  useEffect(() => logAnalytics(EXTENSION_COMPLETION_ANALYTICS.screenLoad), []);
  // Keyed by outcome, with "waiting" standing in for undefined. A refusal followed by a successful
  // retry runs through waiting, failed, waiting and done.
  const messages = {
    waiting: texts.waiting_text,
    failed: texts.failed_text,
    done: product === ProductEnum.CASH ? texts.cash_text : texts.managed_text,
  };
  // Announced stays mounted throughout and only its text changes, while the spinner is hidden from
  // screen readers because the text already tells of the wait. No footer is drawn until there is
  // an outcome, so the customer can't move on or retry while a request is under way.
  return (
    <>
      <View testID={testIds.CONTAINER} style={styles.page}>
        {outcome === undefined && <ActivityIndicator aria-hidden size="large" color={colors.B07} />}
        {outcome === 'failed' && <ErrorDrawing />}
        {outcome === 'done' && <TradeSuccessDrawing />}
        <Announced>
          <ZUITextView variant="Price4-Reg" style={styles.text}>
            {messages[outcome ?? 'waiting']}
          </ZUITextView>
        </Announced>
      </View>
      {outcome === 'done' && (
        <Footer primaryText={general.continue_cta} onPrimarySubmit={() => navigateToKYCScreen()} />
      )}
      {outcome === 'failed' && (
        <Footer
          primaryText={texts.retry_cta}
          showSecondaryButton
          secondaryText={drawer_and_flow_screen.home_cta}
          onPrimarySubmit={retry}
          onSecondarySubmit={resetToDashboard}
        />
      )}
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s6,
    padding: spacing.s8,
  },
  text: { textAlign: 'center' },
}));
