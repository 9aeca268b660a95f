/*
 * Lists all the holdings it is given, without the cut to four that the other composition card
 * makes. While money waits to be invested, a button below offers an explanation. It stands outside
 * the card, so that its press and the card's remain two separate targets.
 */
import { View } from 'react-native';

import { Information } from '@/forms-charts/icons/Information';
import { useTranslations } from '@/localisation/context';
import type { CompositionRow } from '@/store/portfolio/records';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { useTheme } from '@/ui/theme/useTheme';
import { SectionCard } from '@/wealth/dashboard/shared/SectionCard';

import { Allocations } from './Allocations';

interface CompositionCashProps {
  /**
   * Missing holdings count as an empty list. As every() is true for an empty list, hasMoney alone
   * then decides on the button.
   */
  compHoldings?: CompositionRow[];
  /** Money that is to be invested. */
  hasMoney: boolean;
  expandComposition: () => void;
  showInformation: () => void;
}

export function CompositionCash({
  compHoldings = [],
  hasMoney,
  expandComposition,
  showInformation,
}: CompositionCashProps) {
  const texts = useTranslations().portfolio_data_screen.composition_card;
  const { spacing } = useTheme();
  // Every fund has a symbol; money that waits to be invested has none.
  const isWaiting = hasMoney && compHoldings.every(({ description }) => !description);
  return (
    <View style={{ gap: spacing.s2 }}>
      <SectionCard title={texts.card_caption} onPress={expandComposition}>
        <Allocations holdings={compHoldings} />
      </SectionCard>
      {isWaiting && (
        <ZUITextButton size="small" icon={Information} onPress={showInformation}>
          {texts.composition_cash_disclaimer_cta}
        </ZUITextButton>
      )}
    </View>
  );
}
