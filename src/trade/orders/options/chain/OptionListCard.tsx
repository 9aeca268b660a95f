import { memo, useDeferredValue } from 'react';
import { View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { renderPriceValue, roundOff } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { getStrikeAndType } from '@/trade/orders/options/contractNames';
import { calculateBreakeven } from '@/trade/orders/options/payoff';
import { OptionsListTestIDs } from '@/trade/orders/options/testIds';
import { OPTION_CURRENCY, usePremium } from '@/trade/orders/options/useLivePrices';
import type { OptionContract } from '@/trade/security/store/records';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

const ROW_HEIGHT = 86;

/** The same for all, so that the list can open at any of them. */
export const useRowHeight = () => ROW_HEIGHT * Math.max(1, useTheme().fontScale);

interface OptionListCardProps {
  contract: OptionContract;
  onPress: (contract: OptionContract) => void;
}

export const OptionListCard = memo(function OptionListCard({
  contract,
  onPress,
}: OptionListCardProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      scaleOnPress={false}
      testID={OptionsListTestIDs.CARD}
      style={[styles.row, { height: useRowHeight() }]}
      onPress={() => onPress(contract)}
    >
      <Figures contract={contract} />
      <ZUIIcon source={CaretRight} size={12} color="B03" />
    </AnimatedRipple>
  );
});

/** All that a new price draws again. */
function Figures({ contract }: Pick<OptionListCardProps, 'contract'>) {
  const styles = useStyles();
  const split = useSplit();
  const { breakeven_text } = useActTranslations().option_details_modal;
  // All rows change together; this way they are drawn between the frames of a scroll.
  const premium = useDeferredValue(usePremium(contract));
  const { strikePrice, type } = contract;
  const { breakevenPrice } = calculateBreakeven(strikePrice, premium, type, strikePrice);
  const write = (price: number) =>
    premium > 0 ? renderPriceValue(roundOff(price, 2), OPTION_CURRENCY) : '-';
  return (
    <View style={split.row}>
      <View style={[split.start, styles.terms]}>
        <ZUITextView variant="Sub3-Semi">{getStrikeAndType(contract)}</ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03" style={styles.figure}>
          {`${breakeven_text} ${write(breakevenPrice)}`}
        </ZUITextView>
      </View>
      <ZUITextView variant="Sub3-Semi" style={styles.figure}>
        {write(premium)}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, fonts, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingHorizontal: spacing.s4,
    borderBottomWidth: 1,
    borderBottomColor: colors.B06,
  },
  terms: { gap: spacing.s1 },
  figure: fonts.figures,
}));
