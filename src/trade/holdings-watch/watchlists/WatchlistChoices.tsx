import { View } from 'react-native';

import { getStockId } from '@/constants/security';
import { useActTranslations } from '@/localisation/context';
import type { Watchlist } from '@/trade/holdings-watch/store/slice';
import { ZUIRadioButton } from '@/ui/controls/ZUIRadioButton';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface WatchlistChoicesProps {
  watchlists: readonly Watchlist[];
  /** A list that has this security can't be chosen. */
  stockId: string;
  chosen?: string;
  onChoose: (name: string) => void;
}

export const holdsStock = ({ stocks }: Watchlist, stockId: string) =>
  stocks.some((stock) => getStockId(stock) === stockId);

/** The customer's lists on one card. */
export function WatchlistChoices({ watchlists, stockId, chosen, onChoose }: WatchlistChoicesProps) {
  const styles = useStyles();
  const { select_watchlist_modal, watchlist_screen } = useActTranslations();
  return (
    <View role="radiogroup" aria-label={watchlist_screen.watchlist_caption} style={styles.card}>
      {watchlists.map((list, index) => {
        const isChosen = list.name === chosen;
        const isAdded = holdsStock(list, stockId);
        return (
          <AnimatedRipple
            key={list.name}
            role="radio"
            aria-label={undefined}
            aria-checked={isChosen}
            disabled={isAdded}
            throttleTime={0}
            scaleOnPress={false}
            style={[styles.row, index > 0 && styles.divided, isChosen && styles.chosen]}
            onPress={() => onChoose(list.name)}
          >
            <ZUITextView variant={isChosen ? 'Sub3-Semi' : 'Body2-Reg'} style={styles.name}>
              {list.name}
            </ZUITextView>
            {isAdded ? (
              <ZUITextView variant="Caption1-Reg" color="B03">
                {select_watchlist_modal.already_added_text}
              </ZUITextView>
            ) : (
              <ZUIRadioButton value={list.name} status={isChosen ? 'checked' : 'unchecked'} />
            )}
          </AnimatedRipple>
        );
      })}
    </View>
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
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 52,
    paddingHorizontal: spacing.s4,
  },
  divided: { borderTopWidth: 1, borderTopColor: colors.B06 },
  chosen: { backgroundColor: colors.primaryContainerLow },
  name: { flex: 1 },
}));
