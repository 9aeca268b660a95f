import { ScrollView } from 'react-native';

import { EmptyDrawing } from '@/assets/vectors/EmptyDrawing';
import { autoInvestListTestIDs as ids } from '@/funding/recurring/auto-invest/introTestIds';
import { useTranslations } from '@/localisation/context';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface EmptyListProps {
  onHelpPress: () => void;
  onSetUpPress: () => void;
}

export function EmptyList({ onHelpPress, onSetUpPress }: EmptyListProps) {
  const styles = useStyles();
  const texts = useTranslations().brand_refresh.auto_invest_screen.list_section;
  return (
    <ScrollView contentContainerStyle={styles.page} testID={ids.EMPTY_CONTAINER}>
      <EmptyDrawing />
      <TextView role="heading" variant="Title-Bolder-Lg" style={styles.title}>
        {texts.empty_title}
      </TextView>
      <TextView color="materialOnSurfaceVariant" style={styles.text}>
        {texts.empty_text}
      </TextView>
      <ZelButton
        size="large"
        containerStyle={styles.button}
        testID={ids.EMPTY_SETUP_NOW_CTA}
        onPress={onSetUpPress}
      >
        {texts.setup_now_cta}
      </ZelButton>
      <ZelButton variant="tertiary" onPress={onHelpPress}>
        {texts.help_cta}
      </ZelButton>
    </ScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { alignItems: 'center', gap: spacing.s2, padding: spacing.s6, paddingTop: spacing.s16 },
  title: { marginTop: spacing.s6, textAlign: 'center' },
  text: { textAlign: 'center' },
  button: { minWidth: 200, marginTop: spacing.s6 },
}));
