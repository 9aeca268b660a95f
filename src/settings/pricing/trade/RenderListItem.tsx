import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { getDateWithOrdinal } from '@/localisation/dates';
import { interpolateOrPlain } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { openURL } from '@/services/openURL';
import { PRICING_EVENTS } from '@/settings/event-tables/pricingEvents';
import type { MarketPricing } from '@/store/trade-account/accountDataThunks';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { getTextVariants } from './getTextVariants';

export type MarketPromo = MarketPricing['promoData'][number];
type PromoField = NonNullable<MarketPromo['promoFields']>[number];

interface RenderListItemProps extends Pick<MarketPromo, 'isActive' | 'expiry'> {
  promoField: PromoField;
  /** Its position among the promotion's lines; the first one is the head. */
  index: number;
  kycCompleted: boolean;
}

/** One line of a market's terms. The head says besides whether they hold for the customer, and until when. */
export function RenderListItem({
  promoField: { type, text, link },
  index,
  kycCompleted,
  isActive,
  expiry,
}: RenderListItemProps) {
  const styles = useStyles();
  const { typescale } = useTheme();
  const { activeText, dateText } = useActTranslations().pricing_screen;
  if (!text) return null;

  const { variant, color, upperCase, fontSize, hasSpaceAbove } = getTextVariants(type);
  const isHead = index === 0;
  const hasBadge = isHead && kycCompleted && isActive;
  const size = fontSize !== undefined && { fontSize, lineHeight: fontSize * 1.25 };
  const { fontFamily } = typescale['Sub3-Semi'];
  const bold = <ZUITextView variant={variant} color={color} style={[size, { fontFamily }]} />;
  const line = (
    <ZUITextView
      variant={variant}
      color={color}
      upperCase={upperCase}
      style={[hasBadge && styles.besideBadge, size]}
    >
      {interpolateOrPlain(text, {}, { Bold: bold })}
    </ZUITextView>
  );
  const openLink = () => {
    logAnalytics(PRICING_EVENTS.learnMoreClick(link));
    if (link) void openURL(link);
  };
  return (
    <>
      <View style={[styles.row, !hasBadge && styles.narrow, hasSpaceAbove && styles.spaceAbove]}>
        {type === 'URL' ? (
          <AnimatedRipple role="link" aria-label={undefined} hitSlop={12} onPress={openLink}>
            {line}
          </AnimatedRipple>
        ) : (
          line
        )}
        {hasBadge && (
          <View style={styles.badge}>
            <ZUITextView variant="Caption2-Semi" color="GR02">
              {activeText}
            </ZUITextView>
          </View>
        )}
      </View>
      {isHead && kycCompleted && expiry && (
        <ZUITextView variant="Caption1-Reg" color="B03">
          {`${dateText} ${getDateWithOrdinal(expiry)}`}
        </ZUITextView>
      )}
    </>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  narrow: { maxWidth: '85%', justifyContent: 'flex-start' },
  spaceAbove: { marginTop: spacing.s2 },
  besideBadge: { flexShrink: 1 },
  badge: {
    marginLeft: spacing.s3,
    paddingHorizontal: spacing.s2,
    paddingVertical: 2,
    borderRadius: radius.s,
    backgroundColor: colors.GR01,
  },
}));
