import { StyleSheet, View } from 'react-native';

import { createDrawing } from '@/assets/vectors/createDrawing';
import { useTranslations } from '@/localisation/context';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { legacyColors } from '@/ui/theme/legacyColors';

import type { ProjectedYieldProps } from './PlovaProjection';

/** A jar of coins; the gold disc is the one that drops in. */
const JarDrawing = createDrawing(
  [100, 42, 13],
  [
    ['M82 66h36v6q14 6 14 22v36a10 10 0 0 1-10 10H78a10 10 0 0 1-10-10V94q0-16 14-22z', 'B08'],
    ['M100 66h18v6q14 6 14 22v36a10 10 0 0 1-10 10h-22z', 'primaryPrimary'],
    ['M81 64h38', 'primaryOnContainer', 9],
    ['M81 128h14m-14-9h14M105 128h14m-14-9h14m-14-9h14m-14-9h14', 'primaryContainerLow', 5],
  ],
);

/** What the portfolio costs, in three figures. */
export function KeepWhatYouEarn({ projectedYieldOverallData }: ProjectedYieldProps) {
  const texts = useTranslations().landingPages.keep_what_you_earn_section;
  const figures = [
    { percent: 100, caption: texts.trailer_fee_rebate_text },
    { percent: projectedYieldOverallData?.managementFee, caption: texts.management_fee_text },
    { percent: 0, caption: texts.entry_exit_fee_text },
  ].filter(({ percent }) => typeof percent === 'number');
  return (
    <View style={styles.section}>
      <AppText role="heading" variant="headline3" color={legacyColors.LIGHT_NAVY} centered>
        {texts.heading_text}
      </AppText>
      {figures.map(({ percent, caption }) => (
        <View key={caption} accessible>
          <AppText variant="headline1" color={legacyColors.LIGHT_NAVY} centered>
            {`${percent}%`}
          </AppText>
          <AppText variant="body1" color={legacyColors.COD_GRAY} centered>
            {caption}
          </AppText>
        </View>
      ))}
      <JarDrawing width="100%" height={202} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    gap: spacing.l,
    paddingHorizontal: spacing.l,
    paddingVertical: spacing.xxxxl,
    backgroundColor: legacyColors.WHITE,
  },
});
