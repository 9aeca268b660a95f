import { View } from 'react-native';

import { PaymentMethod } from '@/funding/recurring/auto-invest/setup/paymentMethod';
import { PortfolioChoice } from '@/funding/recurring/auto-invest/setup/PortfolioChoice';
import { fromPortfolioTestIDs as ids } from '@/funding/recurring/auto-invest/setup/testIds';
import { getSourceDropdownOptions } from '@/funding/recurring/instructions/portfolioOptions';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getDrawalablePlovaPortfolio } from '@/store/portfolio/selectors';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { SourceListProps } from './SourceListProps';

/** The cash portfolios that money can be taken from, or the way to a first one. */
export function CashSources({ selectedId, handleTransferFrom, onCreatePlova }: SourceListProps) {
  const styles = useStyles();
  const { recurring, brand_refresh } = useTranslations();
  const options = getSourceDropdownOptions(useAppSelector(getDrawalablePlovaPortfolio));
  if (options.length === 0)
    return (
      <View style={styles.column}>
        <TextView>{brand_refresh.auto_invest_screen.setup_section.no_plova_title}</TextView>
        <ZelButton
          size="medium"
          variant="secondary"
          testID={ids.CREATE_PORTFOLIO_CTA}
          onPress={onCreatePlova}
        >
          {recurring.createNew}
        </ZelButton>
      </View>
    );
  return (
    <RadioGroup
      aria-label={brand_refresh.auto_invest_screen.setup_section.source_title}
      style={styles.column}
    >
      {options.map((option) => (
        <PortfolioChoice
          key={option.value}
          option={option}
          isSelected={selectedId === String(option.value)}
          testID={ids.PORTFOLIO_ITEM}
          onPress={() => handleTransferFrom(String(option.value), PaymentMethod.CASH)}
        />
      ))}
    </RadioGroup>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ column: { gap: spacing.s2 } }));
