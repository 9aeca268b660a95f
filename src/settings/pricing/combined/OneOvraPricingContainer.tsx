/*
 * Loads the customer's pricing and shows it by tier. Until there is data a loader stands in for
 * the page, and a failure shows an error with a retry. The tier of the answer picks a look, which
 * colours the top card and names the tier in the heading. Below that comes one section for each
 * investment type.
 */
import { View } from 'react-native';

import { useLoad } from '@/app/request/useLoad';
import { TierEnum } from '@/constants/account';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { InvestmentTypeEnum } from '@/home/store/investmentTypes';
import type { OneOvraPricing } from '@/home/store/records';
import { fetchOneOvraPricing } from '@/home/store/thunks';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { endTransaction } from '@/services/tracing';
import { useAppDispatch } from '@/store/hooks';
import { Error } from '@/ui/feedback/Error';
import { FullScreenLoader } from '@/ui/feedback/Loader';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { PRICING_TIER_STYLES } from './PRICING_TIER_STYLES';
import { PricingSection } from './PricingSection';
import { PricingTopCard } from './PricingTopCard';

/**
 * SECTION is shared by the sections, so a query by it finds one per investment type.
 */
const testIDs = addPackage({
  LOADER: 'one_ovra_pricing_loader',
  CONTAINER: 'one_ovra_pricing_container',
  TIER_NAME: 'one_ovra_pricing_tier_name',
  SECTION: 'one_ovra_pricing_section',
  LAST_UPDATED_TEXT: 'one_ovra_pricing_last_updated_text',
});

/** What the customer's tier pays for each product line. */
export function OneOvraPricingContainer() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const texts = useTranslations().brand_refresh.pricing_screen;
  const { data, hasFailed, retry } = useLoad<OneOvraPricing>(
    (done, failed) => dispatch(fetchOneOvraPricing(done, failed)),
    { refreshOnFocus: true },
  );
  // Tested before the data, so a failure shows the error even if data is there too.
  if (hasFailed) return <Error onPress={retry} />;
  if (!data) return <FullScreenLoader theme="at" testID={testIDs.LOADER} />;

  // A tier without an entry takes Blue's whole style, its name included, so the heading then says
  // Blue as well.
  const style = PRICING_TIER_STYLES[data.tier] ?? PRICING_TIER_STYLES[TierEnum.BLUE];
  // The name is split off because the card expects it as tierName. The rest is spread before the
  // answer's data, so on equal keys the data wins.
  const { name, ...look } = style;
  // The transaction ends when this view is laid out, so neither the loader nor the error ends it.
  // The top card is left out when the answer has no data for it.
  return (
    <View
      testID={testIDs.CONTAINER}
      style={styles.page}
      onLayout={() => endTransaction(SENTRY_TRANSACTIONS.ONE_OVRA_PRICING)}
    >
      {data.topCardData && <PricingTopCard {...look} {...data.topCardData} tierName={name} />}
      <ZUITextView
        upperCase
        role="heading"
        variant="Label1-Wide"
        testID={testIDs.TIER_NAME}
        style={styles.heading}
      >
        {interpolate(texts.tier_pricing, { tier: name })}
      </ZUITextView>
      {Object.values(InvestmentTypeEnum).map((type) => (
        <PricingSection
          key={type}
          investmentType={type}
          section={data[type]}
          testID={testIDs.SECTION}
        />
      ))}
      <ZUITextView variant="Caption2-Reg" color="B03" testID={testIDs.LAST_UPDATED_TEXT}>
        {texts.last_updated_text}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { gap: spacing.s4, padding: spacing.s4, paddingBottom: spacing.s10 },
  heading: { marginTop: spacing.s2 },
}));
