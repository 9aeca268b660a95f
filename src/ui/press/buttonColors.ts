/*
 * Turns a button's type, variant and disabled state into names of theme colours. It gives names
 * rather than values, so the caller can look them up in whichever theme applies. A table holds
 * four names for each type, and the variant decides which of them are used.
 */
import type { ColorName } from '@/ui/theme/tokens';

/** Colour family of a button. `inverse` is for dark surfaces. */
export type ButtonType =
  | 'material'
  | 'primary'
  | 'secondary'
  | 'neutral'
  | 'positive'
  | 'critical'
  | 'warning'
  | 'inverse';

/** Emphasis: filled, outlined, bare, and bare without any margin of its own. */
export type ButtonVariant = 'primary' | 'secondary' | 'tertiary' | 'plain';

interface Family {
  /**
   * Used by the 'primary' variant alone, as is `onFill`.
   */
  fill: ColorName;
  onFill: ColorName;
  /**
   * Used by the 'secondary' variant alone.
   */
  outline: ColorName;
  /** On the page, for buttons without a fill. */
  text: ColorName;
}

const families: Record<ButtonType, Family> = {
  material: {
    fill: 'materialOnSurface',
    onFill: 'materialSurfaceBright',
    outline: 'neutralOutlineVariant',
    text: 'materialOnSurface',
  },
  primary: {
    fill: 'primaryPrimary',
    onFill: 'primaryOnPrimary',
    outline: 'primaryOutlineVariant',
    text: 'primaryOnSurface',
  },
  secondary: {
    fill: 'secondaryContainer',
    onFill: 'secondaryOnContainer',
    outline: 'secondaryOutline',
    text: 'secondaryOnContainer',
  },
  neutral: {
    fill: 'neutralNeutral',
    onFill: 'neutralOnNeutral',
    outline: 'neutralOutlineVariant',
    text: 'neutralOnSurface',
  },
  positive: {
    fill: 'systemPositivePositive',
    onFill: 'W01',
    outline: 'systemPositiveOutline',
    text: 'systemPositivePositive',
  },
  critical: {
    fill: 'systemCriticalCritical',
    onFill: 'W01',
    outline: 'systemCriticalCritical',
    text: 'systemCriticalCritical',
  },
  warning: {
    fill: 'systemWarningWarning',
    onFill: 'W01',
    outline: 'systemWarningWarning',
    text: 'systemWarningWarning',
  },
  inverse: {
    fill: 'etcWhiteFixed',
    onFill: 'primaryOnFixedVariant',
    outline: 'primaryFixedDim',
    text: 'etcWhiteFixed',
  },
};

/**
 * A `background` or `border` that is left out means that the variant has none.
 */
interface ButtonColors {
  background?: ColorName;
  border?: ColorName;
  content: ColorName;
}

export function buttonColors(
  type: ButtonType,
  variant: ButtonVariant,
  isDisabled: boolean,
): ButtonColors {
  // Disabled buttons drop the names of their family, so those of one variant look alike whatever
  // their type.
  const { fill, onFill, outline, text } = families[type];
  if (variant === 'primary') {
    return isDisabled
      ? { background: 'neutralContainerHigh', content: 'neutralNeutral' }
      : { background: fill, content: onFill };
  }
  const content = isDisabled ? 'neutralOutline' : text;
  // 'tertiary' and 'plain' end here with the same answer: an enabled 'critical' one gives only
  // `content: 'systemCriticalCritical'`. 'secondary' goes on and adds a border.
  if (variant !== 'secondary') return { content };
  return { border: isDisabled ? 'neutralOutlineVariant' : outline, content };
}
