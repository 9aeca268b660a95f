import { useEffect } from 'react';

import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { CLOSE_ACCOUNT_START_EVENTS as closeAccountStartAnalytics } from '@/settings/event-tables/closeAccountEvents';
import { addPackage } from '@/ui/testIds';

import { CloseAccountFooter } from './CloseAccountFooter';
import { Points } from './Points';
import { Step } from './Step';
import type { StepProps } from './steps';

const testIds = addPackage({ HEADER: 'header', FOOTER: 'footer', CONTAINER: 'container' });

/** What to know before closing the account. */
export function CloseAccountStartContainer({ testID = testIds.CONTAINER, ...actions }: StepProps) {
  const texts = useTranslations().brand_refresh.close_account_screen.start_closing_section;
  useEffect(() => logAnalytics(closeAccountStartAnalytics.SCREEN_LOAD()), []);
  return (
    <Step testID={testID} header={texts.header_text} headerTestID={testIds.HEADER}>
      <Points texts={texts.important_points_text} />
      <CloseAccountFooter testID={testIds.FOOTER} {...actions} />
    </Step>
  );
}
