/*
 * Lays out a header in one row: an optional back button, an optional icon, the title above the
 * subtitle, and a component at the right end. Parts that aren't given aren't drawn. It makes room
 * for the status bar itself and lets the texts take more lines when the user has large text.
 * `ZelAppBar` builds on it with its own identifiers.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CaretLeft } from '@/forms-charts/icons/CaretLeft';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { ZelIconButton } from '@/ui/press/ZelIconButton';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { topBarTestIds } from './testIds';
import { useBackLabel } from './useBackLabel';
import { useTopInset } from './useTopInset';

/**
 * Spread onto the title's text, so an entry may hold only props of `ZUITextView`. A subtitle
 * doesn't choose `withSubtitle` by itself; the caller passes that variant.
 */
const titles = {
  boldTitle: { variant: 'TitleWide-Bolder-Md', upperCase: true },
  normalTitle: { variant: 'Body-Bolder-Lg', upperCase: false },
  withSubtitle: { variant: 'Body-Bolder-Sm', upperCase: false },
} as const;

export interface ZelTopBarProps {
  /**
   * An empty string draws no heading, just as a missing title does.
   */
  title?: string;
  variant?: keyof typeof titles;
  icon?: IconSource;
  subTitle?: string;
  /** Brings the back button. */
  onBackPress?: () => void;
  /**
   * Its presence also changes how far the title's font may scale, since the two then share the
   * row.
   */
  rightComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Identifiers of the parts, for bars that look the same. */
  ids?: { BACK_ICON: string; TITLE: string; SUBTITLE?: string };
}

/** The second generation's header. */
export function ZelTopBar({
  title,
  variant = 'normalTitle',
  icon,
  subTitle,
  onBackPress,
  rightComponent,
  style,
  testID,
  ids = topBarTestIds,
}: ZelTopBarProps) {
  // Comes before `style` in the list, so a `marginTop` from the caller replaces it.
  const topInset = useTopInset();
  const backLabel = useBackLabel();
  const styles = useStyles();
  const isTextLarge = useLargeText();
  return (
    <View testID={testID} style={[styles.bar, { marginTop: topInset }, style]}>
      {onBackPress && (
        <ZelIconButton
          size="large"
          type="material"
          variant="tertiary"
          icon={CaretLeft}
          aria-label={backLabel}
          testID={ids.BACK_ICON}
          containerStyle={styles.back}
          onPress={onBackPress}
        />
      )}
      <View style={styles.content}>
        {icon && <ZUIIcon source={icon} size={32} />}
        <View style={styles.titles}>
          {Boolean(title) && (
            <ZUITextView
              role="heading"
              {...titles[variant]}
              color="materialOnSurface"
              numberOfLines={isTextLarge ? 3 : 1}
              maxFontSizeMultiplier={
                rightComponent ? textScaling.tabBarAndBadge : textScaling.controlLabel
              }
              adjustsFontSizeToFit
              minimumFontScale={0.7}
              testID={ids.TITLE}
            >
              {title}
            </ZUITextView>
          )}
          {Boolean(subTitle) && (
            <ZUITextView
              variant="LabelCaps-Bolder-Sm"
              color="materialOnSurface"
              numberOfLines={isTextLarge ? 2 : 1}
              testID={'SUBTITLE' in ids ? ids.SUBTITLE : undefined}
            >
              {subTitle}
            </ZUITextView>
          )}
        </View>
      </View>
      {rightComponent && <View style={styles.end}>{rightComponent}</View>}
    </View>
  );
}

/**
 * The back button's negative margin takes back part of the bar's padding, and its right margin
 * restores the same distance before the title. The content takes the free width, which pushes the
 * right component to the end.
 */
const useStyles = makeStyles(({ spacing }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: 48,
    paddingHorizontal: spacing.s4,
  },
  back: { marginLeft: -spacing.s3, marginRight: spacing.s3 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  titles: { flexShrink: 1 },
  end: { marginLeft: spacing.s3 },
}));
