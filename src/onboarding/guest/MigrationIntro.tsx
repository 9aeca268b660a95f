import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { EmptyDrawing } from '@/assets/vectors/EmptyDrawing';
import { Routes } from '@/constants/routes';
import { URLS_KEYS } from '@/constants/urlKeys';
import { useTranslations } from '@/localisation/context';
import { openURL } from '@/services/openURL';
import { useAppSelector } from '@/store/hooks';
import { ZelButton } from '@/ui/press/ZelButton';
import { addPackage } from '@/ui/testIds';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

const halvexMigrationTestIDs = addPackage({
  backButton: 'backButton',
  bannerImage: 'bannerImage',
  titleText: 'titleText',
  descriptionText: 'descriptionText',
  continueButton: 'continueButton',
  learnMoreButton: 'learnMoreButton',
});

/** Stands in for the sign-up while it is closed. */
export function MigrationIntro() {
  const { drawer_and_flow_screen, general } = useTranslations();
  const { login_cta, title, description } = drawer_and_flow_screen.migration;
  const { navigate } = useAppNavigation();
  const styles = useStyles();
  const help = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.FAQ_COMMON),
  );
  return (
    <View style={styles.page}>
      <EmptyDrawing testID={halvexMigrationTestIDs.bannerImage} />
      <TextView
        role="heading"
        variant="Title-Regular-Lg"
        testID={halvexMigrationTestIDs.titleText}
        style={styles.centred}
      >
        {title}
      </TextView>
      <TextView
        color="materialOnSurfaceVariant"
        testID={halvexMigrationTestIDs.descriptionText}
        style={styles.centred}
      >
        {description}
      </TextView>
      <ZelButton
        testID={halvexMigrationTestIDs.continueButton}
        onPress={() => navigate(Routes.LOGIN)}
      >
        {login_cta}
      </ZelButton>
      {help && (
        <ZelButton
          variant="secondary"
          testID={halvexMigrationTestIDs.learnMoreButton}
          onPress={() => openURL(help)}
        >
          {general.learn_more_cta}
        </ZelButton>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s4,
    padding: spacing.s6,
    backgroundColor: colors.G01,
  },
  centred: { textAlign: 'center' },
}));
