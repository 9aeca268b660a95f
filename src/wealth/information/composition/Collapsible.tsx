/*
 * Draws one ETF as a row that a press opens and closes, with the caller's children in the part
 * that folds away. Collapsible sets the theme and Row does the rest. Whether it is open is known
 * to Row alone and isn't reported to the caller.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { getRiskRatingMapping } from '@/app/init/store/selectors';
import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { CaretUp } from '@/forms-charts/icons/CaretUp';
import { formatFmsNumber } from '@/localisation/amounts';
import { useAppSelector } from '@/store/hooks';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUICollapsibleView } from '@/ui/surfaces/ZUICollapsibleView';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { makeStyles } from '@/ui/theme/useTheme';
import { getIsCustomPortfolio } from '@/utils/portfolios';
import type { EtfRow } from '@/wealth/catalogue/store/compositionSelectors';
import { getEtfTraits } from '@/wealth/catalogue/store/etfDetails';

interface CollapsibleProps {
  item: Pick<EtfRow, 'symbol' | 'displayName' | 'displayText' | 'color' | 'allocation' | 'details'>;
  /** Starts open. */
  expand?: boolean;
  /**
   * If it is left out, the row gets a line below it.
   */
  isLastRow?: boolean;
  isThemeDark?: boolean;
  /**
   * Matters only while the allocation is undefined: it then decides between a dash and no share at
   * all.
   */
  portfolioType?: string;
  /**
   * Has an effect only if the item also has a displayText.
   */
  showClass?: boolean;
  /**
   * Governs the whole column at the right, so share and risk can't be asked for separately.
   */
  showPercentAndRisk?: boolean;
  /** Shown while it is open. */
  children?: ReactNode;
}

/** One ETF of a composition, which opens to tell more. */
export function Collapsible({ isThemeDark, ...row }: CollapsibleProps) {
  // Row is a component of its own because its hooks have to run below ThemeScope. If useStyles
  // were called here, it would run above the scope and not see isThemeDark.
  return (
    <ThemeScope isDark={isThemeDark}>
      <Row {...row} />
    </ThemeScope>
  );
}

function Row({
  item,
  expand = false,
  isLastRow,
  portfolioType,
  showClass,
  showPercentAndRisk,
  children,
}: CollapsibleProps) {
  const styles = useStyles();
  const split = useSplit();
  // Only the first render reads expand. A later change of the prop doesn't open or close a row
  // that is already mounted.
  const [isOpen, setOpen] = useState(expand);
  // Missing traits don't break the lookup. If it finds no text, the risk is left out and the share
  // stands alone.
  const risk = useAppSelector(getRiskRatingMapping)[getEtfTraits(item)?.riskScore ?? ''];
  // What is on offer for a mix of one's own has no share yet.
  const hasShare = item.allocation !== undefined || !getIsCustomPortfolio(portfolioType);
  return (
    <View style={!isLastRow && styles.divided}>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        aria-expanded={isOpen}
        scaleOnPress={false}
        throttleTime={0}
        onPress={() => setOpen(!isOpen)}
        style={styles.header}
      >
        <View style={split.row}>
          <View style={[split.start, styles.names]}>
            <ZUITextView variant="Sub3-Semi">{item.displayName}</ZUITextView>
            <View style={styles.facts}>
              <Fact>{item.symbol}</Fact>
              {showClass && item.displayText ? (
                <>
                  <View style={[styles.dot, { backgroundColor: item.color }]} />
                  <Fact>{item.displayText}</Fact>
                </>
              ) : null}
            </View>
          </View>
          {showPercentAndRisk && (
            <View style={styles.figures}>
              {hasShare && (
                <ZUITextView variant="Sub3-Semi">{shareText(item.allocation)}</ZUITextView>
              )}
              {risk ? <Fact>{risk}</Fact> : null}
            </View>
          )}
        </View>
        <ZUIIcon source={isOpen ? CaretUp : CaretDown} size={16} color="B07" />
      </AnimatedRipple>
      <ZUICollapsibleView expanded={isOpen} style={styles.body}>
        {children}
      </ZUICollapsibleView>
    </View>
  );
}

/**
 * Takes a plain string, so texts that may be missing, such as the risk and the class, are tested
 * before they get here.
 */
const Fact = ({ children }: { children: string }) => (
  <ZUITextView variant="Caption1-Reg" color="B03">
    {children}
  </ZUITextView>
);

/**
 * An undefined share becomes a dash; hasShare lets that through only for portfolios that aren't
 * custom. If the formatter gives back nothing, "0.00" steps in, so the text is "0.00%" and not a
 * bare percent sign.
 */
const shareText = (share?: number) =>
  share === undefined ? '-' : `${formatFmsNumber(share) || '0.00'}%`;

/**
 * The dot's left margin adds to the gap of the facts, which sets the class further from the symbol
 * than from its own dot.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  divided: { borderBottomWidth: 1, borderBottomColor: colors.B05 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s3,
  },
  names: { gap: spacing.s1 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s1 },
  dot: { width: 8, height: 8, marginLeft: spacing.s2, borderRadius: radius.max },
  figures: { alignItems: 'flex-end', gap: spacing.s1 },
  body: { paddingBottom: spacing.s4 },
}));
