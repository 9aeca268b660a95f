/*
 * Lays out the common frame of a summary card: a header with title and icons, a body, and a footer
 * if there is text for it. A press on the card or on the expand icon runs the same callback. The
 * tooltip is separate from that: its icon opens a sheet whose open state is held here. Since the
 * card sets its theme scope further down, this component has to look up its own colours
 * explicitly.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ArrowsExpand } from '@/forms-charts/icons/ArrowsExpand';
import { useTranslations } from '@/localisation/context';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { InfoPopup } from '@/ui/modals/InfoPopup';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { AppText } from '@/ui/text/AppText';
import { darkTheme, makeStyles, useTheme } from '@/ui/theme/useTheme';
import { ToolTipIcon } from '@/wealth/catalogue/landing/ToolTipIcon';

import { CardContainer } from './CardContainer';

interface CardProps {
  title: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** Without it there is no footer, whatever its picture. */
  footerText?: string;
  /**
   * The empty string is allowed for callers without a picture, and is turned into undefined before
   * it reaches the icon.
   */
  footerImage?: IconSource | '';
  /**
   * False does not force a light theme on the styles here; they then follow the theme in force.
   */
  isThemeDark?: boolean;
  titleIcon?: IconSource;
  /**
   * Without it the expand button has neither a handler nor a label.
   */
  onPress?: () => void;
  /**
   * This flag alone decides whether the icon and the sheet exist; tooltipText is only what the
   * sheet says.
   */
  showTooltip?: boolean;
  tooltipText?: string;
}

/** A card of a summary, which opens the page that tells more. */
export function Card({
  title,
  style,
  children,
  footerText,
  footerImage,
  isThemeDark = false,
  titleIcon,
  onPress,
  showTooltip = false,
  tooltipText,
}: CardProps) {
  // The hooks below run outside the scope that CardContainer sets up, so they would miss a dark
  // card on a light page unless the theme is handed to them.
  const theme = isThemeDark ? darkTheme : undefined;
  const styles = useStyles({ theme });
  const { colors } = useTheme(theme);
  const { general } = useTranslations();
  const [isTooltipOpen, openTooltip, closeTooltip] = useBooleanState();
  // Drops the press event, and stays undefined without a callback, which the label of the expand
  // button relies on.
  const open = onPress && (() => onPress());
  // The container gets no role and leaves the keyboard order, so that the card is not announced or
  // focused twice. Its props override the defaults in CardContainer.
  return (
    <>
      <CardContainer
        isThemeDark={isThemeDark}
        role="none"
        tabIndex={-1}
        onPress={open}
        style={style}
      >
        <View style={styles.header}>
          <View style={styles.titleRow}>
            <AppText role="heading" variant="subtitle2" color={colors.B01} style={styles.title}>
              {title}
            </AppText>
            <ZUIIcon source={titleIcon} width={11} height={15} />
            {showTooltip && (
              <AnimatedRipple
                role="button"
                aria-label={`${general.learn_more_cta}: ${title}`}
                borderless
                onPress={openTooltip}
              >
                <ToolTipIcon />
              </AnimatedRipple>
            )}
          </View>
          {/* Stands for the whole card to keyboards and screen readers. */}
          <AnimatedRipple
            role="button"
            aria-label={open && `${general.view_more_cta}: ${title}`}
            borderless
            onPress={open}
          >
            <ZUIIcon source={ArrowsExpand} size={16} color="B07" />
          </AnimatedRipple>
        </View>
        <View style={styles.body}>{children}</View>
        {footerText ? (
          <View style={styles.footer}>
            <ZUIIcon source={footerImage || undefined} width={38} height={48} />
            <AppText variant="caption1" color={colors.B01} style={styles.title}>
              {footerText}
            </AppText>
          </View>
        ) : null}
      </CardContainer>
      {/* Outside the card: a press in the sheet would reach it. */}
      {showTooltip && (
        <InfoPopup
          visible={isTooltipOpen}
          caption={title}
          theme={isThemeDark ? 'dark' : 'light'}
          onDismiss={closeTooltip}
        >
          <AppText variant="body2" color={colors.B01}>
            {tooltipText}
          </AppText>
        </InfoPopup>
      )}
    </>
  );
}

/**
 * The title row takes the free width, which pushes the expand icon to the far edge. The title may
 * shrink, so a long one wraps and leaves room for the icons. The lower radii of the footer repeat
 * the card's radius of 6, so its coloured band follows the corners.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s4, padding: spacing.s4 },
  titleRow: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  title: { flexShrink: 1 },
  body: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s4 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
    borderBottomLeftRadius: 6,
    borderBottomRightRadius: 6,
    backgroundColor: colors.B06,
  },
}));
