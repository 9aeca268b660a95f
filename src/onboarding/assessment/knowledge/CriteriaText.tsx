import { useLocale } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { LINKS } from '@/onboarding/assessment/links';
import { openURL } from '@/services/openURL';
import { InlineLink } from '@/ui/text/InlineLink';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { useKnowledgeLog } from './events';
import { InvestmentKnowledgeTestIds as ids } from './testIds';

interface CriteriaTextProps {
  text: string;
  /** Whether a press on the review's criteria is logged. */
  onboardingEvent?: boolean;
}

/** What a fail means, with links to the criteria and to our support. */
export function CriteriaText({ text, onboardingEvent = false }: CriteriaTextProps) {
  const { SUPPORT_EMAIL_LINK } = useLocale().countryConstants;
  const log = useKnowledgeLog();
  const link = (testID: string, url: string, shouldLog: boolean) => (
    <InlineLink
      underlined
      testID={testID}
      onPress={() => {
        void openURL(url);
        if (shouldLog) log('MODAL_CRITERIA_CLICK');
      }}
    />
  );
  return (
    <ZUITextView variant="Body2-Reg" color="B03">
      <Interpolate
        str={text}
        components={{
          CARComponent: link(ids.FORM_CAR_COMPONENT, LINKS.CAR, onboardingEvent),
          CKAComponent: link(ids.FORM_CKA_COMPONENT, LINKS.CKA, true),
          Email: link(ids.FORM_EMAIL_COMPONENT, SUPPORT_EMAIL_LINK, false),
        }}
      />
    </ZUITextView>
  );
}
