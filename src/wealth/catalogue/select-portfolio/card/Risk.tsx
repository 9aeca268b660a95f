import { useTranslations } from '@/localisation/context';
import { AppImage } from '@/ui/images/AppImage';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import type { CatalogueEntry } from '@/wealth/catalogue/store/records';

const testIds = addPackage({ RISK_RATING_CTA: 'risk_rating' });

interface RiskProps {
  /** What the portfolio is called */
  title: string;
  /** Its risk is that of what the customer puts into it. */
  isCustomPortfolio: boolean;
  /** Explains the ratings */
  onPress: () => void;
  riskConfig?: CatalogueEntry['riskConfig'];
}

export function Risk({ title, isCustomPortfolio, onPress, riskConfig }: RiskProps) {
  const styles = useStyles();
  const { risk_text, varied_risk_text } = useTranslations().select_portfolio_card;
  const text = isCustomPortfolio ? varied_risk_text : risk_text;
  return (
    <AnimatedRipple
      role="button"
      aria-label={`${text}: ${title}`}
      hitSlop={10}
      showRipple={!isCustomPortfolio}
      testID={testIds.RISK_RATING_CTA}
      style={styles.chip}
      onPress={onPress}
    >
      <ZUITextView upperCase variant="Label4-Wide" color="B03">
        {text}
      </ZUITextView>
      {!isCustomPortfolio && riskConfig && (
        <AppImage source={{ uri: riskConfig.imgUrl }} contentFit="contain" style={styles.rating} />
      )}
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  chip: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, minHeight: 28 },
  rating: { width: 28, height: 28 },
}));
