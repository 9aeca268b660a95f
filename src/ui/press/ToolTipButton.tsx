/*
 * Wraps ZUIIconButton as a small info button, filling in an icon, a translated name and a test ID
 * where the caller gives none. The press itself is left to the caller.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/info';
import { useTranslations } from '@/localisation/context';
import type { IconSource, ZUIIconProps } from '@/ui/surfaces/ZUIIcon';
import { tooltipTestIDs } from '@/ui/testIds';

import type { PressHandler } from './AnimatedRipple';
import { ZUIIconButton } from './ZUIIconButton';

const Tooltip = createIcon(regular, phosphor);

interface ToolTipButtonProps {
  onPress?: PressHandler;
  /** Says what is explained. */
  'aria-label'?: string;
  icon?: IconSource;
  iconColor?: ZUIIconProps['color'];
  /**
   * These reach the icon last, so a colour or size in them wins over iconColor and the 16 below.
   */
  iconProps?: ZUIIconProps;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The small icon beside a term that explains it. */
export function ToolTipButton({
  'aria-label': label,
  icon = Tooltip,
  testID = tooltipTestIDs.TOOLTIP_CTA,
  ...rest
}: ToolTipButtonProps) {
  const { general } = useTranslations();
  // With 10 points of hitSlop on each side, the 16 point icon reacts within 36.
  return (
    <ZUIIconButton
      {...rest}
      aria-label={label ?? general.learn_more_cta}
      icon={icon}
      size={16}
      testID={testID}
      hitSlop={10}
    />
  );
}
