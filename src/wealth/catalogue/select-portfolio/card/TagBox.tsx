import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface TagBoxProps {
  label: string;
  /** Background */
  color: string;
  textColor: string;
}

/** A word that sets a portfolio apart, in the colours that the server gives it. */
export function TagBox({ label, color, textColor }: TagBoxProps) {
  const styles = useStyles();
  return (
    <View
      testID={`tag_${label.toLowerCase()}`}
      style={[styles.box, color ? { backgroundColor: color } : undefined]}
    >
      <ZUITextView
        upperCase
        variant="Label4-Wide"
        style={textColor ? { color: textColor } : undefined}
      >
        {label}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  box: { marginRight: spacing.s1, padding: spacing.s1, borderRadius: 2, overflow: 'hidden' },
}));
