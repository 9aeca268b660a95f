import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { CaretUp } from '@/forms-charts/icons/CaretUp';
import { useTranslations } from '@/localisation/context';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZelButton } from '@/ui/press/ZelButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { egiroEducationScreenTestIDs as ids } from './testIds';

interface EgiroFaqsSectionProps {
  style?: StyleProp<ViewStyle>;
  onViewAll: () => void;
}

/** Exactly one question is open at a time. */
export function EgiroFaqsSection({ style, onViewAll }: EgiroFaqsSectionProps) {
  const styles = useStyles();
  const texts = useTranslations().egiro_education_screen.faqs_section;
  const [openIndex, setOpenIndex] = useState(0);
  return (
    <View style={style}>
      <TextView variant="Title-Bolder-Lg" role="heading">
        {texts.faqs_title_text}
      </TextView>
      <View>
        {texts.faqs.map(({ question, answer }, index) => (
          <AnimatedRipple
            key={question}
            role="button"
            aria-label={undefined}
            aria-expanded={index === openIndex}
            onPress={() => setOpenIndex(index)}
            style={[styles.row, index > 0 && styles.divided]}
            testID={`${ids.FAQ_ITEM}_${index}`}
          >
            <View style={styles.head}>
              <TextView variant="Body-Bolder-Md" style={styles.question}>
                {question}
              </TextView>
              <ZUIIcon
                source={index === openIndex ? CaretDown : CaretUp}
                size={16}
                color="primaryPrimary"
                testID={`${ids.FAQ_ITEM_TOGGLE}_${index}`}
              />
            </View>
            {index === openIndex && <TextView color="materialOnSurfaceVariant">{answer}</TextView>}
          </AnimatedRipple>
        ))}
      </View>
      <ZelButton variant="secondary" onPress={onViewAll} testID={ids.VIEW_ALL_BUTTON}>
        {texts.view_all_cta}
      </ZelButton>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: { gap: spacing.s2, paddingVertical: spacing.s4 },
  divided: { borderTopWidth: 1, borderColor: colors.materialOutlineVariant },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  question: { flex: 1 },
}));
