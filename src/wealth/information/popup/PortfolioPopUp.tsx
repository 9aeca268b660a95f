/*
 * Shows a portfolio in a full-screen modal, with a tab for each way to fund it if there are
 * several, and lets the customer invest in the variant in sight. PortfolioPopUp stays mounted and
 * remembers the place left for a card's page; Page holds the current variant and tab and starts
 * from that place. The variant's type flows down to the selling points, returns and data tabs, and
 * back out through onSubmit. There are three ways out: closing and submitting forget the place,
 * opening a card's page records it.
 */
import { createContext, use, useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { CashDollarStack } from '@/forms-charts/icons/CashDollarStack';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZelBanner } from '@/ui/feedback/ZelBanner';
import { FullScreenModal } from '@/ui/modals/FullScreenModal';
import { ic_close } from '@/ui/modals/ic_close';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITabBar } from '@/ui/tabs/ZUITabBar';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';
import { PORTFOLIO_POPUP_EVENTS } from '@/wealth/catalogue/select-portfolio/popupEvents';
import type { RiskRatingData } from '@/wealth/catalogue/store/records';

import { PopupTabs } from './PopupTabs';
import { PopupUsps } from './PopupUsps';
import { PortfolioReturns } from './PortfolioReturns';
import type { NavigateToWebView, PopupProps, Shown } from './shared/PopupProps';
import { popupTestIds as testIds } from './shared/popupTestIds';
import { PortfolioDataGate } from './shared/PortfolioDataGate';
import type { PopupTabsProps } from './shared/usePopupTabs';
import { useTabBar } from './shared/useTabBar';

export { testIds };

export interface PortfolioPopUpProps
  extends PopupProps, Pick<PopupTabsProps, 'scope' | 'updatedData' | 'isSuitablePortfoliosScreen'> {
  riskDesc?: RiskRatingData;
  /** The variant on which it opens, if the portfolio has it. */
  initialFundSource?: 'CASH' | 'SRS';
  /** In place of the app's web view. */
  navigateToWebView?: NavigateToWebView;
}

/** Where the customer was when the pop-up made way for a card's page. */
interface Place {
  /**
   * The type key of the variant, such as that of the SRS one, not its fund source.
   */
  variant: string;
  /**
   * Undefined when no tab had been chosen, in which case the tabs open as they would at first.
   */
  tab?: string;
}

interface PageProps extends Shown<PortfolioPopUpProps> {
  initialPlace?: Place;
  /** Without a place when the customer is done with the pop-up. */
  onLeave: (place?: Place) => void;
}

/** The app bar draws the close button by itself, and hands it nothing of ours. */
const DismissContext = createContext<(() => void) | undefined>(undefined);

/** All about a portfolio before it is chosen, for each way to fund it. */
export function PortfolioPopUp({ isVisible, selectedPortfolio, ...props }: PortfolioPopUpProps) {
  // Kept here rather than in Page, so that it outlasts Page when the modal is hidden.
  const [left, setLeft] = useState<{ key: string; place?: Place }>();
  if (!selectedPortfolio) return null;
  // Identifies what the pop-up was opened for. Another portfolio or fund source gives a new key,
  // which remounts Page with fresh state and makes a place stored under the old key not apply.
  // Without a fund source the key simply ends in ":undefined".
  const key = `${selectedPortfolio.portfolioType}:${props.initialFundSource}`;
  // Serves both the hardware back button and, through the context, the close icon. Clearing the
  // place first makes the next opening start anew, and onDismiss gets no argument, unlike when a
  // card's page takes over.
  const close = () => {
    setLeft(undefined);
    props.onDismiss();
  };
  return (
    <FullScreenModal
      isVisible={isVisible}
      label={selectedPortfolio.title}
      showStatusBar={false}
      onHardwareBackPress={close}
    >
      <DismissContext value={close}>
        <Page
          key={key}
          selectedPortfolio={selectedPortfolio}
          initialPlace={left?.key === key ? left.place : undefined}
          onLeave={(place) => setLeft({ key, place })}
          {...props}
        />
      </DismissContext>
    </FullScreenModal>
  );
}

function Page({
  selectedPortfolio,
  riskDesc,
  initialFundSource,
  initialPlace,
  navigateToWebView,
  onDismiss,
  onLeave,
  onSubmit,
  ...tabsProps
}: PageProps) {
  const styles = useStyles();
  const texts = useTranslations();
  const { width } = useFrame();
  const { navigate } = useAppNavigation();
  // A portfolio without config has no variants, so no bar is drawn and its own type is used below.
  const { portfolioType, title, description, config = [] } = selectedPortfolio;
  const { isPortfolioCreationDisabled } = selectedPortfolio;

  // Each variant is keyed by its portfolio type, so the key of the open tab can be submitted as it
  // is. A fund source needs an entry in fund_options, as its caption is read without a check.
  const variants = config.map(({ type, fundSource }) => ({
    key: type,
    fundSource,
    title: texts.fund_source_screen.fund_options[fundSource].caption,
  }));
  // A remembered variant wins over the requested fund source. If neither yields one, the state
  // starts undefined and useTabBar settles what is open. With initialFundSource 'SRS', for
  // example, a portfolio holding that variant starts on its type, and one without it starts
  // undefined.
  const [variant, setVariant] = useState(
    initialPlace?.variant ??
      variants.find(({ fundSource }) => fundSource === initialFundSource)?.key,
  );
  // Lives above the data gate, which is keyed by type and remounts on a change of variant, so the
  // open data tab carries over from SRS to cash.
  const [tab, setTab] = useState(initialPlace?.tab);
  const { bar, open } = useTabBar(variants, variant, setVariant);
  // The type everything below works with: that of the open variant, or the portfolio's own when
  // there is none.
  const type = (open?.key ?? portfolioType) as PortfolioType;
  // Stays undefined without an onSubmit, and then the action bar isn't drawn at all.
  const submit =
    onSubmit &&
    (() => {
      // Called without a place, so a later opening of the same portfolio doesn't resume where this
      // one ended.
      onLeave();
      // Hands over the whole portfolio along with the type in sight, since that type can differ
      // from the portfolio's own.
      onSubmit(selectedPortfolio, type);
    });

  // A portfolio that can't be created keeps its button, though disabled, and the tabs get no
  // submit handler, so a card's page can't offer what the button refuses.
  return (
    <View testID={testIds.CONTAINER} style={styles.page}>
      <AnimatedBarWrapper
        title={title}
        showEnterAnimation={false}
        headerTestId={testIds.POPUP_TITLE}
        titleTestId={testIds.HEADER_POP_UP_TITLE}
        RightComponent={RightComponent}
      >
        <ZUITextView variant="Body2-Reg" color="B03" style={styles.description}>
          {description}
        </ZUITextView>
        {variants.length > 1 && (
          <ZUITabBar
            {...bar}
            capitalizeLabel={false}
            onTabPress={({ route }) => {
              // Pressing the tab that is already open isn't logged, because nothing changes.
              if (route.key !== type)
                logAnalytics(
                  PORTFOLIO_POPUP_EVENTS.fundSourceTabChange(route.fundSource, route.key),
                );
            }}
          />
        )}
        <PortfolioDataGate key={type} type={type}>
          <View style={styles.head}>
            <PopupUsps
              type={type}
              navigateToWebView={navigateToWebView ?? ((page) => navigate(Routes.WEBVIEW, page))}
              onPortfolioPopupDismiss={onDismiss}
            />
            <PortfolioReturns data={selectedPortfolio} type={type} riskDesc={riskDesc} />
            {portfolioType === PORTFOLIO_TYPES.PLOVA_GUARANTEED_USD && (
              <ZelBanner
                layout="full"
                tone="neutral"
                icon={CashDollarStack}
                primaryText={texts.funding_in_sgd_text}
                descriptionText={texts.funding_in_sgd_description_text}
                descriptionTextStyle={{ maxWidth: 0.8 * width }}
                testID={testIds.CROSS_CURRENCY_FUNDING_BANNER}
              />
            )}
          </View>
          <PopupTabs
            {...tabsProps}
            portfolioType={type}
            tab={tab}
            setTab={setTab}
            onDismiss={() => {
              // Records the variant and tab that were in sight before the host is told to hide the
              // pop-up. The false tells the host that the customer isn't done with it.
              onLeave({ variant: type, tab });
              onDismiss(false);
            }}
            onSubmit={isPortfolioCreationDisabled ? undefined : submit}
          />
        </PortfolioDataGate>
      </AnimatedBarWrapper>
      {submit && (
        <ActionBar>
          <ZUIButton
            size="large"
            disabled={isPortfolioCreationDisabled}
            testID={testIds.SUBMIT_BUTTON}
            containerStyle={styles.button}
            onPress={submit}
          >
            {texts.select_portfolio_card.invest_cta}
          </ZUIButton>
        </ActionBar>
      )}
    </View>
  );
}

/** Over scrolled content the glyph turns light, on a disc. */
function RightComponent({ scrolled }: { scrolled: boolean }) {
  const styles = useStyles();
  // Undefined outside the provider, and then a press does nothing.
  const onDismiss = use(DismissContext);
  const { close_cta } = useTranslations().general;
  return (
    <ZUIIconButton
      icon={ic_close}
      iconColor={scrolled ? 'W01' : 'B07'}
      aria-label={close_cta}
      testID={testIds.CLOSE_ICON}
      style={[styles.close, scrolled && styles.disc]}
      onPress={() => onDismiss?.()}
    />
  );
}

/**
 * The close button is a 28 by 28 square whose radius of 14 makes it round, so the background added
 * on scrolling appears as a disc. Having the size in the base style keeps the icon from jumping
 * when the disc comes in.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.W02 },
  description: { paddingHorizontal: spacing.s4, paddingTop: spacing.s1 },
  head: { gap: spacing.s4, padding: spacing.s4 },
  button: { flex: 1 },
  close: { width: 28, height: 28, borderRadius: 14 },
  disc: { backgroundColor: colors.B07 },
}));
