import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { AccreditedPage } from '@/onboarding/assessment/accredited-investor/AccreditedPage';
import { Footer } from '@/onboarding/assessment/accredited-investor/Footer';
import { RadioSelector } from '@/onboarding/assessment/options/RadioSelector';
import { logAnalytics } from '@/services/analytics/logEvent';
import { ACCREDITED_EVENTS } from '@/onboarding/assessment/accredited-investor/accreditedEvents';
import { makeStyles } from '@/ui/theme/useTheme';

import { type DocCategory, getDocUploadOptions } from './categories';
import { Disclaimer } from './Disclaimer';

/** Asks on which ground the customer qualifies. */
export function AINonPreCategoryDocScreen() {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const texts = useTranslations().brand_refresh.accredited_screen.document_category_screen;
  const [category, setCategory] = useState<DocCategory>();

  const choose = (chosen: DocCategory) => {
    logAnalytics(ACCREDITED_EVENTS.selectQualificationOptionAI());
    setCategory(chosen);
  };
  const proceed = () => {
    if (category) navigate(Routes.ACCREDITED_INVESTOR_ONBOARDING_DOC_UPLOAD, { category });
  };
  return (
    <AccreditedPage
      heading={{ title: texts.header, description: texts.description }}
      footer={
        <Footer disabled={!category} onPress={proceed}>
          {texts.next_cta}
        </Footer>
      }
    >
      <View role="radiogroup" aria-label={texts.header} style={styles.cards}>
        {getDocUploadOptions(texts).map(({ value, title, description }) => (
          <RadioSelector
            key={value}
            value={value}
            title={title}
            description={description}
            selected={value === category}
            style={[styles.card, value === category && styles.chosen]}
            onPress={choose}
          />
        ))}
      </View>
      <Disclaimer />
    </AccreditedPage>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  cards: { gap: spacing.s3 },
  card: {
    paddingVertical: spacing.s4,
    paddingHorizontal: spacing.s4,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.materialSurfaceBright,
  },
  chosen: { borderColor: colors.primaryPrimary, backgroundColor: colors.primaryContainerLow },
}));
