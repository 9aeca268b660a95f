/*
 * Shows a card with the first few holdings, a line of text about the mix and, where it is allowed,
 * a button to edit it. A press on the card opens the full composition through the handler from
 * useOpenComposition, while the button goes to the editor. Types with the cash card are left to
 * that card.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { RebalanceStatus } from '@/constants/wealth';
import { EditFilled } from '@/forms-charts/icons/EditFilled';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logEvent } from '@/services/analytics/logEvent';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { sectionClick } from '@/wealth/dashboard/portfolio-details/sections/events';
import type { CompositionSectionProps } from '@/wealth/dashboard/portfolio-details/sections/sectionProps';
import { useTypeSwitch } from '@/wealth/dashboard/portfolio-details/sections/useTypeSwitch';
import { SectionCard } from '@/wealth/dashboard/shared/SectionCard';

import { Allocations } from './Allocations';
import { getCompositionType, useOpenComposition } from './useOpenComposition';

/**
 * Caps the bars and decides on the "view all" line: four holdings give four bars and no line, five
 * give four bars and a line that counts 5. Nothing is sorted here, so the largest come first only
 * if the holdings arrive in that order.
 */
const SHOWN_HOLDINGS = 4;

/** The largest holdings of an invested portfolio, and how far a change of its mix has come. */
export function Composition({ portfolio, sourceScreen }: CompositionSectionProps) {
  const { id, type, status, holdings, customRebalancing } = portfolio;
  const {
    composition_section: texts,
    portfolio_data_screen: { composition_card: card },
  } = useTranslations();
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const hasCashCard = useTypeSwitch(type, 'showEtfInComposition');
  // Editing is switched by the theme for a theme portfolio, whereas the cash card above goes by
  // the plain type.
  const isEditable = useTypeSwitch(getCompositionType(portfolio), 'showEditComposition');
  const openComposition = useOpenComposition(portfolio, sourceScreen);
  if (!holdings?.length || hasCashCard) return null;

  // Looking the value up among the known states turns a missing or unknown one into undefined,
  // which counts as no change. It also makes the result fit as a key of the status texts below.
  const change = Object.values(RebalanceStatus).find((state) => state === customRebalancing);
  // A change that is under way blocks a second one. COMPLETED brings the button back, although its
  // status text is still shown in place of the disclaimer.
  const canEdit =
    status === PortfolioStatusEnum.ACTIVE &&
    (!change || change === RebalanceStatus.COMPLETED) &&
    isEditable;
  const editComposition = () => {
    navigate(Routes.EDIT_PORTFOLIO, {
      portfolioId: id,
      isEditComposition: true,
      previousScreen: Routes.ACTIVE_PORTFOLIO,
      sourceScreen,
    });
    logEvent(...sectionClick('composition_edit_click', portfolio));
  };

  return (
    <SectionCard title={card.card_caption} onPress={openComposition}>
      <Allocations holdings={holdings.slice(0, SHOWN_HOLDINGS)} />
      <ZUITextView variant="Caption1-Reg" color="B03" style={change && styles.notice}>
        {change ? texts.change_status[change] : card.composition_disclaimer_text}
      </ZUITextView>
      {canEdit && (
        <ZUITextButton size="small" icon={EditFilled} onPress={editComposition} style={styles.edit}>
          {texts.edit_cta}
        </ZUITextButton>
      )}
      {holdings.length > SHOWN_HOLDINGS && (
        <ZUITextView variant="Sub3-Semi" color="B07" style={styles.more}>
          {interpolate(texts.view_all_text, { count: holdings.length })}
        </ZUITextView>
      )}
    </SectionCard>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  notice: { padding: spacing.s3, borderRadius: radius.m, backgroundColor: colors.B06 },
  edit: { alignSelf: 'flex-end' },
  more: { textAlign: 'center' },
}));
