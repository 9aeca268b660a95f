import { View } from 'react-native';

import { createDrawing } from '@/assets/vectors/createDrawing';
import { useActTranslations } from '@/localisation/context';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { useOpenSearch } from './useOpenSearch';
import { WATCHLIST_EVENTS } from './watchlistEvents';

const testIDs = addPackage({ EMPTY_VIEW_CTA: 'empty_view_cta' });

const EmptyWatchlistStar = createDrawing(
  [140, 56, 16],
  [
    ['M100 50l13 28 30 4-22 21 5 30-26-15-26 15 5-30-22-21 30-4z', 'primaryPrimary'],
    ['M100 50l13 28 30 4-22 21 5 30-26-15z', 'primaryOnContainer'],
  ],
);

/** A list without securities, or without any in the chosen market. */
export function EmptyView() {
  const styles = useStyles();
  const texts = useActTranslations().watchlist_screen;
  const openSearch = useOpenSearch(WATCHLIST_EVENTS.exploreAssetsClick());
  return (
    <View style={styles.view}>
      <View style={styles.picture}>
        <EmptyWatchlistStar width={184} height={140} />
      </View>
      <ZUITextView role="heading" variant="Price4-Reg" style={styles.caption}>
        {texts.empty_view_caption}
      </ZUITextView>
      <ZUIButton uppercase testID={testIDs.EMPTY_VIEW_CTA} onPress={openSearch}>
        {texts.curate_list_cta}
      </ZUIButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  view: { gap: spacing.s6, padding: spacing.s6 },
  picture: { alignItems: 'center' },
  caption: { textAlign: 'center' },
}));
