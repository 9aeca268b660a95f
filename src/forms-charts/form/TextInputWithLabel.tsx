import type { ComponentProps, ComponentType } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZUIFormTextInput } from '@/ui/fields/ZUIFormTextInput';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

type InputProps = ComponentProps<typeof ZUIFormTextInput>;

interface TextInputWithLabelProps extends InputProps {
  title: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** One field among others: no divider, and the form spaces it. */
  isCompact?: boolean;
  /** Another input in place of the text field. */
  render?: ComponentType<InputProps>;
}

/** A text field with a section of its own. */
export function TextInputWithLabel({
  title,
  containerStyle,
  isCompact = false,
  value = '',
  label = '',
  render: Input = ZUIFormTextInput,
  ...rest
}: TextInputWithLabelProps) {
  const styles = useStyles();
  return (
    <View style={[!isCompact && styles.block, containerStyle]}>
      {!isCompact && <ZUIDivider style={styles.divider} />}
      <ZUITextView
        variant="ML-Wide"
        color="B01"
        style={isCompact ? styles.compactTitle : styles.title}
      >
        {title}
      </ZUITextView>
      <Input
        aria-label={label || title}
        value={value}
        label={label}
        showAnimation={false}
        {...rest}
      />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  block: { marginBottom: spacing.s6 },
  /** From edge to edge. */
  divider: { marginHorizontal: -spacing.s6 },
  compactTitle: { marginBottom: spacing.s3 },
  title: { marginVertical: spacing.s6 },
}));
