/*
 * Shows one list of crypto-related securities from the US market's discover data. The outer
 * component sets up the frame and title, while the inner one reads the data, filters it down to
 * one collection key and picks one of four outcomes: list, loader, failure or nothing found. The
 * failure and empty views share the same retry.
 */
import { View } from 'react-native';

import { EmptyDrawing } from '@/assets/vectors/EmptyDrawing';
import { CRYPTO_ETFS_COLLECTION_KEY } from '@/constants/discover';
import { ProductEnum } from '@/constants/products';
import { ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { getCollections } from '@/trade/discover/collections/getCollections';
import { useDiscoverData } from '@/trade/discover/useDiscoverData';
import { EmptyView } from '@/ui/feedback/EmptyView';
import { Loader } from '@/ui/feedback/Loader';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { DiscoverEmptyView } from './DiscoverEmptyView';
import { DiscoverSectorSection } from './sections/DiscoverSectorSection';

export function CryptoEtfScreen() {
  const { title_text } = useActTranslations().crypto_etf_screen;
  return (
    <ScreenWrapper>
      <AnimatedBarWrapper showBackButton product={ProductEnum.ACTIVE_TRADING} title={title_text}>
        <CompositionEtf />
      </AnimatedBarWrapper>
    </ScreenWrapper>
  );
}

/** The funds and companies that follow crypto prices. Only the US market has them. */
function CompositionEtf() {
  const styles = useStyles();
  const { crypto_etf_screen: texts, discover_empty_screen } = useActTranslations();
  const { data, isLoading, hasFailed, retry } = useDiscoverData(ExchangeEnum.US);
  // The filtering runs on whatever data there is, before the loading and failure flags are looked
  // at, so the choice below rests on the number of collections found.
  const collections = getCollections(data, CRYPTO_ETFS_COLLECTION_KEY);
  // Tested first so that collections already in hand stay on the page even while a reload runs or
  // after one fails. Moving it below the loader would replace a filled page by a spinner.
  if (collections.length > 0)
    return (
      <View style={styles.page}>
        <ZUITextView color="B03" style={styles.description}>
          {texts.description_text}
        </ZUITextView>
        <DiscoverSectorSection
          sectorData={collections}
          title=""
          collectionType={CRYPTO_ETFS_COLLECTION_KEY}
        />
      </View>
    );
  // Must come before the empty view at the end, or a page that is still loading would claim that
  // there is nothing.
  if (isLoading) return <Loader />;
  if (hasFailed) return <DiscoverEmptyView onReload={retry} />;
  return (
    <EmptyView
      image={EmptyDrawing}
      imageHeight={152}
      text={texts.empty_text}
      buttonText={discover_empty_screen.reload_cta}
      style={styles.empty}
      onButtonPress={retry}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flex: 1, gap: spacing.s4, paddingTop: spacing.s2, paddingBottom: spacing.s8 },
  description: { paddingHorizontal: spacing.s4 },
  empty: { paddingTop: spacing.s16 },
}));
