import type { ComponentProps } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Cancel } from '@/forms-charts/icons/Cancel';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { useTranslations } from '@/localisation/context';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZelButton } from '@/ui/press/ZelButton';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUIIcon, type ZUIIconProps } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { DarkSurface } from './DarkSurface';

type ButtonType = ComponentProps<typeof ZelButton>['type'];

interface Tone {
  background: ColorName;
  /** Of the icon. */
  accent: ColorName;
  buttonCtaType: ButtonType;
}

const tones = {
  neutral: { background: 'neutralContainer', accent: 'neutralNeutral', buttonCtaType: 'neutral' },
  primary: {
    background: 'primaryContainerLow',
    accent: 'primaryPrimary',
    buttonCtaType: 'primary',
  },
  secondary: {
    background: 'secondaryContainer',
    accent: 'secondaryOnContainer',
    buttonCtaType: 'secondary',
  },
  positive: {
    background: 'systemPositiveContainerLow',
    accent: 'systemPositivePositive',
    buttonCtaType: 'positive',
  },
  warning: {
    background: 'secondaryContainer',
    accent: 'systemWarningWarning',
    buttonCtaType: 'warning',
  },
} satisfies Record<string, Tone>;

interface ZelBannerProps {
  primaryText: string;
  descriptionText?: string;
  tone?: keyof typeof tones;
  variant?: 'default' | 'strong';
  /** "inline" puts everything into one row. */
  layout?: 'full' | 'inline';
  font?: 'default' | 'small';
  icon?: ZUIIconProps['source'];
  iconColor?: ZUIIconProps['color'];
  /** Otherwise at most two lines, and three of the description. */
  showFullPrimaryText?: boolean;
  showFullDescription?: boolean;
  descriptionTextStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** The whole banner leads on, with an arrow at its end. */
  onNavCtaPress?: () => void;
  /** Brings a close button. */
  onCloseCtaPress?: () => void;
  onPrimaryButtonPress?: () => void;
  primaryButtonText?: string;
  onSecondaryButtonPress?: () => void;
  secondaryButtonText?: string;
  testID?: string;
}

/** A message of the second generation. */
export function ZelBanner(props: ZelBannerProps) {
  if (props.variant !== 'strong') return <BannerBody {...props} />;
  return <DarkSurface>{(background) => <BannerBody {...props} fill={background} />}</DarkSurface>;
}

interface BannerBodyProps extends ZelBannerProps {
  /** In place of the tone's background. */
  fill?: string;
}

function BannerBody({
  fill,
  primaryText,
  descriptionText,
  tone = 'neutral',
  variant = 'default',
  layout = 'full',
  font = 'default',
  icon,
  iconColor,
  showFullPrimaryText = false,
  showFullDescription = false,
  descriptionTextStyle,
  containerStyle,
  onNavCtaPress,
  onCloseCtaPress,
  testID,
  ...ctas
}: BannerBodyProps) {
  const { general } = useTranslations();
  const { colors } = useTheme();
  const styles = useStyles();
  const isTextLarge = useLargeText();
  const { background, accent } = tones[tone];
  const buttons = renderCTAs({ ...ctas, tone, variant, layout }, styles.buttons);
  return (
    <AnimatedRipple
      role="link"
      aria-label={undefined}
      testID={testID}
      onPress={onNavCtaPress}
      style={[
        styles.banner,
        layout === 'inline' && styles.inline,
        { backgroundColor: fill ?? colors[background] },
        containerStyle,
      ]}
    >
      {icon && <ZUIIcon source={icon} width={20} color={iconColor ?? accent} />}
      <View style={styles.body}>
        <ZUITextView
          variant={font === 'small' ? 'Body-Regular-Sm' : 'Body-Bolder-Md'}
          color="materialOnSurface"
          numberOfLines={showFullPrimaryText || isTextLarge ? undefined : 2}
        >
          {primaryText}
        </ZUITextView>
        {descriptionText && (
          <ZUITextView
            variant="Body-Regular-Sm"
            color="materialOnSurfaceVariant"
            numberOfLines={showFullDescription || isTextLarge ? undefined : 3}
            style={descriptionTextStyle}
          >
            {descriptionText}
          </ZUITextView>
        )}
        {layout === 'full' && buttons}
      </View>
      {layout === 'inline' && buttons}
      {onNavCtaPress && <ZUIIcon source={CaretRight} width={16} color={accent} />}
      {onCloseCtaPress && (
        <ZUIIconButton
          icon={Cancel}
          size={16}
          iconColor="materialOnSurfaceVariant"
          aria-label={general.close_cta}
          onPress={onCloseCtaPress}
        />
      )}
    </AnimatedRipple>
  );
}

type CtaProps = Pick<
  ZelBannerProps,
  | 'onPrimaryButtonPress'
  | 'primaryButtonText'
  | 'onSecondaryButtonPress'
  | 'secondaryButtonText'
  | 'variant'
  | 'layout'
> & { tone: keyof typeof tones };

/** The banner's buttons, each only with its handler. */
function renderCTAs(
  {
    onPrimaryButtonPress,
    primaryButtonText = '',
    onSecondaryButtonPress,
    secondaryButtonText = '',
    variant,
    layout,
    tone,
  }: CtaProps,
  style: ViewStyle,
) {
  if (!onPrimaryButtonPress && !onSecondaryButtonPress) return null;
  const { buttonCtaType } = tones[tone];
  const isPlain = layout === 'inline' && variant === 'strong';
  return (
    <View style={style}>
      {onPrimaryButtonPress && (
        <ZelButton
          size="small"
          type={buttonCtaType}
          variant="primary"
          onPress={onPrimaryButtonPress}
        >
          {primaryButtonText}
        </ZelButton>
      )}
      {onSecondaryButtonPress && (
        <ZelButton
          size="small"
          type={variant === 'default' ? buttonCtaType : 'neutral'}
          variant={isPlain ? 'tertiary' : 'secondary'}
          onPress={onSecondaryButtonPress}
        >
          {secondaryButtonText}
        </ZelButton>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ radius, spacing }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: spacing.s3,
    padding: spacing.s3,
    borderRadius: radius.m,
  },
  body: { flex: 1, gap: spacing.s1 },
  inline: { alignItems: 'center' },
  buttons: { flexDirection: 'row', gap: spacing.s2 },
}));
