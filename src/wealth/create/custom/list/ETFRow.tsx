/*
 * Draws one ETF as a card with a checkbox and keeps no state of its own. `isSelected` sets both
 * the box and the card's border and fill, so the two can't disagree. A press hands the whole row
 * back to the parent, which decides what changes.
 */
import { ZUICheckbox } from '@/ui/controls/ZUICheckbox';
import { makeStyles } from '@/ui/theme/useTheme';
import type { EtfRow } from '@/wealth/catalogue/store/compositionSelectors';
import { BaseEtfCard } from '@/wealth/information/composition/BaseEtfCard';

interface ETFRowProps {
  item: EtfRow;
  portfolioType: string;
  isSelected: boolean;
  onPressToggleAddItem: (etf: EtfRow) => void;
  onViewMore: (etf: EtfRow) => void;
}

/** An ETF's card with the box that ticks it. */
export function ETFRow({
  item,
  portfolioType,
  isSelected,
  onPressToggleAddItem,
  onViewMore,
}: ETFRowProps) {
  const styles = useStyles();
  return (
    <BaseEtfCard
      etf={item}
      portfolioType={portfolioType}
      onViewMore={() => onViewMore(item)}
      style={isSelected ? styles.ticked : styles.unticked}
      rigtActionComponent={
        <ZUICheckbox
          aria-label={item.displayName}
          checked={isSelected}
          hitSlop={20}
          onPress={() => onPressToggleAddItem(item)}
        />
      }
    />
  );
}

/**
 * Both styles have a border of the same width: with none on the unticked card, its content would
 * shift by 1 at each tick.
 */
const useStyles = makeStyles(({ colors }) => ({
  ticked: { borderWidth: 1, borderColor: colors.B02, backgroundColor: colors.W01 },
  // Unseen, so that a tick doesn't move the list.
  unticked: { borderWidth: 1, borderColor: 'transparent', backgroundColor: colors.W02 },
}));
