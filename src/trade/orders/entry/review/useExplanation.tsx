import { useState } from 'react';

import { type AnalyticsEventTuple, logAnalytics } from '@/services/analytics/logEvent';
import { Announced } from '@/ui/feedback/Announced';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { orderConfirmTestIds } from './testIds';

/** The tooltip button of a row, and the text that it shows under the row. */
export function useExplanation(text: string, event?: () => AnalyticsEventTuple) {
  const [isShown, setShown] = useState(false);
  const toggle = () => {
    if (event) logAnalytics(event());
    setShown(!isShown);
  };
  return {
    tooltip: <ToolTipButton testID={orderConfirmTestIds.ROW_TOOL_TIP} onPress={toggle} />,
    note: isShown && (
      <Announced>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {text}
        </ZUITextView>
      </Announced>
    ),
  };
}
