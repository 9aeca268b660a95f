/*
 * Frames a carousel with a heading, an optional tag, a description and a button that leads to the
 * Discover screen. The carousel itself comes in as children, so this component knows nothing of
 * the baskets. MostPopularBaskets and PromotedBundles both use it and supply their own texts and
 * test IDs.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { BUNDLE_ROUTE_KEY, BUNDLE_TYPE, SMART_BASKETS_ROUTE_KEY } from '@/constants/discover';
import { ActRoutes } from '@/constants/routes';
import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { useActTranslations } from '@/localisation/context';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface CarouselSectionProps {
  title: string;
  /** Stands beside the title. */
  tag?: ReactNode;
  description: string;
  /**
   * TITLE and DESCRIPTION may be left out, as MostPopularBaskets does; those two texts then carry
   * no test ID.
   */
  testIDs: { CONTAINER: string; VIEW_ALL_CTA: string; TITLE?: string; DESCRIPTION?: string };
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The frame of a carousel outside the baskets tab, with the way to that tab. */
export function CarouselSection({
  title,
  tag,
  description,
  testIDs,
  style,
  children,
}: CarouselSectionProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { isAU } = useProductAndCountry();
  const { view_all_cta } = useActTranslations().general;

  // The market decides which Discover tab opens: SMART_BASKETS_ROUTE_KEY where isAU holds,
  // BUNDLE_ROUTE_KEY elsewhere. The default bundle tab is sent in both cases.
  const viewAll = () =>
    navigation.navigate(ActRoutes.DISCOVER, {
      exchange: isAU ? SMART_BASKETS_ROUTE_KEY : BUNDLE_ROUTE_KEY,
      defaultBundleTab: BUNDLE_TYPE.OVRA,
    });

  // The button's accessible name joins its text with the section's title, because several sections
  // on a screen would otherwise offer buttons that sound the same.
  return (
    <View testID={testIDs.CONTAINER} style={[styles.section, style]}>
      <View style={styles.header}>
        <View style={styles.title}>
          <ZUITextView role="heading" variant="Label1-Wide" upperCase testID={testIDs.TITLE}>
            {title}
          </ZUITextView>
          {tag}
        </View>
        <ZUITextButton
          upperCase
          textVariant="Label3-Wide"
          icon={ArrowRight}
          iconAlignment="right"
          aria-label={`${view_all_cta}: ${title}`}
          testID={testIDs.VIEW_ALL_CTA}
          onPress={viewAll}
        >
          {view_all_cta}
        </ZUITextButton>
      </View>
      <ZUITextView
        variant="Caption1-Reg"
        color="B03"
        testID={testIDs.DESCRIPTION}
        style={styles.description}
      >
        {description}
      </ZUITextView>
      {children}
    </View>
  );
}

/**
 * The side margins sit on the header and the description, not on the section, so the children can
 * scroll from edge to edge. BasketCarousel pads its content by the same spacing.s4, which lines
 * its first card up with the title. title takes the free width, which keeps the button at the
 * right even when a tag wraps.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  section: { paddingVertical: spacing.s4, backgroundColor: colors.W01 },
  header: { flexDirection: 'row', alignItems: 'center', marginHorizontal: spacing.s4 },
  title: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s2 },
  description: { marginHorizontal: spacing.s4, marginBottom: spacing.s3 },
}));
