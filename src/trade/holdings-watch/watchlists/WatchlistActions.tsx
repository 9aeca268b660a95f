import { View } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as down } from '@/forms-charts/icons/phosphor/arrow-down';
import { regular as up } from '@/forms-charts/icons/phosphor/arrow-up';
import { regular as funnel } from '@/forms-charts/icons/phosphor/funnel-simple';
import { useActTranslations } from '@/localisation/context';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { HEADER_HEIGHT } from '@/ui/tabs/BrandTabWrapper';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { Pencil } from './ManageWatchListModal';
import { watchlistScreenTestIDs as testIDs } from './testIds';

const Funnel = createIcon(funnel, phosphor);
const sortIcons = { DESC: createIcon(down, phosphor), ASC: createIcon(up, phosphor) };

export type WatchlistOrder = keyof typeof sortIcons;

interface WatchlistActionsProps {
  /** In any market. */
  hasStocks: boolean;
  sortOrder: WatchlistOrder;
  /** Without it there is no filter. */
  filterLabel?: string;
  onSort: () => void;
  onFilter: () => void;
  onManage: () => void;
}

/** The row that stays above a list. */
export function WatchlistActions({
  hasStocks,
  sortOrder,
  filterLabel,
  onSort,
  onFilter,
  onManage,
}: WatchlistActionsProps) {
  const styles = useStyles();
  const { watchlist_screen: texts, general } = useActTranslations();
  return (
    <View style={styles.row}>
      {hasStocks && filterLabel !== undefined && (
        <AnimatedRipple
          role="button"
          aria-label={`${general.market_text}: ${filterLabel}`}
          showRipple={false}
          testID={testIDs.FILTER_BY_BTN}
          style={[styles.control, styles.filter]}
          onPress={onFilter}
        >
          <ZUIIcon source={Funnel} size={16} color="B07" />
          <ZUITextView
            upperCase
            variant="Caption1-Semi"
            color="B07"
            maxFontSizeMultiplier={textScaling.controlLabel}
          >
            {filterLabel}
          </ZUITextView>
          <ZUIIcon source={CaretDown} size={10} color="B07" />
        </AnimatedRipple>
      )}
      {hasStocks && (
        <AnimatedRipple
          role="button"
          aria-label={texts.sort_label[sortOrder]}
          hitSlop={15}
          showRipple={false}
          throttleTime={0}
          style={styles.control}
          onPress={onSort}
        >
          <ZUIIcon source={sortIcons[sortOrder]} size={14} color="B07" />
          <ZUITextView
            variant="Caption1-Semi"
            color="B07"
            maxFontSizeMultiplier={textScaling.controlLabel}
          >
            {texts.daily_change_text}
          </ZUITextView>
        </AnimatedRipple>
      )}
      <ZUIIconButton
        icon={Pencil}
        size={20}
        iconColor="B07"
        aria-label={texts.manage_watchlist_modal.caption}
        testID={testIDs.EDIT_WATCH_LIST}
        onPress={onManage}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spacing.s4,
    height: HEADER_HEIGHT,
    paddingHorizontal: spacing.s4,
    backgroundColor: colors.G01,
  },
  control: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1, minHeight: 44 },
  filter: { marginRight: 'auto' },
}));
