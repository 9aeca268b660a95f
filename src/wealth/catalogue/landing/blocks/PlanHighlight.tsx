import { View } from 'react-native';

import { URLS_KEYS } from '@/constants/urlKeys';
import { useTranslations } from '@/localisation/context';
import { AppText } from '@/ui/text/AppText';
import { spacing, theme } from '@/ui/theme/appTheme';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { MarkedText } from './MarkedText';
import type { Highlight } from './usePricingData';

/** What every tier gets, side by side. */
export function PlanHighlight({ list }: { list: readonly Highlight[] }) {
  const styles = useStyles();
  const { minimum_investment_amount_caption } = useTranslations().landingPages;
  return (
    <View style={styles.row}>
      {list.map(({ icon: Icon, description }) => (
        <View key={description} style={styles.column}>
          <Icon width={32} color={theme.colors.AT[4]} />
          <AppText
            variant="overline"
            color="B.5"
            centered
            maxFontSizeMultiplier={textScaling.controlLabel}
            style={styles.text}
          >
            <MarkedText
              text={description}
              header={minimum_investment_amount_caption}
              url={URLS_KEYS.MINIMUM_INVESTEMENT_LEARN_MORE_LINKS}
            />
          </AppText>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ growLength }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing.xxs,
    paddingTop: spacing.xxxxl,
    paddingHorizontal: spacing.l,
  },
  column: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: growLength(84),
    alignItems: 'center',
    gap: spacing.xxs,
  },
  text: { letterSpacing: 0.2 },
}));
