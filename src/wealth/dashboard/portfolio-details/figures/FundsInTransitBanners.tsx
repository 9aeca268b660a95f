/*
 * Turns a portfolio's movements of money into banners that lead to the funds-in-transit screen.
 * Movements are filtered by the hidden ids, grouped by state and then by text, so that one banner
 * can stand for several. Pressing a banner whose state is no longer under way also hides the
 * movements behind it, through the store that the filter reads.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { type FeatureKey, MetaFlags } from '@/constants/flags';
import { Routes } from '@/constants/routes';
import { FITBannerType, TransitType } from '@/constants/wealth';
import { CheckCircle } from '@/forms-charts/icons/CheckCircle';
import { Clock } from '@/forms-charts/icons/Clock';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { FundsInTransitItem, Portfolio } from '@/store/portfolio/records';
import { selectHiddenTransitBannerIds } from '@/store/portfolio/selectors';
import { hidePortfolioFITBanner } from '@/store/portfolio/thunks';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { getIsUnderWay } from '@/utils/portfolios';

import { FIGURE_EVENTS } from './events';

interface Banner {
  type: FITBannerType;
  text: string;
  /**
   * The movements this banner stands for. They are hidden together when it is opened.
   */
  bannerIds: number[];
}

/** One banner for each state that money is in, and for what waits for documents or is withdrawn. News of money that has arrived goes once it is opened. */
export function FundsInTransitBanners({ portfolio }: { portfolio: Portfolio }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { isEnabled } = useFeatureToggle();
  const texts = useTranslations().portfolio.funds_in_transit_banner;
  const hiddenIds = useAppSelector(selectHiddenTransitBannerIds);
  const hasFlag = useAppSelector((state) => selectAccountConfigFeature(state, MetaFlags.FIT));
  // Both the account's flag and the switch for this portfolio type must be on. The hooks above run
  // either way, as React requires.
  if (!hasFlag || !isEnabled(`${portfolio.type}.isFundsInTransitEnabled` as FeatureKey))
    return null;

  // Hiding goes by movement and not by banner, so a later movement with a new id shows up again
  // under the same text.
  const shown = (portfolio.fundsInTransit ?? []).filter(({ id }) => !hiddenIds.includes(id));
  const bannersOf = (type: FITBannerType): Banner[] => {
    const textOf = (movement: FundsInTransitItem) => {
      const { transitType, waitsForDocuments, paymentFailedMessage } = movement;
      // The order of these checks matters: waiting for documents outranks a failed payment, and
      // both outrank the withdrawal text and the general text of the state.
      if (waitsForDocuments) return texts.waiting_text;
      if (paymentFailedMessage) return texts.failed_text;
      const isAsked = type === FITBannerType.IN_TRANSIT && transitType === TransitType.TRANSFER_OUT;
      return isAsked ? texts.withdrawal_text : texts[type];
    };
    const moving = shown.filter(({ currentState }) => currentState === type);
    // Example: movements 7, 8 and 9 are in transit and 9 is a transfer out. The set holds two
    // texts, which gives one banner with ids 7 and 8 and another with id 9.
    return [...new Set(moving.map(textOf))].map((text) => ({
      type,
      text,
      bannerIds: moving.filter((one) => textOf(one) === text).map(({ id }) => id),
    }));
  };
  const banners = Object.values(FITBannerType).flatMap(bannersOf);

  const navigateToFundsInTransit = (banner: Banner) => {
    logAnalytics(FIGURE_EVENTS.FIT_BANNER_CLICK(portfolio));
    navigate(Routes.FUNDS_IN_TRANSIT, { portfolioId: portfolio.id });
    // A banner under way stays after a press, since its money is still moving. The others are
    // hidden by the ids they were built from.
    if (!getIsUnderWay(banner.type))
      dispatch(hidePortfolioFITBanner(portfolio.id, banner.bannerIds));
  };

  // The key needs both parts, because the waiting and failed texts do not depend on the state and
  // can occur under two of them.
  return banners.map((banner) => (
    <AnimatedRipple
      key={`${banner.type} ${banner.text}`}
      role="link"
      aria-label={undefined}
      onPress={() => navigateToFundsInTransit(banner)}
      style={[styles.banner, getIsUnderWay(banner.type) ? styles.underWay : styles.arrived]}
    >
      {getIsUnderWay(banner.type) ? (
        <ZUIIcon source={Clock} size={16} color="G04" />
      ) : (
        <ZUIIcon source={CheckCircle} size={16} color="GR02" />
      )}
      <ZUITextView variant="Caption1-Reg" color="B01" style={styles.text}>
        {banner.text}
      </ZUITextView>
      <ZUITextView variant="Caption1-Semi" color="B07">
        {texts.view_cta}
      </ZUITextView>
    </AnimatedRipple>
  ));
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    padding: spacing.s3,
    borderRadius: radius.m,
  },
  underWay: { backgroundColor: colors.G03 },
  arrived: { backgroundColor: colors.GR01 },
  text: { flex: 1 },
}));
