import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { InformationFilled } from '@/forms-charts/icons/InformationFilled';
import { WarningCircleFilled } from '@/forms-charts/icons/WarningCircleFilled';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

const looks = {
  error: { icon: WarningCircleFilled, ground: 'R01', ink: 'R02' },
  info: { icon: InformationFilled, ground: 'B05', ink: 'B01' },
} as const;

interface MessageProps {
  variant: keyof typeof looks;
  title?: string;
  description: string;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A notice in a tinted box. */
export function Message({ variant, title, description, children, style, testID }: MessageProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { icon, ground, ink } = looks[variant];
  return (
    <View testID={testID} style={[styles.box, { backgroundColor: colors[ground] }, style]}>
      <ZUIIcon source={icon} size={20} color={ink} />
      <View style={styles.texts}>
        {Boolean(title) && (
          <ZUITextView variant="Sub3-Semi" color={ink}>
            {title}
          </ZUITextView>
        )}
        <ZUITextView variant="Caption1-Reg" color={ink}>
          {description}
        </ZUITextView>
        {children}
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ radius, spacing }) => ({
  box: { flexDirection: 'row', gap: spacing.s3, padding: spacing.s3, borderRadius: radius.m },
  texts: { flex: 1, gap: spacing.s1 },
}));
