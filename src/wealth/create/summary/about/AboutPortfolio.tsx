/*
 * Draws a card with a short introduction, the person it is attributed to and, where there are
 * some, key figures. The catalogue record of the type supplies the raw data, and
 * getPortfolioSummaryData turns it into text and figures for one risk level. The link opens a
 * popup with the full text, which works from the same record.
 */
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { InfoPopup } from '@/ui/modals/InfoPopup';
import { spacing } from '@/ui/theme/tokens';
import { getTypeRecord } from '@/wealth/catalogue/store/selectors';
import { CardContainer } from '@/wealth/create/summary/cards/CardContainer';
import { KeyFigures } from '@/wealth/create/summary/cards/KeyFigures';
import { Person } from '@/wealth/create/summary/cards/Person';
import type { SummaryCardProps } from '@/wealth/create/summary/cards/SummaryCardProps';
import { SummaryLink } from '@/wealth/create/summary/SummaryLink';
import { SummaryText } from '@/wealth/create/summary/SummaryText';

import { PortfolioSummaryFullText } from './PortfolioSummaryFullText';
import { getPortfolioSummaryData } from './summaryFigures';

/**
 * No openDetail here, since the full text opens in a popup that this component holds itself.
 */
type AboutPortfolioProps = Omit<SummaryCardProps, 'openDetail'>;

/** Introduces a type that has an introduction. Not each has key figures too. */
export function AboutPortfolio({ portfolioType, risk, isThemeDark }: AboutPortfolioProps) {
  const texts = useTranslations().portfolioData.portfolioSummary;
  const record = useAppSelector((state) => getTypeRecord(state, portfolioType));
  const [isOpen, open, close] = useBooleanState();
  // Without a record there is nothing to draw. The hooks above have already run, so their order
  // holds when the record arrives later.
  if (!record) return null;

  const { compositionCounts, pastPerformance, benchmarkDetails, sectorsData } = record;
  // Keyed by name, because only the number of keys is used later. Rows named A, B and A would
  // count as two sectors, and missing rows give an empty object.
  const sectors = Object.fromEntries((sectorsData?.[risk] ?? []).map((row) => [row.name, row]));
  const { intro, data } = getPortfolioSummaryData(
    portfolioType,
    compositionCounts,
    pastPerformance,
    { sectors },
    risk,
  );
  // The introduction decides: without it the card stays away even if there are figures.
  if (!intro) return null;

  // The popup is a sibling of the card, so it gets its theme by name and not from the card's
  // scope.
  return (
    <>
      <CardContainer isThemeDark={isThemeDark} style={{ gap: spacing.s3, padding: spacing.s4 }}>
        <Person name={texts.author_name} designation={texts.author_designation} />
        <SummaryText>{intro}</SummaryText>
        <SummaryLink onPress={open}>{texts.read_more_cta}</SummaryLink>
        {data.length > 0 && <KeyFigures figures={data} />}
      </CardContainer>
      <InfoPopup
        visible={isOpen}
        caption={texts.caption}
        theme={isThemeDark ? 'dark' : 'light'}
        onDismiss={close}
      >
        <PortfolioSummaryFullText
          portfolioType={portfolioType}
          compositionSummary={compositionCounts}
          pastPerformance={pastPerformance}
          benchmarkDetails={benchmarkDetails}
          risk={risk}
        />
      </InfoPopup>
    </>
  );
}
