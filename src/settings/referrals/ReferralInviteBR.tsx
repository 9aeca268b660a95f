/*
 * Draws the invitation page of one product: the reward, the card with the link, the guide, and a
 * footer with the share button. The details come in through `referralData`, while the component
 * itself starts their load and watches how it goes. The server's `message` decides what is seen:
 * without it a loader or a failure with a retry can take the place of the sections, and the button
 * is disabled. Once there is a message, the sections are drawn whatever the load is doing.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import type { ProductEnum } from '@/constants/products';
import { URLS_KEYS } from '@/constants/urlKeys';
import { formatNumberWithCommas } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { captureMessage } from '@/services/crashReporting';
import { useAppSelector } from '@/store/hooks';
import { fetchReferralDetails } from '@/store/user/contentThunks';
import type { ReferralDetails } from '@/store/user/records';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { useShare } from '@/ui/hooks/useShare';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { lightTheme, makeStyles, ThemeProvider } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { DiamondIcon } from './DiamondIcon';
import { ReferralGuide } from './ReferralGuide';
import { REFERRAL_INVITE_BODY_EVENTS } from './referralInviteEvents';
import { ReferralLinkCard } from './ReferralLinkCard';
import { inviteTestIds as testIds } from './testIds';

/**
 * The details are partial because the page is drawn before they have arrived. Only `currency` is
 * required, as it is put straight in front of the amount.
 */
interface ReferralInviteBRProps {
  /** With a sign in place of the currency's code. */
  referralData: Partial<Omit<ReferralDetails, 'currency'>> & { currency: string };
  /** They have earned nothing yet. */
  isFreshReferral: boolean;
  /**
   * Picks the details to load, so it must be the product that `referralData` was read for.
   */
  product: ProductEnum;
}

/** What an invitation earns, and the link to send. */
export function ReferralInviteBR({
  referralData,
  isFreshReferral,
  product,
}: ReferralInviteBRProps) {
  // Added to 16 below the button, which keeps it clear of the system's bar: an inset of 34 gives
  // 50. This `paddingBottom` takes the place of the bottom part of the footer's `padding`.
  const { bottom } = useSafeAreaInsets();
  const styles = useStyles();
  const share = useShare();
  const texts = useTranslations().brand_refresh.invite_screen;
  // Only the state of the load is taken from here. What it fetched reaches the page through
  // `referralData`.
  const { isLoading, hasFailed, retry } = useStoreLoad(fetchReferralDetails(product), {
    key: product,
  });
  // The first part of the link; `link` from the details is the rest. They are joined as they
  // stand, so the slash between them has to come with one of the two.
  const site = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.REFERRAL),
  );
  // Without a default, a missing `link` would be joined to the site as the word "undefined".
  const { message, link = '', currency, referralAmount, referralEarnings } = referralData;
  // A new referrer sees what can be earned, anybody else what has been earned. With S$ as the sign
  // and a `referralAmount` of 50, the fresh page shows "S$50". The same number goes to
  // `ReferralLinkCard`, where 0 leaves out the caption about earning.
  const amount = (isFreshReferral ? referralAmount : referralEarnings) ?? 0;

  // The check repeats what the disabled button ensures, and narrows `message` to a string for
  // `share`. The click is logged after `share` has resolved, not at the press itself.
  const invite = async () => {
    if (!message) return;
    await share(message, (error) => captureMessage(`Invite Share failed with : ${String(error)}`));
    logAnalytics(REFERRAL_INVITE_BODY_EVENTS.shareClick());
  };
  // Both early returns ask for a missing message first, so a second load, or one that fails,
  // doesn't take away an invitation that is already on the screen.
  const body = () => {
    if (!message && isLoading) return <Loader />;
    if (!message && hasFailed) return <LoadFailed onRetry={retry} />;
    return (
      <View testID={testIds.REF_CONTAINER} style={styles.sections}>
        {/* The drawing has one colour, made for a light ground. */}
        <ThemeProvider theme={lightTheme}>
          <Reward
            caption={isFreshReferral ? texts.fresh_referral_text : texts.existing_referral_text}
            amount={currency + formatNumberWithCommas(amount)}
          />
        </ThemeProvider>
        <ReferralLinkCard amount={amount} link={(site ?? '') + link} />
        <ReferralGuide />
      </View>
    );
  };
  // The footer stands outside `body()`, so the share button keeps its place, disabled, while the
  // details load or after they have failed.
  return (
    <View style={styles.page}>
      <AnimatedBarWrapper
        showBackButton
        product={product}
        title={texts.title}
        contentContainerStyle={styles.content}
      >
        {body()}
      </AnimatedBarWrapper>
      <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
        <ZUIButton
          uppercase
          disabled={!message}
          hitSlop={20}
          testID={testIds.SHARE_CTA}
          onPress={invite}
        >
          {texts.share_cta}
        </ZUIButton>
      </View>
    </View>
  );
}

/**
 * Has to be a component of its own: its `useStyles` runs below the light `ThemeProvider`. Written
 * out inside `ReferralInviteBR`, the panel would get the colours of the theme outside, behind a
 * drawing made for a light one.
 */
function Reward({ caption, amount }: { caption: string; amount: string }) {
  const styles = useStyles();
  return (
    <View style={styles.reward}>
      <DiamondIcon testID={testIds.DIAMOND_ICON} />
      <ZUITextView upperCase variant="Label3-Wide" color="G04" style={styles.centred}>
        {caption}
      </ZUITextView>
      <ZUITextView upperCase variant="Price1-Reg" testID={testIds.AMOUNT_TEXT}>
        {amount}
      </ZUITextView>
    </View>
  );
}

/**
 * Serves both components: the page resolves it in the theme around the screen, `Reward` in the
 * light one.
 */
const useStyles = makeStyles(({ colors, radius, shadows, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  content: { paddingHorizontal: spacing.s4 },
  sections: { gap: spacing.s4, paddingTop: spacing.s4, paddingBottom: spacing.s6 },
  reward: {
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s6,
    borderRadius: radius.m,
    backgroundColor: colors.G03,
  },
  centred: { textAlign: 'center' },
  footer: { padding: spacing.s4, backgroundColor: colors.W02, boxShadow: shadows[4] },
}));
