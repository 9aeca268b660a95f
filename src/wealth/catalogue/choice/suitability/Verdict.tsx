import { View } from 'react-native';

import { createDrawing } from '@/assets/vectors/createDrawing';
import { TradeSuccessDrawing } from '@/assets/vectors/TradeSuccessDrawing';
import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** A road sign that warns. */
const CautionDrawing = createDrawing(
  [138, 58, 18],
  [
    ['M96 116h8v32h-8z', 'primaryOnFixedVariant'],
    ['M94 56a7 7 0 0 1 12 0l32 54a7 7 0 0 1-6 10H68a7 7 0 0 1-6-10z', 'primaryPrimary'],
    ['M100 76v19M100 107v.1', 'primaryOnPrimary', 7],
  ],
);

/** Says whether the portfolio suits the customer. */
export function Verdict({ isSuitable }: { isSuitable: boolean }) {
  const styles = useStyles();
  const texts = useTranslations().suitability_screen;
  const Drawing = isSuitable ? TradeSuccessDrawing : CautionDrawing;
  return (
    <View style={styles.verdict}>
      <Drawing height={120} />
      <ZUITextView role="heading" variant="Price4-Reg" style={styles.title}>
        {isSuitable ? texts.suitable_text : texts.unsuitable_text}
      </ZUITextView>
      <ZUITextView variant="Body2-Reg" color="B03" style={styles.centred}>
        {isSuitable ? texts.suitable_description_text : texts.unsuitable_description_text}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  verdict: { alignItems: 'center', gap: spacing.s2 },
  title: { marginTop: spacing.s2, textAlign: 'center' },
  centred: { textAlign: 'center' },
}));
