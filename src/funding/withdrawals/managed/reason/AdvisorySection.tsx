import { View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { useTranslations } from '@/localisation/context';
import { DarkSurface } from '@/ui/feedback/DarkSurface';
import { AppImage } from '@/ui/images/AppImage';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface AdvisorySectionProps {
  /** Of the adviser. */
  imageUrl?: string;
  onPress: () => void;
}

/** Offers a talk before money leaves. */
export function AdvisorySection({ imageUrl, onPress }: AdvisorySectionProps) {
  const styles = useStyles();
  const texts = useTranslations().withdrawnScreenAdvisor;
  return (
    <DarkSurface>
      {(backgroundColor) => (
        <AnimatedRipple
          role="button"
          aria-label={undefined}
          showRipple={false}
          style={[styles.row, { backgroundColor }]}
          onPress={onPress}
        >
          <AppImage source={{ uri: imageUrl }} contentFit="cover" style={styles.picture} />
          <View style={styles.texts}>
            <ZUITextView upperCase variant="Label3-Wide">
              {texts.needHelpText}
            </ZUITextView>
            <ZUITextView variant="Caption1-Reg">{texts.talkToExpert}</ZUITextView>
          </View>
          <ZUIIcon source={CaretRight} size={12} color="B01" />
        </AnimatedRipple>
      )}
    </DarkSurface>
  );
}

const useStyles = makeStyles(({ radius, spacing }) => ({
  row: {
    minHeight: 100,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    paddingLeft: 76 + 2 * spacing.s4,
    paddingRight: spacing.s4,
    borderRadius: radius.m,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', left: spacing.s4, bottom: 0, width: 76, height: 100 },
  texts: { flex: 1, gap: spacing.s1, paddingVertical: spacing.s4 },
}));
