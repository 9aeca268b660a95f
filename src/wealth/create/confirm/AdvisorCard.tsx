import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { useTranslations } from '@/localisation/context';
import { useAdvisorData } from '@/shared/help/useAdvisorData';
import { WhatsappConfirmationPopup } from '@/shared/help/WhatsappConfirmationPopup';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { AppImage } from '@/ui/images/AppImage';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { getIsAIPortfolio } from '@/utils/portfolios';

import { logAdvisoryClick } from './confirmationEvents';
import { Panel } from './Panel';

/** Offers a talk about the portfolio: a chat to accredited investors, an appointment to all others. */
export function AdvisorCard({ portfolioType, testID }: { portfolioType: string; testID: string }) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const texts = useTranslations().confirm_portfolio_screen.advisory_section;
  const { link, chatLink, imageUrl } = useAdvisorData(portfolioType);
  const [isChatOpening, openChat, closeChat] = useBooleanState();
  if (!link) return null;

  const handleAdvisoryClick = () => {
    logAdvisoryClick(portfolioType);
    if (getIsAIPortfolio(portfolioType)) openChat();
    else navigate(Routes.CALENDLY_WEBVIEW, { url: link });
  };
  return (
    <>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        testID={testID}
        onPress={handleAdvisoryClick}
      >
        <Panel style={styles.card}>
          <AppImage source={{ uri: imageUrl }} style={styles.picture} />
          <View style={styles.texts}>
            <ZUITextView variant="Sub3-Semi">{texts.caption}</ZUITextView>
            <ZUITextView variant="Body2-Reg" color="B07">
              {texts.description_text}
            </ZUITextView>
          </View>
          <ZUIIcon source={CaretRight} size={16} color="B03" />
        </Panel>
      </AnimatedRipple>
      <WhatsappConfirmationPopup
        link={chatLink ?? link}
        isVisible={isChatOpening}
        setVisible={closeChat}
      />
    </>
  );
}

const useStyles = makeStyles(() => ({
  card: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: 48, height: 48, borderRadius: 24 },
  texts: { flex: 1 },
}));
