/*
 * Shows the conversion history as a list in sections and opens a sheet with the current rates from
 * its header. On mount one request loads the history and another the cash balance; both results
 * are read back from the store. The list gets sections only after a load that succeeded, so its
 * empty component serves as loader, failure notice and empty state in turn. The rates sheet is
 * mounted beside the list and reads its own data, with only its visibility kept here.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import { endTransaction } from '@/services/tracing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchConversionHistory, fetchTotalCashBalance } from '@/store/trade-account/cashThunks';
import { selectConversionHistoryData } from '@/store/trade-account/selectors';
import { FullScreenLoader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { SectionListPage } from '@/ui/wrappers/SectionListPage';

import { ConversionCard } from './ConversionCard';
import { EmptyView } from './EmptyView';
import { ExchangeRateModal } from './ExchangeRateModal';
import { NoConversionsDrawing } from './NoConversionsDrawing';
import { testIds } from './testIds';

/** The account's currency conversions, by month. */
export function ConversionHistoryContainer() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { at, brand_refresh } = useTranslations();
  const texts = brand_refresh.conversion_history_screen;
  const history = useAppSelector(selectConversionHistoryData);
  // Loading state and retry come from here, while the entries themselves come from the selector
  // above.
  const { isLoading, hasFailed, retry } = useStoreLoad(fetchConversionHistory());
  const [areRatesShown, setRatesShown] = useState(false);

  // It brings the rates too.
  useEffect(() => {
    // The rates sheet renders nothing until rates are in the store. If the tooltip is pressed
    // before that, areRatesShown stays true and the sheet comes up when they arrive.
    dispatch(fetchTotalCashBalance());
  }, [dispatch]);
  // Ends the trace when loading stops, with success or failure as its result; it must wait for
  // isLoading to drop, because hasFailed says nothing final before.
  useEffect(() => {
    if (!isLoading) endTransaction(SENTRY_TRANSACTIONS.TRADE_CONVERSION_HISTORY, !hasFailed);
  }, [isLoading, hasFailed]);

  // Entries left in the store by an earlier visit are held back while loading or after a failure;
  // otherwise the list would not be empty and the placeholder would not show.
  const isShown = !isLoading && !hasFailed;
  // The keys of the history object become the section titles and their order becomes the section
  // order, as nothing is sorted here.
  const sections = isShown ? Object.entries(history).map(([title, data]) => ({ title, data })) : [];
  // Failure is tested first, then loading, so the empty view is left for a load that succeeded and
  // brought no entries.
  const placeholder = hasFailed ? (
    <LoadFailed onRetry={retry} />
  ) : isLoading ? (
    <FullScreenLoader theme="light" />
  ) : (
    <EmptyView imgSrc={NoConversionsDrawing} {...texts.empty_view} />
  );
  return (
    <View style={styles.page}>
      <SectionListPage
        product={ProductEnum.ACTIVE_TRADING}
        bar={{
          title: at.conversion_history_screen.conversion_history_caption,
          onBackPress: navigation.goBack,
        }}
        sections={sections}
        keyExtractor={({ id }) => id}
        renderSectionHeader={({ section }) => (
          <ZUITextView role="heading" variant="Sub3-Semi" style={styles.month}>
            {section.title}
          </ZUITextView>
        )}
        renderItem={({ item }) => <ConversionCard {...item} />}
        ListHeaderComponent={
          sections.length > 0 ? (
            <View style={styles.header}>
              <ZUITextView variant="Body2-Reg" color="B03">
                {texts.currency_rates_text}
              </ZUITextView>
              <ToolTipButton
                aria-label={texts.currency_rates_text}
                testID={testIds.TOOLTIP}
                onPress={() => setRatesShown(true)}
              />
            </View>
          ) : null
        }
        ListEmptyComponent={placeholder}
        contentContainerStyle={styles.content}
      />
      <ExchangeRateModal
        isVisible={areRatesShown}
        testID={testIds.EXCHANGE_RATE_MODAL}
        onDismiss={() => setRatesShown(false)}
      />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flex: 1 },
  content: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s8 },
  header: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  month: { paddingTop: spacing.s2, paddingBottom: spacing.s2 },
}));
