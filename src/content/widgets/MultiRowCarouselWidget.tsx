/*
 * Draws a list of articles through Item, cut short on the home, and gives each one a press handler
 * that logs the click. The handler only logs; following the link is left to the item that gets it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { logAnalytics } from '@/services/analytics/logEvent';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

import { CONTENT_EVENTS } from './contentEvents';
import type { DrawnWidgetProps } from './widget.types';

/** @public */
export const testIds = addPackage({ PAGINATION: 'pagination', LINK_VIEW: 'link_view' });

/** The home has no room for more. */
const HOME_LIMIT = 3;

/** Articles, of which the first of each three stands out. */
export function MultiRowCarouselWidget({ data, isFromHome = false, Item }: DrawnWidgetProps) {
  const styles = useStyles();
  // With five records the home shows the first three. An undefined end makes slice take them all,
  // and missing content gives an empty list.
  const items = data.content?.slice(0, isFromHome ? HOME_LIMIT : undefined) ?? [];
  return (
    <View style={styles.box}>
      <Page>
        {items.map((item, index) => (
          <Item
            key={index}
            data={item}
            isFromHome
            isFirstItem={index % 3 !== 0}
            isLastItem={index === items.length - 1}
            onPress={() => {
              // Variant 2 is logged as a commentary, anything else, a missing variant included, as
              // a magazine article.
              const event =
                item.variant === 2 ? CONTENT_EVENTS.commentaryClick : CONTENT_EVENTS.magazineClick;
              logAnalytics(event(isFromHome, item.id));
            }}
          />
        ))}
      </Page>
    </View>
  );
}

function Page({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return <View style={styles.page}>{children}</View>;
}

/**
 * The box paints its background over the full width, and the page inside it insets the items.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  box: { backgroundColor: colors.G01 },
  page: { paddingHorizontal: spacing.s4 },
}));
