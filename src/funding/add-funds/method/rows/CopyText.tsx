import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { copyText } from '@/platform/clipboard';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { REACH, testIds } from '@/ui/press/CopyText';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ic_copy_fill } from './icons';

interface CopyTextProps {
  value: string;
  textLabel?: string;
  /** What is copied, for screen readers. Without it they read the value. */
  name?: string;
  icon?: IconSource;
  iconStyle?: StyleProp<ViewStyle>;
  showIcon?: boolean;
  /** Off where rows stand so close that the press area would reach into the next one's. */
  hasWideReach?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The value is on the clipboard. The control itself says nothing. */
  onCopy?: (value: string) => void;
  testID?: string;
}

export function CopyText({
  value,
  textLabel,
  name,
  icon = ic_copy_fill,
  iconStyle,
  showIcon = true,
  hasWideReach = true,
  style,
  onCopy,
  testID = testIds.COPY,
}: CopyTextProps) {
  const styles = useStyles();
  const { general } = useTranslations();
  const label = textLabel ?? general.copy_cta;
  return (
    <AnimatedRipple
      role="button"
      aria-label={`${label} ${name ?? value}`}
      hitSlop={hasWideReach ? REACH : undefined}
      showRipple={false}
      scale={0.85}
      testID={testID}
      style={[styles.row, style]}
      onPress={async () => (await copyText(value)) && onCopy?.(value)}
    >
      {showIcon && (
        <ZUIIcon source={icon} size={18} color="B07" style={iconStyle} testID={testIds.COPY_ICON} />
      )}
      <ZUITextView upperCase variant="Label3-Wide" color="B07" testID={testIds.COPY_TEXT}>
        {label}
      </ZUITextView>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
}));
