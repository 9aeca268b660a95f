import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Information } from '@/forms-charts/icons/Information';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { ZelBanner } from '@/ui/feedback/ZelBanner';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

export function HowItWorksSection({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles();
  const texts = useTranslations().egiro_education_screen.how_it_works_section;
  const steps = texts.steps_description;
  return (
    <View style={style}>
      <TextView variant="Title-Bolder-Lg" role="heading">
        {texts.setup_title_text}
      </TextView>
      <View>
        {steps.map((step, index) => (
          <View key={step} style={styles.step}>
            <View style={styles.rail}>
              <View style={styles.marker} />
              {index < steps.length - 1 && <View style={styles.line} />}
            </View>
            <View style={styles.texts}>
              <TextView variant="Label-Regular-Lg" color="materialOnSurfaceVariant">
                {`${texts.step_text} ${index + 1}`}
              </TextView>
              <TextView>
                <Interpolate
                  str={step}
                  components={{ bold: <TextView variant="Body-Bolder-Md" /> }}
                />
              </TextView>
            </View>
          </View>
        ))}
      </View>
      <ZelBanner
        tone="secondary"
        icon={Information}
        primaryText={texts.please_note_text}
        descriptionText={texts.note_description_text}
        showFullDescription
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  step: { flexDirection: 'row', gap: spacing.s3 },
  rail: { alignItems: 'center', gap: spacing.s1, paddingTop: spacing.s1 },
  marker: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.materialOutline },
  line: { flex: 1, width: 1, backgroundColor: colors.materialOutlineVariant },
  texts: { flex: 1, paddingBottom: spacing.s3 },
}));
