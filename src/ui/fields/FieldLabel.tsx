import type { ReactNode } from 'react';
import { View } from 'react-native';

import { HelpFilled } from '@/forms-charts/icons/HelpFilled';
import { useTranslations } from '@/localisation/context';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import type { KitTextProps } from '@/ui/text/useTextProps';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

interface FieldLabelProps extends Omit<KitTextProps, 'onPress'> {
  text?: string;
  /** A press on the label leads to the field, as on any web page. */
  onPress?: () => void;
  onToolTipPress?: () => void;
  /** At the right end of the line. */
  end?: ReactNode;
}

export function FieldLabel({ text, onPress, onToolTipPress, end, ...textProps }: FieldLabelProps) {
  const { general } = useTranslations();
  const { colors } = useTheme();
  const styles = useStyles();
  if (!text && !onToolTipPress && !end) return null;
  return (
    <View style={styles.row}>
      <View style={styles.text} onStartShouldSetResponder={() => true} onResponderRelease={onPress}>
        <ZUITextView {...textProps}>{text}</ZUITextView>
      </View>
      {onToolTipPress && (
        <ZUIIconButton
          icon={HelpFilled}
          iconWidth={16}
          iconColor={colors.materialOutline}
          aria-label={general.learn_more_cta}
          onPress={onToolTipPress}
        />
      )}
      {end}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: spacing.s2,
  },
  text: { flexShrink: 1 },
}));
