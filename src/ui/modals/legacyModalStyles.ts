/*
 * Builds the styles of the older pop-ups, one function for each part: frame and backdrop, header,
 * content and footer. The theme decides only the frame's colours; spacing and corners are the same
 * in all themes. The functions share no state, so their order doesn't matter.
 */
import type { ViewStyle } from 'react-native';

import { getColor, spacing } from '@/ui/theme/appTheme';
import type { AppSupportedThemes } from '@/ui/theme/useAppTheme';

const looks: Record<AppSupportedThemes, { backdrop: string; body: string }> = {
  light: { backdrop: 'rgba(1, 1, 1, 0.38)', body: 'N.1' },
  dark: { backdrop: 'rgba(1, 1, 1, 0.7)', body: 'B.6' },
  at: { backdrop: 'rgba(1, 1, 1, 0.3)', body: '#3D56F0' },
};

/**
 * Body and header both take these: a header given a background would otherwise show square corners
 * over the rounded body.
 */
const corners = { borderTopLeftRadius: 8, borderTopRightRadius: 8 };

const InsetOptions = { TOP: 'top', BOTTOM: 'bottom', LEFT: 'left', RIGHT: 'right' } as const;
export type Insets = Partial<Record<'top' | 'bottom' | 'left' | 'right', number>>;

export const getModalStyles = ({
  modalTheme,
  backdropColor,
}: {
  modalTheme: AppSupportedThemes;
  /**
   * An empty string counts as none, and the theme's backdrop stays.
   */
  backdropColor?: string;
}) => ({
  backdrop: backdropColor || looks[modalTheme].backdrop,
  body: { ...corners, backgroundColor: getColor(looks[modalTheme].body) } satisfies ViewStyle,
});

export const getHeaderStyles = () => ({
  header: { ...corners, padding: spacing.l } satisfies ViewStyle,
});

/**
 * A child that isn't the first has no padding above it. Long content shrinks here instead of
 * pushing the footer out.
 */
export const getBodyStyles = ({ isFirstChild }: { isFirstChild: boolean }) => ({
  body: {
    flexShrink: 1,
    paddingHorizontal: spacing.l,
    paddingTop: isFirstChild ? spacing.l : 0,
  } satisfies ViewStyle,
});

export const getFooterStyles = ({
  childCount,
  insets = {},
}: {
  /**
   * A single child fills the row; otherwise the slots keep their own width and space-between
   * spreads them.
   */
  childCount: number;
  /**
   * Become margins outside the footer's padding. A side left out counts as 0.
   */
  insets?: Insets;
}) => ({
  footer: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: spacing.l,
    marginTop: insets[InsetOptions.TOP] ?? 0,
    marginBottom: insets[InsetOptions.BOTTOM] ?? 0,
    marginLeft: insets[InsetOptions.LEFT] ?? 0,
    marginRight: insets[InsetOptions.RIGHT] ?? 0,
  } satisfies ViewStyle,
  slot: {
    flex: childCount === 1 ? 1 : undefined,
    alignItems: 'center',
    justifyContent: 'center',
  } satisfies ViewStyle,
});
