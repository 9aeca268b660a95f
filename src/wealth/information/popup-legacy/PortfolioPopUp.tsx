/*
 * Shows a modal sheet about one portfolio: a themed header, its selling points, tabs with its data
 * and a button to choose it. The outer component decides whether there is anything to show and
 * owns the modal; the inner one holds the open tab and binds the submit handler to the portfolio.
 * That bound handler serves both the footer's button and the detail pages reached through the
 * tabs.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import type { NewPortfolioData, PortfolioType } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { ic_close as Close } from '@/ui/modals/ic_close';
import { Modal } from '@/ui/modals/Modal';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { AppButton } from '@/ui/press/AppButton';
import { AppText } from '@/ui/text/AppText';
import { getColor, spacing } from '@/ui/theme/appTheme';
import type { CatalogueEntry } from '@/wealth/catalogue/store/records';
import type { PopupProps, Shown } from '@/wealth/information/popup/shared/PopupProps';
import { popupTestIds as testIds } from '@/wealth/information/popup/shared/popupTestIds';
import { PortfolioDataGate } from '@/wealth/information/popup/shared/PortfolioDataGate';
import type { PopupTabsProps } from '@/wealth/information/popup/shared/usePopupTabs';
import { type PortfolioDataScope, SCOPES } from '@/wealth/information/scopes';

import { PopupTabs } from './PopupTabs';
import { POPUP_THEMES, type PopupTheme } from './popupThemes';
import { PopupUsps } from './PopupUsps';

export { testIds };

/**
 * The shared onSubmit is dropped and declared anew below, as optional and taking the whole
 * catalogue entry.
 */
export interface PortfolioPopUpProps
  extends
    Omit<PopupProps, 'onSubmit'>,
    Pick<PopupTabsProps, 'updatedData' | 'isSuitablePortfoliosScreen'> {
  theme?: PopupTheme;
  scope?: PortfolioDataScope;
  /** The settings that the detail pages start from. */
  initialData?: Partial<NewPortfolioData>;
  /**
   * Without it the sheet only informs: there is no footer, and the tabs get no handler either.
   */
  onSubmit?: (portfolio: CatalogueEntry) => void;
}

/** The sheet about a portfolio that the older selection screens show. */
export function PortfolioPopUp({
  isVisible,
  selectedPortfolio,
  theme = 'light',
  ...props
}: PortfolioPopUpProps) {
  // No portfolio means no modal, even while isVisible is true, and lets Body count on having one.
  if (!selectedPortfolio) return null;
  // Drops whatever the modal passes to its callbacks, so that onDismiss is called without an
  // argument. The tabs call it with false instead, which lets the host tell the two apart.
  const close = () => props.onDismiss();
  // Body is keyed by portfolio type, so showing another portfolio starts with fresh state instead
  // of a tab left open for the previous one.
  return (
    <Modal
      visible={isVisible}
      modalTheme={theme}
      bodyStyle={[styles.sheet, { backgroundColor: getColor(POPUP_THEMES[theme].background) }]}
      onDismiss={close}
      onRequestClose={close}
    >
      <Body
        key={selectedPortfolio.portfolioType}
        selectedPortfolio={selectedPortfolio}
        theme={theme}
        {...props}
      />
    </Modal>
  );
}

/**
 * A component of its own, because its hooks could not follow the early return above.
 */
function Body({
  selectedPortfolio,
  theme,
  scope = SCOPES.ADD_PORTFOLIO,
  initialData,
  updatedData,
  isSuitablePortfoliosScreen,
  onDismiss,
  onSubmit,
}: Shown<PortfolioPopUpProps> & { theme: PopupTheme }) {
  const { general, select_portfolio_new } = useTranslations();
  // Undefined until a tab is chosen. It is kept here, above the data gate, so the choice outlasts
  // any unmounting of the tabs inside the gate.
  const [tab, setTab] = useState<string>();
  const { HeaderPicture, caption, closeIcon } = POPUP_THEMES[theme];
  // When set, the footer's button stays visible but disabled, and the tabs get no submit handler,
  // so the detail pages aren't handed one to run.
  const { isPortfolioCreationDisabled } = selectedPortfolio;
  // An assertion only; nothing checks the string at run time.
  const type = selectedPortfolio.portfolioType as PortfolioType;
  // Stays undefined without a handler, which is also what hides the footer.
  const submit = onSubmit && (() => onSubmit(selectedPortfolio));
  // Header and footer sit outside the scroll view, so closing and choosing stay within reach
  // however long the tabs' content grows.
  return (
    <>
      <View style={styles.header}>
        <HeaderPicture />
        <AppText role="heading" variant="headline3" color={caption} testID={testIds.POPUP_TITLE}>
          {selectedPortfolio.title}
        </AppText>
        <AppText variant="caption1" color={caption}>
          {selectedPortfolio.description}
        </AppText>
        <AnimatedRipple
          role="button"
          aria-label={general.close_cta}
          testID={testIds.CLOSE_ICON}
          style={styles.close}
          onPress={() => onDismiss()}
        >
          <Close color={getColor(closeIcon)} />
        </AnimatedRipple>
      </View>
      <ScrollView>
        <PopupUsps type={type} theme={theme} />
        <PortfolioDataGate compact type={type}>
          <PopupTabs
            portfolioType={type}
            theme={theme}
            scope={scope}
            tab={tab}
            setTab={setTab}
            initialData={initialData}
            updatedData={updatedData}
            isSuitablePortfoliosScreen={isSuitablePortfoliosScreen}
            onDismiss={() => onDismiss(false)}
            onSubmit={isPortfolioCreationDisabled ? undefined : submit}
          />
        </PortfolioDataGate>
      </ScrollView>
      {submit && (
        <View style={styles.footer}>
          <AppButton
            fullWidth
            theme={theme}
            disabled={isPortfolioCreationDisabled}
            testID={testIds.SUBMIT_BUTTON}
            onPress={submit}
          >
            {select_portfolio_new.choose_cta}
          </AppButton>
        </View>
      )}
    </>
  );
}

/**
 * The close button is positioned absolutely and takes no room in the layout; the header's right
 * padding of 72 keeps a long title from running under it. The sheet hides its overflow so that the
 * header follows the rounded corners.
 */
const styles = {
  // Of one height, so that the tabs stay under the finger whatever their cards need.
  sheet: { height: '90%', overflow: 'hidden', borderTopLeftRadius: 30, borderTopRightRadius: 30 },
  header: {
    gap: spacing.xxxs,
    paddingVertical: spacing.l,
    paddingLeft: spacing.m,
    paddingRight: 72,
  },
  close: { position: 'absolute', top: spacing.xs, right: spacing.xs, padding: 10 },
  footer: { padding: spacing.s },
} as const;
