/*
 * Explains a theme's risk rating in a bottom sheet of three bulleted points. The parent owns the
 * visibility: `visible` comes in as a prop, and both dismissing the sheet and following its link
 * report back through `onClose`. Each point's text comes from the translations, and a link built
 * here is offered to it for its `learnMoreComponent` placeholder.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { RISK_CALCULATE_LEARN_MORE_URL } from '@/constants/links';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ic_arrow_triangle as Bullet } from './ic_arrow_triangle';
import { themeArticle } from './themeArticle';

interface RiskWarningPopupProps {
  visible: boolean;
  onClose: () => void;
}

/**
 * The order here is the order on the sheet. The literal types let `texts[key]` be checked against
 * the translations, and each key also serves as the React key of its row.
 */
const POINTS = [
  'description_text_first',
  'description_text_second',
  'description_text_third',
] as const;

/** What the risk rating of a theme means. */
export function RiskWarningPopup({ visible, onClose }: RiskWarningPopupProps) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const texts = useTranslations().landingPages.theme.riskratingPopup;
  const learnMore = () => {
    // The parent keeps its open flag while the web view is in front, so without this call the
    // sheet would still be showing on return.
    onClose();
    navigate(Routes.WEBVIEW, themeArticle(RISK_CALCULATE_LEARN_MORE_URL));
  };
  const link = <ZUITextView role="link" variant="Body2-Reg" color="B07" onPress={learnMore} />;
  return (
    <ZUIBottomSheet isVisible={visible} title={texts.header_text} onDismiss={onClose}>
      <View style={styles.points}>
        {POINTS.map((key) => (
          <View key={key} style={styles.point}>
            <Bullet style={styles.bullet} />
            <ZUITextView variant="Body2-Reg" color="B01" style={styles.text}>
              <Interpolate str={texts[key]} components={{ learnMoreComponent: link }} />
            </ZUITextView>
          </View>
        ))}
      </View>
    </ZUIBottomSheet>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  points: { gap: spacing.s3, paddingVertical: spacing.s4 },
  point: { flexDirection: 'row', gap: spacing.s3 },
  bullet: { marginTop: spacing.s1 / 2 },
  text: { flex: 1 },
}));
