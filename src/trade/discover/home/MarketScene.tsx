/*
 * Loads one market's discover data and shows a loader, a failure view with a reload, or the
 * market's sections followed by the disclaimer. The sections are built by a hook as a record of
 * visibility and component, and this code settles their order and spacing. Users whose
 * verification is complete get the full order; for others a group of sections goes behind a veil,
 * between two that stay open.
 */
import { View } from 'react-native';

import { DISCOVER_SECTION_ORDER_FOR_NO_KYC, MOST_POPULAR, TOP_MOVERS } from '@/constants/discover';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import type { ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { useEndTrace } from '@/services/useEndTrace';
import { useAppSelector } from '@/store/hooks';
import { getIsAtKycCompleted } from '@/store/user/selectors';
import type { DiscoverData } from '@/trade/discover/store/discoverSlice';
import { useDiscoverData } from '@/trade/discover/useDiscoverData';
import { KycBlurView } from '@/trade/security/analysis/KycBlurView';
import { FullScreenLoader } from '@/ui/feedback/Loader';
import { spacing } from '@/ui/theme/appTheme';

import { DisclaimerInfo } from './DisclaimerInfo';
import { DiscoverEmptyView } from './DiscoverEmptyView';
import { testIDs } from './testIDs';
import { SECTION_ORDER, type SectionKey, useSections } from './useSections';

/** The tab of one market. */
export function MarketScene({ exchange }: { exchange: ExchangeEnum }) {
  const { data, isLoading, hasFailed, retry: fetchExchangeData } = useDiscoverData(exchange);
  // Stands above the early returns because hooks must run in the same order on every render. Its
  // condition is also met by a load that failed, as it asks only whether loading is over.
  useEndTrace(SENTRY_TRANSACTIONS.TRADE_DISCOVER, !isLoading);
  if (isLoading) return <FullScreenLoader theme="at" />;
  // A failure wins even if data is present. The check for missing data also lets the sections rely
  // on a defined value.
  if (hasFailed || !data) return <DiscoverEmptyView onReload={fetchExchangeData} />;
  return (
    <>
      <Sections exchange={exchange} data={data} />
      <DisclaimerInfo />
    </>
  );
}

function Sections({ exchange, data }: { exchange: ExchangeEnum; data: DiscoverData }) {
  const { discover_description } = useActTranslations().discover_screen;
  const isVerified = useAppSelector(getIsAtKycCompleted);
  const sections = useSections(exchange, data);
  // A section that is absent or not visible renders nothing. The first margin goes by place in the
  // order, not by what is visible, so when the first section is hidden the next one keeps the
  // larger-step margin of the others.
  const renderSection = (key: SectionKey, isFirst = false) =>
    sections[key]?.visible && (
      <View
        key={key}
        testID={testIDs.SECTION_WRAPPER}
        style={{ marginTop: isFirst ? spacing.xxl : spacing.xxxxl }}
      >
        {sections[key].component}
      </View>
    );
  // The order is fixed by SECTION_ORDER, and place 0 alone gets the first margin. In the veiled
  // list below, map's index is deliberately not passed on, since it would land in isFirst.
  if (isVerified) return SECTION_ORDER.map((key, place) => renderSection(key, place === 0));
  return (
    <>
      {renderSection(TOP_MOVERS, true)}
      <KycBlurView description={discover_description}>
        {DISCOVER_SECTION_ORDER_FOR_NO_KYC.map((key) => renderSection(key))}
      </KycBlurView>
      {renderSection(MOST_POPULAR)}
    </>
  );
}
