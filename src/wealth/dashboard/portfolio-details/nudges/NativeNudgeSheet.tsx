/*
 * Lays out a nudge's content: title and bullet points first, then a picture, a video and a link
 * where the content has them. It keeps no state about being open; closing and link presses are
 * reported to the owner, and the link itself is followed through useOpenNudgeLink.
 */
import { View } from 'react-native';

import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { numbered } from '@/services/analytics/eventTable';
import { logEvent } from '@/services/analytics/logEvent';
import type { PortfolioNudge } from '@/store/portfolio/records';
import { AppImage } from '@/ui/images/AppImage';
import { SheetTitleBar } from '@/ui/modals/SheetTitleBar';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { BulletList } from '@/ui/text/BulletList';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { NudgeVideo } from './NudgeVideo';
import { useOpenNudgeLink } from './useOpenNudgeLink';

const testIds = addPackage({
  CONTAINER: 'container',
  BULLET_POINTS: 'bullet_points',
  IMAGE: 'image',
  VIDEO: 'video',
  CTA: 'cta',
});

/** The pictures are made for this ground, in either theme. */
const IMAGE_GROUND = '#040d1a';

export interface NativeNudgeSheetProps {
  nudge?: PortfolioNudge;
  portfolioType: string;
  onDismiss: () => void;
  /**
   * Called before the link is opened, in addition to the navigation that the sheet starts itself.
   */
  onLinkPress: () => void;
}

/** What a nudge has to say at length. */
export function NativeNudgeSheet({
  nudge,
  portfolioType,
  onDismiss,
  onLinkPress,
}: NativeNudgeSheetProps) {
  const styles = useStyles();
  const openLink = useOpenNudgeLink();
  // This return has to stay below the hooks: a nudge may arrive on a later render, and React needs
  // the same hooks in the same order each time.
  if (!nudge?.nudgeContent) return null;
  const { title, bulletPoints, imageUrl, videoUrl, ctaText, ctaLink } = nudge.nudgeContent;

  // The owner hears of the press first, so a sheet that closes on it is already told to go when
  // the next screen opens.
  const followLink = () => {
    onLinkPress();
    openLink(ctaLink, title);
    logEvent(
      'portfolio_details_button_clicks',
      'nudge_cta_click',
      numbered(nudge.nudgeType, portfolioType),
      'Nudge call to action click',
    );
  };
  // The link needs both a text and an address; one alone draws nothing. The video is keyed by its
  // address, so a different video mounts a new player with its loader instead of inheriting the
  // ready state of the last.
  return (
    <View testID={testIds.CONTAINER} style={styles.sheet}>
      <View style={styles.inset}>
        <SheetTitleBar title={title} variant="Price4-Reg" onClose={onDismiss} />
        <View testID={testIds.BULLET_POINTS}>
          <BulletList variant="Body2-Reg" color="B01" lines={bulletPoints ?? []} />
        </View>
      </View>
      {Boolean(imageUrl) && (
        <View testID={testIds.IMAGE} style={styles.picture}>
          <AppImage source={{ uri: imageUrl }} contentFit="cover" style={styles.grows} />
        </View>
      )}
      {videoUrl ? <NudgeVideo key={videoUrl} url={videoUrl} testID={testIds.VIDEO} /> : null}
      {Boolean(ctaText && ctaLink) && (
        <AnimatedRipple
          role="link"
          aria-label={undefined}
          testID={testIds.CTA}
          style={[styles.inset, styles.link]}
          onPress={followLink}
        >
          <ZUITextView variant="Sub3-Semi" color="B07" style={styles.grows}>
            {ctaText}
          </ZUITextView>
          <ZUIIcon source={ArrowRight} size={20} color="B07" />
        </AnimatedRipple>
      )}
    </View>
  );
}

/**
 * The picture gets its height from its width: 330 across gives 175 down. The image only fills that
 * box, so the ratio is what gives it any height.
 */
const useStyles = makeStyles(({ spacing }) => ({
  sheet: { gap: spacing.s4, paddingVertical: spacing.s6 },
  inset: { paddingHorizontal: spacing.s6 },
  grows: { flex: 1 },
  picture: { width: '100%', aspectRatio: 66 / 35, backgroundColor: IMAGE_GROUND },
  link: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
}));
