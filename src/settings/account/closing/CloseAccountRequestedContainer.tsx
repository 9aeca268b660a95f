import { useEffect } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { CLOSE_ACCOUNT_REQUESTED_EVENTS as closeAccountRequestedAnalytics } from '@/settings/event-tables/closeAccountEvents';
import { useAppSelector } from '@/store/hooks';
import { selectClosingProblem } from '@/store/trade-account/selectors';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ButtonPair } from './ButtonPair';
import { Points } from './Points';
import { Step } from './Step';
import type { StepProps } from './steps';

const testIds = addPackage({
  HEADER: 'header',
  FOOTER: 'footer',
  REQUESTED_CONTAINER: 'requested_container',
  CANCEL_CTA: 'cancel_cta',
  HOME_CTA: 'home_cta',
  NEXT_STEPS: 'next_steps',
});

/** The request has arrived, and can be taken back. */
export function CloseAccountRequestedContainer({
  testID = testIds.REQUESTED_CONTAINER,
  primaryAction,
  secondaryAction,
}: StepProps) {
  const styles = useStyles();
  const texts = useTranslations().brand_refresh.close_account_screen.requested_closing_section;
  const problem = useAppSelector(selectClosingProblem);
  useEffect(() => logAnalytics(closeAccountRequestedAnalytics.SCREEN_LOAD()), []);
  return (
    <Step testID={testID} header={texts.header_text} headerTestID={testIds.HEADER}>
      <ZUITextView>{texts.subtitle_text}</ZUITextView>
      <Points texts={texts.next_steps_text} testID={testIds.NEXT_STEPS} />
      <View style={styles.status}>
        <ZUITextView variant="Sub3-Semi">{texts.account_closure_text}</ZUITextView>
        <ZelBadge tone="secondary" text={texts.account_closure_status} style={styles.badge} />
      </View>
      {problem ? (
        <ZUIBanner showInfoIcon type="warning" text={problem} />
      ) : (
        <ZUITextView variant="Caption1-Reg" color="B03">
          {texts.account_closure_description_text}
        </ZUITextView>
      )}
      <ButtonPair
        testID={testIds.FOOTER}
        left={{
          children: texts.back_to_home_cta,
          testID: testIds.HOME_CTA,
          onPress: secondaryAction,
        }}
        right={{
          children: texts.cancel_request_cta,
          testID: testIds.CANCEL_CTA,
          onPress: primaryAction,
        }}
      />
    </Step>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  status: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, marginTop: spacing.s2 },
  badge: { alignSelf: 'center' },
}));
