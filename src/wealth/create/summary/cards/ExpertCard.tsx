/*
 * Presents the advisor for a portfolio type and a button that books a call. The advisor data
 * decides everything: without a link there is no card, and whether it is the group entry picks the
 * wording. A press is logged first and then opens the link in the in-app web view, with the
 * portfolio type passed along.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { useAdvisorData } from '@/shared/help/useAdvisorData';
import { useAppSelector } from '@/store/hooks';
import { getAdvisorsMetaData } from '@/store/user/selectors';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { makeStyles } from '@/ui/theme/useTheme';
import { SummaryText } from '@/wealth/create/summary/SummaryText';
import { logPortfolioDataEvent } from '@/wealth/information/popup/shared/logPortfolioDataEvent';
import type { PortfolioDataScope } from '@/wealth/information/scopes';

import { CardContainer } from './CardContainer';
import { Person } from './Person';

interface ExpertCardProps {
  /**
   * Goes only into the analytics call; it changes nothing on screen.
   */
  insideDashboard?: boolean;
  isThemeDark?: boolean;
  portfolioType: string;
  scope: PortfolioDataScope;
}

/** Offers a call with whoever advises on the type. */
export function ExpertCard({
  insideDashboard,
  isThemeDark,
  portfolioType,
  scope,
}: ExpertCardProps) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const texts = useTranslations().portfolio_data_screen.expert_card;
  const advisor = useAdvisorData(portfolioType);
  // Compares by identity, not by content, so it holds only when the hook returned the very object
  // stored under `group`. A copy with equal fields would get the wording for a single person.
  // While the metadata is absent the result is false.
  const isGroup = useAppSelector(getAdvisorsMetaData)?.advisorDetails?.group === advisor;
  const { link } = advisor;
  // Stands after all hooks, so their order stays the same whether or not a link is there.
  if (!link) return null;

  // Logs before navigating, so the click is recorded under the scope and type of the screen it was
  // made on.
  const bookCall = () => {
    const outcome = 'Schedule call clicked successfully';
    logPortfolioDataEvent(scope, portfolioType, 'schedule_call_click', outcome, insideDashboard);
    navigate(Routes.CALENDLY_WEBVIEW, {
      url: link,
      headerTitle: texts.schedule_call_cta,
      portfolioType,
    });
  };
  return (
    <CardContainer isThemeDark={isThemeDark} style={styles.card}>
      <SummaryText role="heading" variant="subtitle2">
        {isGroup ? texts.card_group_caption : texts.card_caption}
      </SummaryText>
      <Person {...advisor} />
      <View style={styles.offer}>
        <SummaryText color="B03" style={styles.text}>
          {isGroup ? texts.learn_more_group_text : texts.learn_more_text}
        </SummaryText>
        <ZUIButton size="medium" variant="outlined" onPress={bookCall}>
          {texts.schedule_call_cta}
        </ZUIButton>
      </View>
    </CardContainer>
  );
}

/**
 * The text starts from a basis of 120 and takes what the button leaves. Once 120, the gap and the
 * button's width together exceed the row, the button wraps.
 */
const useStyles = makeStyles(({ spacing }) => ({
  card: { gap: spacing.s4, padding: spacing.s4 },
  offer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s3 },
  // With larger text the button goes below.
  text: { flexGrow: 1, flexShrink: 1, flexBasis: 120 },
}));
