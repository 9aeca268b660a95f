/*
 * Builds a labelled button on `BaseButton`. The size picks height, padding, gap, icon size and
 * text variant from one table, and the base hands a content colour to the render function, which
 * gives it to icon or spinner and label alike. Layout styles from the caller come last and win.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { Spinner } from '@/ui/surfaces/Spinner';
import { TextView } from '@/ui/text/TextView';
import { textScaling, type TypescaleKey } from '@/ui/theme/tokens';

import { BaseButton, type BaseButtonProps, testIDs } from './BaseButton';

export interface ZelButtonProps extends Omit<BaseButtonProps, 'children' | 'aria-label'> {
  /** Only where the label alone doesn't say what happens. */
  'aria-label'?: string;
  /** The label, written as an action. */
  children: ReactNode;
  size?: keyof typeof sizes;
  leftIcon?: IconComponent;
  /**
   * Replaces the text variant of the size; height and padding still follow `size`.
   */
  textVariant?: TypescaleKey;
  labelStyle?: StyleProp<TextStyle>;
}

const sizes = {
  small: { minHeight: 32, padding: 12, gap: 4, icon: 12, text: 'Caption1-Semi' },
  medium: { minHeight: 40, padding: 18, gap: 6, icon: 14, text: 'Sub3-Semi' },
  large: { minHeight: 48, padding: 24, gap: 8, icon: 20, text: 'Sub3-Semi' },
} as const;

/** A text button of the second generation. */
export function ZelButton({
  children,
  size = 'large',
  leftIcon: LeftIcon,
  textVariant,
  labelStyle,
  showLoader = false,
  disabled = false,
  containerStyle,
  contentStyle,
  ...rest
}: ZelButtonProps) {
  // At 'large' without an icon, the spinner and its gap need 20 + 8 = 28, so each side gives up 14
  // and the padding falls from 24 to 10. With a left icon nothing is taken off, as the spinner
  // fills the icon's place. A 'plain' button has no side padding to give and does grow.
  const { minHeight, padding, gap, icon, text } = sizes[size];
  // The spinner takes its room from the margins, so that the button keeps its width.
  const margin = showLoader && !LeftIcon ? padding - (icon + gap) / 2 : padding;
  // The undefined `aria-label` stands before the spread, so that one from the caller replaces it.
  return (
    <BaseButton
      aria-label={undefined}
      {...rest}
      showLoader={showLoader}
      disabled={disabled && !showLoader}
      containerStyle={[{ minHeight, borderRadius: 8 }, containerStyle]}
      contentStyle={[
        { gap, paddingVertical: 4, paddingHorizontal: rest.variant === 'plain' ? 0 : margin },
        contentStyle,
      ]}
    >
      {({ contentColor }) => (
        <>
          {showLoader ? (
            <Spinner testID={testIDs.LOADER} color={contentColor} size={icon} />
          ) : (
            LeftIcon && <LeftIcon width={icon} color={contentColor} />
          )}
          <TextView
            variant={textVariant ?? text}
            maxFontSizeMultiplier={textScaling.controlLabel}
            style={[{ color: contentColor, textAlign: 'center', flexShrink: 1 }, labelStyle]}
          >
            {children}
          </TextView>
        </>
      )}
    </BaseButton>
  );
}
