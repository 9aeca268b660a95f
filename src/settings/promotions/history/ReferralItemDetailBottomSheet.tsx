/*
 * Shows the rewards of one code in a bottom sheet, each with its title, status, description,
 * reward type and, if given, expiry date. The parent controls it through promoData alone: a promo
 * opens the sheet and undefined closes it. The content is drawn from local state that holds the
 * last promo, so it outlives the parent's reset. describeStatus puts the status codes into words,
 * and StatusText applies their colour to the letters or to a dot, depending on the theme.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Cancel } from '@/forms-charts/icons/Cancel';
import { useTranslations } from '@/localisation/context';
import { getUtcDate } from '@/localisation/dates';
import { Interpolate, interpolateOrPlain } from '@/localisation/interpolate';
import type { Promo } from '@/store/user/records';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { getColor } from '@/ui/theme/appTheme';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { getUserPromoStatusColors } from './getUserPromoStatusColors';
import { describeStatus, type StatusDescriptions } from './historyRows';
import { StatusText } from './StatusText';
import { testIDs } from './testIds';

/** Of the words that the server marks. On white paper they are dark enough to be read. */
const highlightColors = {
  light: { description: getColor('F.5'), expiry: getColor('N.14') },
  dark: { description: getColor('BT.8'), expiry: getColor('BT.8') },
};

interface ReferralItemDetailBottomSheetProps {
  /**
   * Its presence is the visibility; there is no other flag.
   */
  promoData?: Promo;
  promoStatusDescription: StatusDescriptions;
  /**
   * Called by the close button and by the sheet's own dismissal. It must clear promoData, because
   * nothing in here closes the sheet.
   */
  hideInfoModal: () => void;
  testID?: string;
}

/** Where each reward of a code stands. */
export function ReferralItemDetailBottomSheet({
  promoData,
  promoStatusDescription,
  hideInfoModal,
  testID,
}: ReferralItemDetailBottomSheetProps) {
  const styles = useStyles();
  const { general, referral_history_screen: texts } = useTranslations();
  const { isDark } = useTheme();
  // Looked up by the raw status code. A status without a colour gives undefined, and StatusText
  // then draws its text without a dot or tint.
  const statusColors = getUserPromoStatusColors(isDark ? 'dark' : 'light');
  // Light has separate colours for the description and the expiry line, while on dark the two are
  // the same.
  const highlight = highlightColors[isDark ? 'dark' : 'light'];
  // It is still read while the sheet closes.
  const [shown, setShown] = useState(promoData);
  // Setting state during render makes React render again at once, before it goes on to the
  // children. The comparison ends the loop, since `shown` equals promoData on the next pass. When
  // promoData becomes undefined the first test fails and the old promo stays. Opening A, closing,
  // then opening B leaves `shown` at A, A and B.
  if (promoData && promoData !== shown) setShown(promoData);

  // Visibility follows promoData and not `shown`, which is never cleared and would hold the sheet
  // open.
  return (
    <ZUIBottomSheet
      isVisible={promoData !== undefined}
      label={texts.bottom_sheet_header_caption}
      showTitleBar={false}
      testID={testID}
      header={
        <View style={styles.header}>
          <ZUITextView role="heading" variant="Price4-Reg">
            {texts.bottom_sheet_header_caption}
          </ZUITextView>
          <ZUIIconButton
            icon={Cancel}
            size={8}
            iconColor="B01"
            hitSlop={10}
            aria-label={general.close_cta}
            style={styles.close}
            onPress={hideInfoModal}
          />
        </View>
      }
      onDismiss={hideInfoModal}
    >
      {shown?.userPromoDetails?.map((reward, index) => {
        // Carries the name of the state and its meaning. The meaning is used only if the reward
        // has no description of its own: ACTIVE with an empty description shows the text held for
        // ACTIVE. For an undescribed status both are empty, so StatusText draws nothing, but the
        // reward's own description still appears.
        const status = describeStatus(promoStatusDescription, reward.status);
        return (
          <View
            // A code may bring the same reward twice.
            // oxlint-disable-next-line react/no-array-index-key
            key={index}
            testID={testIDs.PROMO_DETAIL_VIEW_SHEET_ITEM_TITLE}
            style={styles.reward}
          >
            <View style={styles.line}>
              <ZUITextView variant="Sub3-Semi" style={styles.wide}>
                {reward.title}
              </ZUITextView>
              <StatusText color={statusColors?.[reward.status]}>{status.displayText}</StatusText>
            </View>
            <View style={styles.line}>
              <ZUITextView color="B03" style={styles.wide}>
                {interpolateOrPlain(
                  reward.description || status.description,
                  {},
                  {
                    highlight: (
                      <ZUITextView variant="Sub3-Semi" style={{ color: highlight.description }} />
                    ),
                  },
                )}
              </ZUITextView>
              <ZUITextView variant="Caption1-Reg" color="B03">
                {reward.rewardType}
              </ZUITextView>
            </View>
            {reward.expiryDate && (
              <ZUITextView variant="Caption1-Reg" color="B03">
                <Interpolate
                  str={texts.details_modal.expiry_text}
                  values={{ date: getUtcDate(reward.expiryDate) }}
                  components={{
                    highlight: (
                      <ZUITextView variant="Caption1-Semi" style={{ color: highlight.expiry }} />
                    ),
                  }}
                />
              </ZUITextView>
            )}
          </View>
        );
      })}
    </ZUIBottomSheet>
  );
}

/**
 * `wide` gives the title and the description the room left beside the status and the reward type,
 * so long text wraps instead of pushing those out. The close button's radius of 12 is half its
 * side of 24, which makes it a circle.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: spacing.s4,
  },
  close: { width: 24, height: 24, borderRadius: 12, backgroundColor: colors.B06 },
  reward: {
    gap: spacing.s2,
    paddingVertical: spacing.s4,
    borderTopWidth: 1,
    borderColor: colors.B06,
  },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.s4 },
  wide: { flex: 1 },
}));
