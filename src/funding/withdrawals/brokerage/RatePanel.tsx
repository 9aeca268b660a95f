import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** What a sheet says about exchange rates: the rates in large letters, and what is in them. */
export function RatePanel({ text }: { text: string }) {
  const styles = useStyles();
  const { conversion_rate_modal } = useTranslations().brand_refresh;
  return (
    <View style={styles.content}>
      <View style={styles.panel}>
        <ZUITextView variant="PageTitle-Wide" style={styles.rate}>
          {text}
        </ZUITextView>
      </View>
      <ZUITextView variant="Body2-Reg" color="B03">
        {conversion_rate_modal.description}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  content: { gap: spacing.s4 },
  panel: { padding: spacing.s4, borderRadius: radius.m, backgroundColor: colors.B06 },
  rate: { textAlign: 'center' },
}));
