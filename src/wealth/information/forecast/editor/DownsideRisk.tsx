import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useTranslations } from '@/localisation/context';
import { ic_close } from '@/ui/modals/ic_close';
import { PageCross } from '@/ui/press/PageCross';
import { AppText } from '@/ui/text/AppText';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

/** What the downside risk is, and how to choose it. */
export function DownsideRisk() {
  const styles = useStyles();
  const { colors } = useTheme();
  const { goBack } = useAppNavigation();
  const { caption, description_list } =
    useTranslations().portfolio_data_screen.downside_risk_section;
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
      <View style={styles.header}>
        <AppText role="heading" variant="headline2" color={colors.B01} style={styles.title}>
          {caption}
        </AppText>
        <PageCross
          icon={ic_close}
          iconColor="B07"
          hitSlop={10}
          style={styles.close}
          onPress={goBack}
        />
      </View>
      <ScrollView contentContainerStyle={styles.list}>
        {description_list.map((entry) => (
          <View key={entry.caption} style={styles.entry}>
            <AppText role="heading" variant="headline4" color={colors.B01}>
              {entry.caption}
            </AppText>
            {entry.pointers_list.map((text) => (
              <AppText key={text} variant="body2" color={colors.B02}>
                {text}
              </AppText>
            ))}
          </View>
        ))}
      </ScrollView>
    </SafeAreaView>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spacing.s6,
    paddingRight: spacing.s2,
    paddingTop: spacing.s2,
  },
  title: { flex: 1 },
  close: { minWidth: 54, minHeight: 54 },
  list: { gap: spacing.s6, padding: spacing.s6 },
  entry: { gap: spacing.s2 },
}));
