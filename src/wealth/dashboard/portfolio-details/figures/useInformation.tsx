/*
 * Keeps the state of one information pop-up and returns it as an element together with the
 * function that opens it. The caller must render that element, or showInformation changes state
 * and logs without showing anything.
 */
import { useState } from 'react';

import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import type { Portfolio } from '@/store/portfolio/records';
import { InformationPopup } from '@/ui/sheets/InformationPopup';

import { FIGURE_EVENTS } from './events';
import { type Information, type InformationKey, tooltipsDataMap } from './tooltipsDataMap';

/** Explains one figure of a portfolio in a pop-up, which the caller draws. */
export function useInformation(portfolio: Portfolio) {
  const translations = useTranslations();
  const [isVisible, setVisible] = useState(false);
  // Held apart from isVisible, so closing leaves the title and text in place while the pop-up goes
  // away.
  const [entry, setEntry] = useState<Information>();

  const showInformation = (key: InformationKey) => {
    const next = tooltipsDataMap(translations)[key];
    setEntry(next);
    setVisible(true);
    // Reads next and not entry, which still holds the previous value during this call.
    logAnalytics(FIGURE_EVENTS.INFORMATIVE_TEXT_CLICK(next.analyticsEventType, portfolio));
  };
  const informationPopup = (
    <InformationPopup
      isThemeDark
      isWarningPopup={false}
      modalPosition="flex-end"
      modalVisible={isVisible}
      modalTitle={entry?.modalTitle}
      modalInformation={entry?.modalInformation}
      onClose={() => setVisible(false)}
    />
  );
  return { showInformation, informationPopup };
}
