import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { hasCashback } from '@/trade/baskets-stories/store/cashback';
import { selectCashbackPercentage } from '@/trade/discover/store/discoverSelectors';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { DiyBundleDrawing } from './bundleDrawings';
import { customBundleIntroTestIDs as testIDs } from './testIds';

/** Says that one can build bundles of one's own. */
export function CustomBundleIntro() {
  const styles = useStyles();
  const texts = useActTranslations().custom_bundle_intro;
  const percentage = useAppSelector(selectCashbackPercentage);
  return (
    <View style={styles.column}>
      <DiyBundleDrawing height={80} />
      <TextView
        variant="Label-Lighter-Lg"
        color="materialOnSurfaceVariant"
        testID={testIDs.INTRODUCING_TEXT}
        style={[styles.centred, styles.first]}
      >
        {texts.introducing_text}
      </TextView>
      <TextView
        role="heading"
        variant="Title-Bolder-Lg"
        testID={testIDs.DIY_BUNDLES_TEXT}
        style={styles.centred}
      >
        {texts.diy_bundles_text}
      </TextView>
      {hasCashback(percentage) && (
        <TextView testID={testIDs.PROMOTION_TEXT} style={styles.centred}>
          <Interpolate
            str={texts.cost_effective_customisation_text}
            values={{ percentage }}
            components={{ Highlight: <TextView variant="Body-Bolder-Md" /> }}
          />
        </TextView>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  column: { alignItems: 'center', gap: spacing.s1 },
  first: { marginTop: spacing.s3 },
  centred: { textAlign: 'center' },
}));
