import { CollectionTypeEnum } from '@/constants/discover';
import type { ExchangeEnum } from '@/constants/trade';
import { growLength } from '@/platform/textSize';
import { logAnalytics } from '@/services/analytics/logEvent';
import { DISCOVER_STOCKS_ANALYTICS_EVENTS } from '@/services/analytics/tradeDiscover';
import type { CollectionSummary } from '@/trade/discover/store/discoverSlice';
import { Strip } from '@/trade/security/details/sections/Strip';
import { addPackage } from '@/ui/testIds';

import { CollectionTile } from './CollectionTile';
import { useOpenCollection } from './useOpenCollection';

const testIDs = addPackage({
  CARD: 'theme_card',
  TAG_VIEW: 'theme_tag_view',
  METRICS_VIEW: 'theme_metrics_view',
});

const SIZE = { width: growLength(232), minHeight: 145 };

interface DiscoverThemeSectionProps {
  data: readonly CollectionSummary[];
  exchange: ExchangeEnum;
  /** The crypto market has its own collections in the themes' place. */
  collectionType?: CollectionTypeEnum;
  title: string;
  testID?: string;
}

export function DiscoverThemeSection({
  data,
  exchange,
  collectionType = CollectionTypeEnum.THEME,
  title,
  testID,
}: DiscoverThemeSectionProps) {
  const openCollection = useOpenCollection(collectionType);
  const open = (theme: CollectionSummary) => {
    logAnalytics(DISCOVER_STOCKS_ANALYTICS_EVENTS.sectionClick(theme.name));
    openCollection(theme, exchange);
  };
  return (
    <Strip title={title} testIDs={{ CONTAINER: testID }} style={{ marginTop: 0 }}>
      {data.map((theme) => (
        <CollectionTile
          key={theme.id}
          collection={theme}
          style={SIZE}
          testIDs={testIDs}
          onPress={() => open(theme)}
        />
      ))}
    </Strip>
  );
}
