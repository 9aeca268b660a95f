/*
 * Shows a portfolio's page in a full-screen modal, between a close row and a bar of actions.
 * `Page` reads the template from the store and passes it to `PortfolioTemplate` inside
 * `PortfolioDataGate`. Two shared values tie the page to the close row: the template writes how
 * far it has scrolled, the layout of its header sets the range, and the opacity of the title
 * follows from both. `onDismiss(false)` means leaving for another screen, while closing calls it
 * without an argument.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import type { PortfolioType } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as whatsapp from '@/forms-charts/icons/phosphor/whatsapp-logo';
import { useTranslations } from '@/localisation/context';
import { numbered } from '@/services/analytics/eventTable';
import { useAdvisorData } from '@/shared/help/useAdvisorData';
import { useAppSelector } from '@/store/hooks';
import { ActionBar } from '@/ui/bars/ActionBar';
import { FullScreenModal } from '@/ui/modals/FullScreenModal';
import { ic_close } from '@/ui/modals/ic_close';
import { ZelButton } from '@/ui/press/ZelButton';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { getTypeRecord } from '@/wealth/catalogue/store/selectors';
import { AdvisorChat } from '@/wealth/information/advisor/AdvisorChat';
import type { PopupProps, Shown } from '@/wealth/information/popup/shared/PopupProps';
import { popupTestIds } from '@/wealth/information/popup/shared/popupTestIds';
import { PortfolioDataGate } from '@/wealth/information/popup/shared/PortfolioDataGate';
import { trackScheduleCallClick } from '@/wealth/information/template-widgets/templateEvents';
import type { WidgetConfig } from '@/wealth/information/template-widgets/widget.types';

import { PortfolioTemplate } from './PortfolioTemplate';
import { templatePortfolioPopupTestIds as testIds } from './testIds';

const Chat = createIcon(whatsapp.regular, phosphor);
/**
 * A constant, so that the fallback is the same array on every render.
 */
const NOTHING: WidgetConfig[] = [];

/** All about a portfolio, on a page that the server describes. */
export function TemplatePortfolioPopup({ isVisible, selectedPortfolio, ...props }: PopupProps) {
  // Hooks must run in the same order on every render, so this one stays above the early return.
  const { colors } = useTheme();
  // Until a portfolio is selected there is no title or key to build from, so the modal isn't
  // mounted either.
  if (!selectedPortfolio) return null;
  return (
    <FullScreenModal
      isVisible={isVisible}
      label={selectedPortfolio.title}
      statusBarColor={colors.materialContainerHigh}
      onHardwareBackPress={() => props.onDismiss()}
    >
      <Page
        key={selectedPortfolio.portfolioType}
        selectedPortfolio={selectedPortfolio}
        {...props}
      />
    </FullScreenModal>
  );
}

/**
 * Mounted under the portfolio's type as its key. Another type therefore starts afresh, with the
 * chat closed and the offset at 0, and `PortfolioTemplate`, which makes its widgets only once,
 * makes them for the new template.
 */
function Page({ selectedPortfolio, onDismiss, onSubmit }: Shown<PopupProps>) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const texts = useTranslations();
  const callText = texts.portfolio_data_screen.expert_card.schedule_call_cta;
  // The cast is for the compiler alone; nothing is checked at run time.
  const type = selectedPortfolio.portfolioType as PortfolioType;
  // Undefined while the store has no record of the type, or one without a template.
  const template = useAppSelector((state) => getTypeRecord(state, type)?.template);
  // The two links are independent: `link` brings the button for a call, `chatLink` the chat icon.
  // Without `link` and `onSubmit` the action bar is left out.
  const { link, chatLink } = useAdvisorData(type, true);
  const [isChatOpen, setChatOpen] = useState(false);

  // The name appears in the close row while that on the page leaves.
  const offsetY = useSharedValue(0);
  // Stands in until the header has been laid out. The range then runs from the top of the name
  // over its middle to its bottom: a name at 20 that is 40 high gives 20, 40 and 60. The title is
  // hidden up to offset 20, has opacity 0.3 at 40 and is solid from 60, since the ends are
  // clamped.
  const range = useSharedValue([0, 50, 100]);
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(offsetY.get(), range.get(), [0, 0.3, 1], Extrapolation.CLAMP),
  }));

  // The pop-up is told to make way before the navigation starts. With `false`, a caller that uses
  // `hide` from `usePopupVisibility` keeps it as "away" and shows it again when its screen regains
  // focus.
  const scheduleCall = () => {
    trackScheduleCallClick(type);
    onDismiss(false);
    navigate(Routes.CALENDLY_WEBVIEW, { url: link, headerTitle: callText, portfolioType: type });
  };
  return (
    <View style={styles.page}>
      <View style={styles.closeRow}>
        <Animated.View aria-hidden style={[styles.grow, fading]}>
          <ZUITextView variant="Body-Bolder-Lg" numberOfLines={1}>
            {selectedPortfolio.title}
          </ZUITextView>
        </Animated.View>
        {Boolean(chatLink) && (
          <ZUIIconButton
            icon={Chat}
            aria-label={texts.advisor_intro_component.whatsapp_cta}
            onPress={() => setChatOpen(true)}
          />
        )}
        <ZUIIconButton
          icon={ic_close}
          aria-label={texts.general.close_cta}
          testID={popupTestIds.CLOSE_ICON}
          onPress={() => onDismiss()}
        />
      </View>
      <PortfolioDataGate type={type}>
        <PortfolioTemplate
          portfolioType={type}
          template={(template as WidgetConfig[] | undefined) ?? NOTHING}
          offsetY={offsetY}
          onHeaderWidgetLayout={({ nativeEvent: { layout } }) =>
            range.set([layout.y, layout.y + layout.height / 2, layout.y + layout.height])
          }
          onDismiss={onDismiss}
        />
      </PortfolioDataGate>
      {Boolean(link ?? onSubmit) && (
        <ActionBar>
          {link && (
            <ZelButton
              variant="secondary"
              testID={testIds.SCHEDULE_CALL_BUTTON}
              containerStyle={styles.grow}
              onPress={scheduleCall}
            >
              {callText}
            </ZelButton>
          )}
          {onSubmit && (
            <ZelButton
              disabled={selectedPortfolio.isPortfolioCreationDisabled}
              testID={testIds.INVEST_BUTTON}
              containerStyle={styles.grow}
              onPress={() => onSubmit(selectedPortfolio, type)}
            >
              {texts.select_portfolio_card.invest_cta}
            </ZelButton>
          )}
        </ActionBar>
      )}
      <AdvisorChat
        isVisible={isChatOpen}
        setVisible={setChatOpen}
        portfolioKey={type}
        attributeArray={numbered(type)}
        testID={testIds.WHATSAPP_POPUP}
      />
    </View>
  );
}

/**
 * The close row has the colour that the modal gives the status bar, so the two look like one
 * surface. `grow` makes the title push the icons to the edge, and lets the two action buttons
 * share the width equally or a single one fill it.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.materialSurfaceBright },
  closeRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s6,
    height: 48,
    paddingHorizontal: spacing.s4,
    backgroundColor: colors.materialContainerHigh,
  },
  grow: { flex: 1 },
}));
