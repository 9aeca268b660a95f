import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { copyText } from '@/platform/clipboard';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName, TypescaleKey } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { ic_copy_fill } from './icons';
import { useBottomToast } from './useBottomToast';

const testIds = addPackage({ COPY: 'copy' });

interface PortfolioCodeProps {
  value: string;
  onCopy?: (value: string) => void;
  showIcon?: boolean;
  icon?: IconComponent;
  iconPosition?: 'start' | 'end';
  iconSize?: number;
  iconColor?: ColorName;
  iconStyle?: StyleProp<ViewStyle>;
  textVariant?: TypescaleKey;
  textColor?: ColorName;
  style?: StyleProp<ViewStyle>;
}

/** The reference of a portfolio for bank transfers. A press copies it. */
export function PortfolioCode({
  value,
  onCopy,
  showIcon = true,
  icon = ic_copy_fill,
  iconPosition = 'end',
  iconSize = 16,
  iconColor = 'B03',
  iconStyle,
  textVariant = 'Caption1-Semi',
  textColor = 'B03',
  style,
}: PortfolioCodeProps) {
  const styles = useStyles();
  const texts = useTranslations().grouped_portfolio_details_screen;
  const toast = useBottomToast();
  const copy = async () => {
    if (!(await copyText(value))) return;
    onCopy?.(value);
    toast('Portfolio code copied');
  };
  return (
    <AnimatedRipple
      role="button"
      aria-label={interpolate(texts.copy_code_label, { code: value })}
      hitSlop={4}
      showRipple={false}
      style={[styles.code, iconPosition === 'start' && styles.reversed, style]}
      onPress={copy}
    >
      <ZUITextView variant={textVariant} color={textColor} upperCase testID={testIds.COPY}>
        {value}
      </ZUITextView>
      {showIcon && (
        <View style={iconStyle}>
          <ZUIIcon source={icon} size={iconSize} color={iconColor} />
        </View>
      )}
    </AnimatedRipple>
  );
}

interface PortfolioCodeRowProps extends Pick<
  PortfolioCodeProps,
  'value' | 'showIcon' | 'style' | 'onCopy' | 'iconStyle' | 'icon'
> {
  textLabel: string;
}

export function PortfolioCodeRow({ textLabel, ...code }: PortfolioCodeRowProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <ZUITextView variant="Caption1-Reg" color="B03">
        {textLabel}
      </ZUITextView>
      <PortfolioCode {...code} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  code: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  reversed: { flexDirection: 'row-reverse' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
}));
