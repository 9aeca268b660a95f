import type { TextStyle, ViewStyle } from 'react-native';

import { getColor, spacing } from '@/ui/theme/appTheme';
import { legacyColors } from '@/ui/theme/legacyColors';

export type Direction = 'row' | 'column';

interface ContainerLook {
  isThemeDark?: boolean;
  hasLabel?: boolean;
  direction?: Direction;
}

export const getRadioContainerStyles = ({
  isThemeDark = false,
  hasLabel = false,
  direction = 'column',
}: ContainerLook) =>
  ({
    label: {
      marginTop: 35,
      lineHeight: 27,
      maxWidth: '90%',
      color: isThemeDark ? legacyColors.WHITE_NINE : legacyColors.COD_GRAY,
    },
    options: {
      flexDirection: direction,
      flexWrap: direction === 'row' ? 'wrap' : 'nowrap',
      marginTop: hasLabel ? 15 : 0,
      marginLeft: 10,
    },
    error: { marginTop: spacing.s },
  }) satisfies Record<string, TextStyle>;

export interface RadioColors {
  /** Colours as references such as "BT.1", or as colours. */
  selectedCircleColor?: string;
  circleColor?: string;
  selectedTextColor?: string;
  textColor?: string;
}

interface InputLook extends RadioColors {
  direction?: Direction;
  disabled?: boolean;
  isSelected?: boolean;
  outerCircleWidth?: number;
  isThemeDark?: boolean;
}

/** Of one option. */
export function getRadioInputStyles({
  direction = 'column',
  disabled = false,
  isSelected = false,
  selectedCircleColor = legacyColors.RED_DAMASK,
  circleColor = legacyColors.DARK_GRAY,
  outerCircleWidth = 20,
  isThemeDark = false,
  selectedTextColor = 'BT.1',
  textColor = legacyColors.SPINDLE,
}: InputLook) {
  const isRow = direction === 'row';
  const ring = isSelected ? selectedCircleColor : circleColor;
  const onDark = isSelected ? selectedTextColor : textColor;
  const onLight = isSelected ? legacyColors.COD_GRAY : legacyColors.DARK_GRAY;
  const gap: ViewStyle = isRow ? { marginRight: 20 } : { marginBottom: 20 };
  return {
    option: {
      ...gap,
      flexDirection: 'row',
      alignItems: isRow ? 'center' : 'flex-start',
      marginLeft: -8,
    },
    outerCircle: {
      width: outerCircleWidth,
      height: outerCircleWidth,
      alignItems: 'center',
      justifyContent: 'center',
      marginTop: isRow ? 0 : 5,
      marginRight: 10,
      borderWidth: 1,
      borderRadius: outerCircleWidth / 2,
      borderColor: getColor(disabled ? 'N.7' : ring),
    },
    innerCircle: {
      width: 7,
      height: 7,
      borderRadius: 3.5,
      backgroundColor: getColor(selectedCircleColor),
    },
    label: {
      maxWidth: '90%',
      marginTop: isRow ? 0 : 5,
      color: getColor(isThemeDark ? onDark : onLight),
    },
  } satisfies Record<string, TextStyle>;
}
