/*
 * Draws a bordered card with the portfolio's risk, its return figures, an optional label and the
 * cut-off date, and below it a video row if the entry has a video. The content comes from the
 * catalogue entry in `data`, while `riskDesc` adds the name of the rating and the popup that
 * explains it. Two local flags hold what is open: pressing the risk sets one, which the popup
 * clears on dismissal, and the button beside the past return toggles the other, which shows the
 * worked example inside the card.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Information } from '@/forms-charts/icons/Information';
import { useTranslations } from '@/localisation/context';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { getIsCustomPortfolio } from '@/utils/portfolios';
import { ic_light_bulb } from '@/wealth/catalogue/select-portfolio/card/ic_light_bulb';
import { Risk } from '@/wealth/catalogue/select-portfolio/card/Risk';
import { RiskPopup } from '@/wealth/catalogue/select-portfolio/card/RiskPopup';
import {
  FigureValue,
  type ShownFigure,
  useFigures,
} from '@/wealth/catalogue/select-portfolio/Figure';
import type { CatalogueEntry, RiskRatingData } from '@/wealth/catalogue/store/records';
import { CutoffDateWidget } from '@/wealth/information/template-widgets/CutoffDateWidget';

import { VideoSection } from './VideoSection';

/**
 * AVG_ANNUAL_RETURN sits on the value of every figure, so a query for it can match several
 * elements. LEARN_MORE_CTA is handed to VideoSection for its row.
 */
export const testIds = addPackage({
  TOOL_TIP: 'tool_tip',
  LEARN_MORE_CTA: 'learn_more',
  AVG_ANNUAL_RETURN: 'annual_return',
});

interface PortfolioReturnsProps {
  data: CatalogueEntry;
  type: string;
  /**
   * Without it, neither the name of the rating nor the popup is rendered.
   */
  riskDesc?: RiskRatingData;
}

/** Risk and returns: the same figures as on the portfolio's card in the catalogue. */
export function PortfolioReturns({ data, type, riskDesc }: PortfolioReturnsProps) {
  const styles = useStyles();
  // The past return is recognised below by identity, not by label. The button for the example
  // therefore appears only if the hook hands on the very object in `data.pastReturn`; a copy would
  // not match.
  const figures = useFigures(data);
  const [isRiskOpen, setRiskOpen] = useState(false);
  const [isExampleOpen, setExampleOpen] = useState(false);
  const { example, pastReturn, upsideLabel, video } = data;
  // The first strictly equal rating wins: with ratings 1, 2 and 3 and a `riskRating` of 2, the
  // title of the second is shown under the risk. Without a description or a match this is
  // undefined and the title is left out.
  const rating = riskDesc?.ratings.find((one) => one.rating === data.riskRating);
  return (
    <View style={styles.block}>
      <View style={styles.card}>
        <View style={styles.figures}>
          <View style={[styles.item, styles.risk]}>
            <Risk
              title={data.title}
              isCustomPortfolio={getIsCustomPortfolio(type)}
              riskConfig={data.riskConfig}
              onPress={() => setRiskOpen(true)}
            />
            {rating && <ZUITextView variant="Sub3-Semi">{rating.title}</ZUITextView>}
          </View>
          {figures.map((figure) => (
            <ReturnsItem
              key={figure.label}
              figure={figure}
              // The example works out the past return.
              onPress={
                example && figure === pastReturn ? () => setExampleOpen(!isExampleOpen) : undefined
              }
            />
          ))}
        </View>
        {isExampleOpen && (
          <View style={styles.example}>
            <ZUIIcon source={ic_light_bulb} size={16} color="R02" />
            <ZUITextView variant="Caption1-Reg" color="B02" style={styles.exampleText}>
              {example}
            </ZUITextView>
          </View>
        )}
        {Boolean(upsideLabel) && (
          <ZUITextView variant="Caption1-Semi" color="GR02">
            {upsideLabel}
          </ZUITextView>
        )}
        <CutoffDateWidget data={data.cutoffDate} isNewCardVariant />
      </View>
      {video && <VideoSection {...video} testID={testIds.LEARN_MORE_CTA} />}
      {riskDesc && (
        <RiskPopup data={riskDesc} visible={isRiskOpen} onDismiss={() => setRiskOpen(false)} />
      )}
    </View>
  );
}

/**
 * The button depends on `onPress` alone, which the parent passes for the past return when there is
 * an example. Other figures get a bare label.
 */
function ReturnsItem({ figure, onPress }: { figure: ShownFigure; onPress?: () => void }) {
  const styles = useStyles();
  const { example_cta } = useTranslations().select_portfolio_card;
  return (
    <View style={styles.item}>
      <View style={styles.label}>
        <ZUITextView upperCase variant="Label4-Wide" color="B03">
          {figure.label}
        </ZUITextView>
        {onPress && (
          <ZUIIconButton
            icon={Information}
            size={12}
            hitSlop={10}
            throttleTime={0}
            aria-label={example_cta}
            testID={testIds.TOOL_TIP}
            onPress={onPress}
          />
        )}
      </View>
      <ZUITextView variant="Price5-Reg" testID={testIds.AVG_ANNUAL_RETURN}>
        <FigureValue figure={figure} piece={<ZUITextView variant="Price4-Reg" />} />
      </ZUITextView>
    </View>
  );
}

/**
 * The `- 1` in the left margin of `figures` matches the border width of an item. With an `s4` of
 * 16 the row starts 17 to the left, and the item's border of 1 and padding of 16 bring its content
 * back to the card's padding edge. Change these together, or the first item of a line no longer
 * lines up with the texts below.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  block: { gap: spacing.s3 },
  card: {
    gap: spacing.s2,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
    borderWidth: 1,
    borderColor: colors.materialOutlineVariant,
    borderRadius: radius.m,
    backgroundColor: colors.W02,
    overflow: 'hidden',
  },
  // The first item of each line has its border outside the card, where it is cut off.
  figures: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: spacing.s4,
    rowGap: spacing.s2,
    marginLeft: -spacing.s4 - 1,
  },
  risk: { gap: spacing.s1 },
  item: { paddingLeft: spacing.s4, borderLeftWidth: 1, borderLeftColor: colors.B06 },
  label: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, minHeight: 28 },
  example: { flexDirection: 'row', gap: spacing.s2 },
  exampleText: { flex: 1 },
}));
