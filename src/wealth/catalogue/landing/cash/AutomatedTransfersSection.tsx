import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { AppText } from '@/ui/text/AppText';
import { getColor, spacing } from '@/ui/theme/appTheme';
import { AutomatedRecurringTransferCard } from '@/wealth/create/summary/cards/AutomatedRecurringTransferCard';

export function AutomatedTransfersSection() {
  const { heading_text } = useTranslations().landingPages.plova.automated_transfer_section;
  return (
    <View style={styles.section}>
      <AppText
        role="heading"
        variant="headline2"
        type="regular"
        color="B.4"
        centered
        style={styles.heading}
      >
        {heading_text}
      </AppText>
      <View style={styles.card}>
        <AutomatedRecurringTransferCard isOverviewScreen isThemeDark={false} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { backgroundColor: getColor('N.1') },
  heading: { padding: spacing.xxl, lineHeight: 36, letterSpacing: 0.75 },
  card: {
    paddingTop: spacing.s,
    paddingHorizontal: spacing.xxs,
    backgroundColor: getColor('BT.1'),
  },
});
