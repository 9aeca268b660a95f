/*
 * Draws one radio button for each filter, in the order of the given values, and reports a press
 * through onSelect. It keeps no choice of its own: the mark follows the selected prop, so the
 * parent has to pass the new period back before the mark moves.
 */
import { useActTranslations } from '@/localisation/context';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import type { ChartPeriod, GraphFilters } from './priceHistory';

interface FilterButtonsProps {
  filters: GraphFilters;
  /**
   * Undefined matches no filter, so no button is marked.
   */
  selected: ChartPeriod | undefined;
  onSelect: (period: ChartPeriod) => void;
}

/** The periods under the chart. */
export function FilterButtons({ filters, selected, onSelect }: FilterButtonsProps) {
  const styles = useStyles();
  const { periods_label } = useActTranslations().stock_details_screen.price_chart;
  // The checked state, the background and the text color rest on the same comparison; keep them
  // together, or what is seen and what is read aloud will differ.
  return (
    <RadioGroup aria-label={periods_label} style={styles.row}>
      {[...filters.values()].map(({ filter, displayName }) => (
        <AnimatedRipple
          key={filter}
          role="radio"
          aria-label={displayName}
          aria-checked={filter === selected}
          throttleTime={0}
          style={[styles.button, filter === selected && styles.selected]}
          onPress={() => onSelect(filter)}
        >
          <ZUITextView
            variant="Caption1-Semi"
            color={filter === selected ? 'B01' : 'B07'}
            maxFontSizeMultiplier={textScaling.tabBarAndBadge}
          >
            {displayName}
          </ZUITextView>
        </AnimatedRipple>
      ))}
    </RadioGroup>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: { flexDirection: 'row', minHeight: 32, paddingHorizontal: spacing.s4 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: spacing.s2 },
  selected: { backgroundColor: colors.B06 },
}));
