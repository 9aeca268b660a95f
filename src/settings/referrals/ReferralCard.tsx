/*
 * Shows a card that invites the customer to share a referral link, with the reward on offer and a
 * way to the guide. On mounting it requests the referral details, and the invite it displays is
 * read through a separate hook, so the card first renders with whatever that hook has. Until there
 * is a message to share, the main button is disabled. Sharing and opening the guide are each
 * logged before they happen.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as gift from '@/forms-charts/icons/phosphor/gift';
import { formatNumberWithCommas } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import { fetchReferralDetails } from '@/store/user/contentThunks';
import { useShare } from '@/ui/hooks/useShare';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { OverviewCardWrapper } from '@/ui/surfaces/OverviewCardWrapper';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { getAllUrlParams } from '@/utils/url';

import { REFERRAL_CARD_ANALYTICS } from './referralCardAnalytics';
import { useReferralInviteHook } from './useReferralInviteHook';

const Gift = createIcon(gift.regular, phosphor);

/** Invites to invite. It stands at the end of the customer's portfolios. */
export function ReferralCard() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const styles = useStyles();
  const shareText = useShare();
  const texts = useTranslations().portfolios_tab.referral_card;
  // Only the second element is used. It has to be asked for the same product as the request below.
  const [, invite] = useReferralInviteHook(ProductEnum.WEALTH);
  // The link may be missing and then counts as empty. The message has no default, since its
  // absence is what disables sharing.
  const { message, link = '', currency, referralAmount } = invite;

  // The translation decides where the amount goes. A caption with {{amount}} has it filled in
  // within the sentence. One without the placeholder gets the amount as a larger line of its own
  // underneath, so it is never shown twice.
  const caption = texts.referral_reward_caption;
  // An amount of 0 or none at all gives an empty text, so that no currency stands there without a
  // figure.
  const amount = referralAmount ? `${currency}${formatNumberWithCommas(referralAmount)}` : '';

  // Runs once per mount, as dispatch keeps its identity between renders.
  useEffect(() => {
    dispatch(fetchReferralDetails(ProductEnum.WEALTH));
  }, [dispatch]);

  const openGuide = () => {
    logAnalytics(REFERRAL_CARD_ANALYTICS.navigateToReferralClick());
    // The source tells the guide's route that it was opened from this card.
    navigate(Routes.WEALTH_INVITE, { source: 'home_card' });
  };
  const share = async () => {
    // Matches the disabled state of the button and also narrows the type, so that shareText gets a
    // string.
    if (!message) return;
    // The invite code is read from the link's query for the analytics event only. Without the
    // parameter it is logged as empty, and the message is shared all the same.
    const { ovra_invite_code: code = '' } = getAllUrlParams(link);
    // Logged before the share sheet is awaited, so the event counts presses and not completed
    // shares.
    logAnalytics(REFERRAL_CARD_ANALYTICS.shareCTAClick(code));
    await shareText(message);
  };
  return (
    <OverviewCardWrapper>
      <View style={styles.content}>
        <ZUIIcon source={Gift} size={72} color="G02" />
        <ZUITextView variant="Price4-Reg" style={styles.text}>
          <Interpolate
            str={caption}
            values={{ amount }}
            components={{ referralbonus: <ZUITextView variant="Price4-Reg" color="GR02" /> }}
          />
        </ZUITextView>
        {!caption.includes('{{amount}}') && (
          <ZUITextView variant="Price2-Reg" color="GR02">
            {amount}
          </ZUITextView>
        )}
      </View>
      <ZUIButton uppercase disabled={!message} containerStyle={styles.button} onPress={share}>
        {texts.share_now_cta}
      </ZUIButton>
      <ZUITextButton style={styles.guide} onPress={openGuide}>
        {texts.process_cta}
      </ZUITextButton>
    </OverviewCardWrapper>
  );
}

/**
 * The content takes the free height and centres itself in it, which keeps the button and the link
 * to the guide at the lower end of the card.
 */
const useStyles = makeStyles(({ spacing }) => ({
  content: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s6,
  },
  text: { textAlign: 'center' },
  button: { width: '100%' },
  guide: { alignSelf: 'center', marginTop: spacing.s4, marginBottom: 64 },
}));
