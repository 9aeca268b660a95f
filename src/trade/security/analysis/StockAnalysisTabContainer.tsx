import { useRef } from 'react';
import { type ScrollView, View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { StockScreenWrapper } from '@/trade/security/details/StockScreenWrapper';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { Disclaimer } from './Disclaimer';
import { EstimatedPriceContainer } from './EstimatedPriceContainer';
import { KycBlurView } from './KycBlurView';
import { RecommendedRating } from './RecommendedRatingContainer';
import { ValuationAnalysisContainer } from './ValuationAnalysisContainer';

/** Until the disclaimer's text has been laid out. */
const SCROLL_DELAY = 100;

interface StockAnalysisTabContainerProps {
  stockId: string;
  testID?: string;
}

/** What analysts say of a security. Each section stays away without its data. */
export function StockAnalysisTabContainer({ stockId, testID }: StockAnalysisTabContainerProps) {
  const styles = useStyles();
  const { stock_details_screen, complete_kyc_screen } = useActTranslations();
  const wrapper = useRef<ScrollView>(null);
  const showDisclaimer = () => {
    setTimeout(() => wrapper.current?.scrollToEnd(), SCROLL_DELAY);
  };
  return (
    <StockScreenWrapper ref={wrapper} stockId={stockId} contentContainerStyle={styles.content}>
      <ZUITextView role="heading" variant="PageTitle-Wide">
        {stock_details_screen.analysis_tab_caption}
      </ZUITextView>
      <KycBlurView description={complete_kyc_screen.analysis_description}>
        <View testID={testID} style={styles.sections}>
          <RecommendedRating stockId={stockId} />
          <EstimatedPriceContainer stockId={stockId} />
          <ValuationAnalysisContainer stockId={stockId} />
        </View>
      </KycBlurView>
      <Disclaimer expandClick={showDisclaimer} />
    </StockScreenWrapper>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing.s4, paddingBottom: 4 * spacing.s10 },
  sections: { gap: spacing.s4 },
}));
