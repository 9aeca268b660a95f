/*
 * Lays collections out as a titled strip of tiles; pressing one logs its name and then opens it.
 */
import { CollectionTypeEnum } from '@/constants/discover';
import { logAnalytics } from '@/services/analytics/logEvent';
import { DISCOVER_STOCKS_ANALYTICS_EVENTS } from '@/services/analytics/tradeDiscover';
import type { CollectionSummary } from '@/trade/discover/store/discoverSlice';
import { Strip } from '@/trade/security/details/sections/Strip';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

import { CollectionTile } from './CollectionTile';
import { useOpenCollection } from './useOpenCollection';

const testIDs = addPackage({
  CARD: 'theme_card',
  TAG_VIEW: 'theme_tag_view',
  METRICS_VIEW: 'theme_metrics_view',
});

interface DiscoverThemeSectionProps {
  data: readonly CollectionSummary[];
  /** The crypto market has its own collections in the themes' place. */
  collectionType?: CollectionTypeEnum;
  title: string;
  /**
   * Names the strip's container only. The tiles share the ids above, so a test has to tell them
   * apart by content or order.
   */
  testID?: string;
}

export function DiscoverThemeSection({
  data,
  collectionType = CollectionTypeEnum.THEME,
  title,
  testID,
}: DiscoverThemeSectionProps) {
  const { growLength } = useTheme();
  // The type is bound once for the whole strip, so data should hold collections of that one type.
  const openCollection = useOpenCollection(collectionType);
  // The name is logged bare here, while a market view card puts its place number in front.
  const open = (theme: CollectionSummary) => {
    logAnalytics(DISCOVER_STOCKS_ANALYTICS_EVENTS.sectionClick(theme.name));
    openCollection(theme);
  };
  return (
    <Strip title={title} testIDs={{ CONTAINER: testID }} style={{ marginTop: 0 }}>
      {data.map((theme) => (
        <CollectionTile
          key={theme.id}
          collection={theme}
          style={{ width: growLength(232), minHeight: 145 }}
          testIDs={testIDs}
          onPress={() => open(theme)}
        />
      ))}
    </Strip>
  );
}
