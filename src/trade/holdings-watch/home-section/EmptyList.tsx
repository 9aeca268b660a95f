import type { ReactNode } from 'react';
import { View } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/chart-line-up';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const Chart = createIcon(regular, phosphor);

interface EmptyListProps {
  text: string;
  ctaText: string;
  onPress: () => void;
  /** Under the button. */
  children?: ReactNode;
}

/** Stands in for a list without entries, and says what to do about it. */
export function EmptyList({ text, ctaText, onPress, children }: EmptyListProps) {
  const styles = useStyles();
  return (
    <View style={styles.area}>
      <View style={styles.disc}>
        <ZUIIcon source={Chart} size={32} color="primaryOnContainer" />
      </View>
      <ZUITextView color="B03" style={styles.text}>
        {text}
      </ZUITextView>
      <ZUIButton size="large" uppercase onPress={onPress}>
        {ctaText}
      </ZUIButton>
      {children}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  area: { alignItems: 'center', gap: spacing.s4, paddingVertical: spacing.s6 },
  disc: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: colors.primaryContainer,
  },
  text: { textAlign: 'center' },
}));
