/*
 * Draws a button in the shape of a search field, with an icon and the changing placeholder. It
 * takes no typing itself: a press logs the click and then navigates to the search route. Its props
 * are two optional strings, so `memo` spares it a render when the bar around it renders again with
 * the same ones.
 */
import { memo } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/magnifying-glass';
import { logAnalytics } from '@/services/analytics/logEvent';
import { DISCOVER_WITH_LOGO_EVENTS } from '@/services/analytics/tradeDiscover';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

import { AnimatedPlaceholder } from './AnimatedPlaceholder';

/**
 * Used where the caller names no source. It travels to the search as a route parameter and isn't
 * part of the click event logged here.
 */
const SOURCE_SCREEN_GA = 'Discover page search bar';

const testIDs = addPackage({
  CONTAINER: 'discover_search_input',
  NOTIFICATION_ICON: 'notification_icon',
});

const Search = createIcon(regular, phosphor);

interface DiscoverSearchInputProps {
  sourceScreen?: string;
  testID?: string;
}

/** Looks like a search field, and opens the search. */
export const DiscoverSearchInput = memo(function DiscoverSearchInput({
  sourceScreen = SOURCE_SCREEN_GA,
  testID = testIDs.CONTAINER,
}: DiscoverSearchInputProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      testID={testID}
      scaleOnPress={false}
      style={styles.box}
      onPress={() => {
        logAnalytics(DISCOVER_WITH_LOGO_EVENTS.searchBarClick());
        navigation.navigate(ActRoutes.SEARCH, { sourceScreen, showDerivativeResults: true });
      }}
    >
      <ZUIIcon source={Search} size={16} color="B02" />
      <AnimatedPlaceholder />
    </AnimatedRipple>
  );
});

/**
 * `minHeight` lets the box grow with enlarged text, where a fixed height would cut it off.
 * `overflow` clips the placeholder's words at the border while they slide in and out.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    minHeight: 32,
    paddingHorizontal: spacing.s3,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.B05,
    backgroundColor: colors.B06,
  },
}));
