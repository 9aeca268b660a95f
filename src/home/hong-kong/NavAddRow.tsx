import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

const testIDs = addPackage({
  ADD_PORTFOLIO_CTA: 'add_portfolio_cta',
  ADD_FUNDS_CTA: 'add_funds_cta',
});

interface NavAddRowProps {
  onAddFunds: () => void;
  onAddPortfolio: () => void;
}

/** What customers come to the home for most. */
export function NavAddRow({ onAddFunds, onAddPortfolio }: NavAddRowProps) {
  const { spacing } = useTheme();
  const { add_portfolio_cta, add_funds_cta } = useTranslations().home_screeen;
  return (
    <View style={{ flexDirection: 'row', gap: spacing.s2, margin: spacing.s4, marginBottom: 0 }}>
      <ZUIButton
        uppercase
        size="small"
        variant="outlined"
        containerStyle={{ flex: 1 }}
        testID={testIDs.ADD_PORTFOLIO_CTA}
        onPress={onAddPortfolio}
      >
        {add_portfolio_cta}
      </ZUIButton>
      <ZUIButton
        uppercase
        size="small"
        containerStyle={{ flex: 1 }}
        testID={testIDs.ADD_FUNDS_CTA}
        onPress={onAddFunds}
      >
        {add_funds_cta}
      </ZUIButton>
    </View>
  );
}
