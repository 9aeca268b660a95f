/*
 * Draws one nudge as a card to press, with an icon tile, its texts and a caret. The nudge's type
 * picks the icon and, for an alert, the colours, while the presence of a title decides how the
 * subtitle looks.
 */
import { View } from 'react-native';

import { NudgeType } from '@/constants/wealth';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { createIcon, type IconComponent, phosphor } from '@/forms-charts/icons/createIcon';
import { Information } from '@/forms-charts/icons/Information';
import * as question from '@/forms-charts/icons/phosphor/question';
import * as scales from '@/forms-charts/icons/phosphor/scales';
import { Plus } from '@/forms-charts/icons/Plus';
import { WarningTriangle } from '@/forms-charts/icons/WarningTriangle';
import type { PortfolioNudge } from '@/store/portfolio/records';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/**
 * The map is partial because a nudge's type may have no entry; the card then shows the information
 * icon. The icons are created once, outside the component, since a new component type on each
 * render would make React mount them afresh.
 */
const ICONS: Partial<Record<string, IconComponent>> = {
  [NudgeType.REBALANCE]: createIcon(scales.regular, phosphor),
  [NudgeType.QUESTION]: createIcon(question.regular, phosphor),
  [NudgeType.ALERT]: WarningTriangle,
  [NudgeType.TOPUP]: Plus,
};

/** Points the customer to something about a portfolio. */
export function NativeNudge({
  nudgeType,
  nudgeTitle,
  nudgeSubTitle,
  onPress,
}: PortfolioNudge & { onPress?: () => void }) {
  const styles = useStyles();
  const isAlert = nudgeType === NudgeType.ALERT;
  // Without a title the subtitle takes its place: it is drawn in Sub3-Semi and B01 and may run to
  // three lines instead of two. Boolean() turns an empty title into false, as a bare string
  // outside a text element is an error in React Native.
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      style={[styles.card, isAlert && styles.alert]}
      onPress={onPress}
    >
      <View style={styles.tile}>
        <ZUIIcon
          source={ICONS[nudgeType] ?? Information}
          size={20}
          color={isAlert ? 'G04' : 'B07'}
        />
      </View>
      <View style={styles.texts}>
        {Boolean(nudgeTitle) && (
          <ZUITextView variant="Sub3-Semi" numberOfLines={2}>
            {nudgeTitle}
          </ZUITextView>
        )}
        <ZUITextView
          variant={nudgeTitle ? 'Caption1-Reg' : 'Sub3-Semi'}
          color={nudgeTitle ? 'B03' : 'B01'}
          numberOfLines={nudgeTitle ? 2 : 3}
        >
          {nudgeSubTitle}
        </ZUITextView>
      </View>
      <ZUIIcon source={CaretRight} size={16} color="B03" />
    </AnimatedRipple>
  );
}

/**
 * The texts take the width left between tile and caret, so long ones wrap instead of pushing the
 * caret out.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    minHeight: 100,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    borderRadius: radius.m,
    backgroundColor: colors.primaryContainerLow,
  },
  alert: { backgroundColor: colors.G03 },
  tile: { padding: 10, borderRadius: radius.m, backgroundColor: colors.W02 },
  texts: { flex: 1, gap: spacing.s1 },
}));
