/*
 * Draws a navy screen header with an optional back button and title at the start, and the caller's
 * own elements and the developer menu button at the end. Everything inside is rendered under the
 * dark theme, except that the title texts name the light theme themselves. A caller can replace
 * the title block with `renderTitle` and the back action with `goBack`.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path } from 'react-native-svg';

import type { IconProps } from '@/forms-charts/icons/createIcon';
import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { DevMenuButton } from '@/ui/press/DevMenuButton';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName } from '@/ui/theme/tokens';
import { textScaling } from '@/ui/theme/tokens';
import { darkTheme, lightTheme, makeStyles, ThemeProvider } from '@/ui/theme/useTheme';

import { useBackLabel } from './useBackLabel';
import { useTopInset } from './useTopInset';

const testIds = addPackage({ TITLE: 'title', BACK_BUTTON: 'header_back_button' });

/** Without the status bar. */
const HEIGHT = 56;

export interface NavigationBarProps {
  title?: string;
  subtitle?: string;
  /** Takes the place of title and subtitle. */
  renderTitle?: (title?: string) => ReactNode;
  showBackButton?: boolean;
  /** Called by the back button instead of the navigator's back. */
  goBack?: () => void;
  /**
   * A colour name looked up in the light theme. It colours the title alone; the subtitle keeps its
   * own colour.
   */
  titleColor?: ColorName;
  backIconColor?: string;
  /** Right of the title, before `actionComponent`. */
  children?: ReactNode;
  /**
   * Rendered after `children` and before the developer menu button.
   */
  actionComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The first generation's screen header, navy in both themes. */
export function NavigationBar({
  title,
  subtitle,
  renderTitle,
  showBackButton = false,
  goBack,
  titleColor = 'B05',
  backIconColor,
  children,
  actionComponent,
  style,
  testID,
}: NavigationBarProps) {
  // Needs a navigation container around the bar, even when `goBack` is given or no back button is
  // shown.
  const navigation = useNavigation();
  const topInset = useTopInset();
  const backLabel = useBackLabel();
  // Called outside the provider rendered below, so the dark theme set there reaches the child
  // components but not this call.
  const styles = useStyles();
  // `renderTitle` is called even when there is no title, and has to cope with undefined. It
  // receives no subtitle, so one that is passed along with it isn't shown. `style` comes last and
  // may override the height and the inset's padding.
  return (
    <ThemeProvider theme={darkTheme}>
      <View
        testID={testID}
        style={[styles.bar, { minHeight: topInset + HEIGHT, paddingTop: topInset }, style]}
      >
        <View style={styles.start}>
          {showBackButton && (
            <ZUIIconButton
              icon={Chevron}
              iconWidth={9}
              iconHeight={12}
              iconColor={backIconColor}
              aria-label={backLabel}
              testID={testIds.BACK_BUTTON}
              style={styles.back}
              onPress={goBack ?? navigation.goBack}
            />
          )}
          {renderTitle ? (
            renderTitle(title)
          ) : (
            <Title title={title} subtitle={subtitle} color={titleColor} />
          )}
        </View>
        {children}
        {actionComponent}
        <DevMenuButton />
      </View>
    </ThemeProvider>
  );
}

/** Narrower than the carets of the icon set. */
const Chevron = ({ color, ...rest }: IconProps) => (
  <SVGExt viewBox="0 0 9 12" {...rest}>
    <Path d="M7.4.2 8.8 1.6 4.2 6l4.6 4.4-1.4 1.4L1.2 6Z" fill={color} />
  </SVGExt>
);

interface TitleProps {
  title?: string;
  subtitle?: string;
  color: ColorName;
}

/**
 * Large text gets more lines, three for the title and two for the subtitle, where normal text has
 * one each. The title may also shrink to 70% of its size to fit before it is cut off; the subtitle
 * keeps its size.
 */
function Title({ title, subtitle, color }: TitleProps) {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  // A subtitle without a title is dropped as well.
  if (!title) return null;
  return (
    <View style={[styles.titles, Boolean(subtitle) && styles.twoLines]}>
      {/* The names of the colours mean those of the light theme, made for a navy bar. */}
      <ZUITextView
        role="heading"
        theme={lightTheme}
        variant="Label1-Wide"
        upperCase
        color={color}
        numberOfLines={isTextLarge ? 3 : 1}
        maxFontSizeMultiplier={textScaling.controlLabel}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        testID={testIds.TITLE}
      >
        {title}
      </ZUITextView>
      {Boolean(subtitle) && (
        <ZUITextView
          theme={lightTheme}
          variant="Sub3-Semi"
          color="B05"
          numberOfLines={isTextLarge ? 2 : 1}
          testID={testIds.TITLE}
        >
          {subtitle}
        </ZUITextView>
      )}
    </View>
  );
}

/**
 * The row is aligned to its lower edge, so a bar taller than its content leaves the spare room on
 * top. `start` takes the free width and pushes the other elements to the right; `titles` may
 * shrink, so a long title gives way to the back button. The negative margin lets two lines reach
 * into the bottom padding.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingLeft: spacing.s4,
    paddingRight: spacing.s6,
    paddingBottom: spacing.s5,
    backgroundColor: colors.header,
  },
  start: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  back: { marginRight: spacing.s2 },
  titles: { flexShrink: 1 },
  /** Else the first line would stand in the status bar. */
  twoLines: { marginBottom: -spacing.s2 },
}));
