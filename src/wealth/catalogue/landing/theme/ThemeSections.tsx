/*
 * Builds the folded part of a theme's page: composition, past returns, risks, methodology and
 * pricing. Positions in `sections` tie it together: the accordion reports the open sections as
 * indexes into that list, `expanded` remembers them, and the logging and the header styles turn
 * them back into sections. `expanded` isn't handed to the accordion, so it merely mirrors what is
 * open and has to be updated on each change.
 */
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { CaretUp } from '@/forms-charts/icons/CaretUp';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { CollapsibleAccordion } from '@/ui/surfaces/CollapsibleAccordion';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { AppText } from '@/ui/text/AppText';
import { getColor, spacing } from '@/ui/theme/appTheme';
import { legacyColors } from '@/ui/theme/legacyColors';
import { Pricing } from '@/wealth/catalogue/landing/blocks/Pricing';
import { LANDING_EVENTS } from '@/wealth/catalogue/landing/frame/events';
import { getPlaceholderRisk } from '@/wealth/catalogue/store/selectors';
import { CompositionCard } from '@/wealth/information/composition/CompositionCard';
import { PopupPastReturnsCard } from '@/wealth/information/popup/cards/PopupPastReturnsCard';
import { PortfolioDataGate } from '@/wealth/information/popup/shared/PortfolioDataGate';
import { SCOPES } from '@/wealth/information/scopes';

import { Methodology } from './Methodology';
import type { ThemePortfolio } from './themePortfolioData';

interface ThemeSectionsProps {
  theme: ThemePortfolio;
  insideDashboard: boolean;
}

/**
 * The title is the heading and also what the analytics event is made from: "Risks" is logged as
 * `risks_section_clicked`, so rewording a title changes its event.
 */
interface Section {
  title: string;
  content: ReactElement;
}

/** What there is to know further about a theme, folded away. */
export function ThemeSections({ theme: { key, type }, insideDashboard }: ThemeSectionsProps) {
  const { navigate } = useAppNavigation();
  const { landingPages, portfolioData } = useTranslations();
  const texts = landingPages.theme;
  const riskSelected = useAppSelector((state) => getPlaceholderRisk(state, type));
  // Indexes into `sections`, in a list because several can be open at once. It starts empty, with
  // everything folded.
  const [expanded, setExpanded] = useState<number[]>([]);

  // Shared by the past returns card and the page it opens, so that both work with the same type,
  // scope and dashboard flag.
  const opened = { portfolioType: type, scope: SCOPES.ADD_PORTFOLIO, insideDashboard };
  const openReturns = () =>
    navigate(Routes.DIVIDENT_THEME_PAST_RETURNS_PAGE, {
      ...opened,
      riskSelected,
      isThemeDark: false,
    });
  const methodology = { title: texts.methodology_title, labels: texts.methodology_section };
  // The order here is the order on the page and gives the sections their indexes, 0 for
  // composition to 4 for pricing. A section that came and went while others were open would shift
  // the indexes held in `expanded`.
  const sections: Section[] = [
    {
      title: texts.sections.composition,
      content: (
        <View style={styles.inset}>
          <PortfolioDataGate type={type} compact>
            <CompositionCard portfolioType={type} downsideRisk={String(riskSelected)} />
          </PortfolioDataGate>
        </View>
      ),
    },
    {
      title: portfolioData.themePage.past_returns,
      content: (
        <View style={styles.card}>
          <PortfolioDataGate type={type} compact>
            <PopupPastReturnsCard
              {...opened}
              placeHolderRisk={String(riskSelected)}
              onPress={openReturns}
            />
          </PortfolioDataGate>
        </View>
      ),
    },
    {
      title: texts.sections.risks,
      content: (
        <AppText variant="body1" color="N.14" style={styles.inset}>
          {`${texts.risks[key]}\n\n${texts.narrow_risk_text}`}
        </AppText>
      ),
    },
    {
      title: texts.sections.methodology,
      content: <Methodology methodology={methodology} portfolioType={type} />,
    },
    { title: texts.sections.pricing, content: <Pricing showSubheading={false} /> },
  ];

  const onSectionsChanged = (next: number[]) => {
    // Finds the section whose state differs between the old and the new list. From [2] to [2, 3]
    // only index 3 differs, so methodology is logged; from [2, 3] to [3] it is index 2, so closing
    // Risks is logged too. `find` stops at the first difference, which relies on one section
    // changing at a time. If nothing differs, nothing is logged.
    const changed = sections.find((_, index) => next.includes(index) !== expanded.includes(index));
    if (changed) logAnalytics(LANDING_EVENTS.sectionClick(changed.title, type, insideDashboard));
    setExpanded(next);
  };
  // `indexOf` compares by identity, so `section` must be an object of this same list. Risks, at
  // index 2, asks whether index 1 is open and if so gets more room above its title, away from the
  // content that ends there. The first section asks for -1, which is no section's index.
  const renderCustomHeader = (section: Section, isOpen: boolean) => (
    <View
      style={[
        styles.header,
        isOpen && styles.open,
        expanded.includes(sections.indexOf(section) - 1) && styles.underOpen,
      ]}
    >
      <AppText variant="subtitle1" color="B.5" style={styles.title}>
        {section.title}
      </AppText>
      <ZUIIcon
        source={CaretUp}
        size={16}
        color={legacyColors.DARK_GRAY}
        style={!isOpen && styles.pointsDown}
      />
    </View>
  );
  return (
    <CollapsibleAccordion
      data={sections}
      lineBreakAfterHeader={false}
      renderCustomHeader={renderCustomHeader}
      onChange={onSectionsChanged}
      style={styles.list}
    />
  );
}

/**
 * In the header's style array later entries win: `open` replaces the bottom padding and removes
 * the line, and `underOpen` replaces only the top padding, so a header can take both. The caret
 * icon points up by itself and is turned over while its section is closed.
 */
const styles = StyleSheet.create({
  list: { paddingTop: spacing.s, paddingBottom: spacing.xxxxl, backgroundColor: getColor('N.1') },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: spacing.l,
    paddingTop: spacing.m,
    paddingBottom: spacing.m,
    borderBottomWidth: 1,
    borderColor: getColor('N.4'),
  },
  open: { paddingBottom: spacing.s, borderBottomWidth: 0 },
  underOpen: { paddingTop: spacing.xxxxl },
  title: { flex: 1 },
  pointsDown: { transform: [{ rotate: '180deg' }] },
  card: { paddingHorizontal: spacing.xxs },
  inset: { paddingHorizontal: spacing.l },
});
