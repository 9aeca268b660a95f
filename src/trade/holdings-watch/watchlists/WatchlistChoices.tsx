import { getStockId } from '@/constants/security';
import { useActTranslations } from '@/localisation/context';
import type { Watchlist } from '@/trade/holdings-watch/store/slice';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { RadioRow } from '@/ui/controls/RadioRow';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface WatchlistChoicesProps {
  watchlists: readonly Watchlist[];
  /** The lists that have this security say so. */
  stockId: string;
  chosen?: string;
  onChoose: (name: string) => void;
}

export const holdsStock = ({ stocks, unshown = [] }: Watchlist, stockId: string) =>
  [...stocks, ...unshown].some((stock) => getStockId(stock) === stockId);

/** The customer's lists on one card. */
export function WatchlistChoices({ watchlists, stockId, chosen, onChoose }: WatchlistChoicesProps) {
  const styles = useStyles();
  const { select_watchlist_modal, watchlist_screen } = useActTranslations();
  return (
    <RadioGroup aria-label={watchlist_screen.watchlist_caption} style={styles.card}>
      {watchlists.map((list, index) => {
        const isAdded = holdsStock(list, stockId);
        return (
          <RadioRow
            key={list.name}
            isMarkLast
            title={list.name}
            isSelected={list.name === chosen}
            style={[styles.row, index > 0 && styles.divided]}
            onPress={() => onChoose(list.name)}
          >
            {isAdded && (
              <ZUITextView variant="Caption1-Reg" color="B03">
                {select_watchlist_modal.already_added_text}
              </ZUITextView>
            )}
          </RadioRow>
        );
      })}
    </RadioGroup>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.W02,
  },
  row: { minHeight: 52, paddingHorizontal: spacing.s4, borderRadius: 0 },
  divided: { borderTopWidth: 1, borderTopColor: colors.B06 },
}));
