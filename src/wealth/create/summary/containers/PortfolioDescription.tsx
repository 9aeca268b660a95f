import { useState } from 'react';

import { useTranslations } from '@/localisation/context';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { SummaryText } from '@/wealth/create/summary/SummaryText';

interface PortfolioDescriptionProps {
  firstSection?: string;
  /** Shown on request. */
  secondSection?: string;
}

export function PortfolioDescription({ firstSection, secondSection }: PortfolioDescriptionProps) {
  const { general } = useTranslations();
  const [isExpanded, setExpanded] = useState(false);
  if (!firstSection) return null;
  return (
    <>
      <SummaryText color="B03">{firstSection}</SummaryText>
      {isExpanded && <SummaryText color="B03">{secondSection}</SummaryText>}
      {Boolean(secondSection) && (
        <ZUITextButton
          upperCase
          size="small"
          aria-expanded={isExpanded}
          throttleTime={0}
          containerStyle={{ alignSelf: 'flex-start' }}
          onPress={() => setExpanded(!isExpanded)}
        >
          {isExpanded ? general.show_less_cta : general.show_more_cta}
        </ZUITextButton>
      )}
    </>
  );
}
