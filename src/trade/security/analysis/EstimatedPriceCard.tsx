import type { ReactNode } from 'react';
import { type TextStyle, View } from 'react-native';

import { createIcon } from '@/forms-charts/icons/createIcon';
import { renderPriceValue } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { placeOnScale, SCALE_MARGIN } from './priceScale';

const testIDs = addPackage({
  ESTIMATED_PRICE_CARD: 'estimated_price_card',
  LABEL: 'label',
  AVG_LABEL: 'avg_label',
  CURRENT_LABEL: 'current_label',
  LABEL_VALUE: 'label_value',
  AVG_LABEL_VALUE: 'avg_label_value',
  CURRENT_LABEL_VALUE: 'current_label_value',
});

const ARROW = 8;
const SHORT_MARKER = 18;
/** Long enough to pass the labels of the range's ends. */
const LONG_MARKER = 52;
const TICKS = [0, 1, 2, 3, 4, 5, 6, 7, 8];
const Arrow = createIcon('M0 1h8L4 8Z', { box: ARROW });

interface EstimatedPriceCardProps {
  /** `current` is missing until a price is known. */
  data: { high: number; average: number; low: number; current?: number };
  currency?: string;
}

/** The analysts' targets on a scale, with today's price above it and their average below. */
export function EstimatedPriceCard({ data, currency }: EstimatedPriceCardProps) {
  const styles = useStyles();
  const { colors, charts, growLength } = useTheme();
  const isTextLarge = useLargeText();
  const texts = useActTranslations().stock_details_screen.estimated_price_section;
  const { high, average, low, current } = data;
  const currentPlace = placeOnScale(current ?? low, low, high);
  const averagePlace = placeOnScale(average, low, high);
  const price = (value: number) => renderPriceValue(value, currency);
  const ends = (
    <View style={[styles.ends, !isTextLarge && styles.besideMarker]}>
      <Label id="LABEL" caption={texts.low_text} value={price(low)} align="left" />
      <Label
        id="LABEL"
        caption={texts.high_text}
        value={price(high)}
        align={isTextLarge ? 'left' : 'right'}
      />
    </View>
  );
  return (
    <View testID={testIDs.ESTIMATED_PRICE_CARD}>
      {!!current && (
        <>
          <Along place={currentPlace}>
            <Label id="CURRENT_LABEL" caption={texts.current_text} value={price(current)} />
          </Along>
          <Along place={currentPlace}>
            <Marker length={SHORT_MARKER} color={colors.B01} pointsUp />
          </Along>
        </>
      )}
      <View style={styles.scale}>
        <View style={styles.range}>
          {TICKS.map((tick) => (
            <View key={tick} style={styles.tick} />
          ))}
        </View>
      </View>
      <View>
        {!isTextLarge && ends}
        <Along place={averagePlace}>
          <Marker
            length={isTextLarge ? SHORT_MARKER : growLength(LONG_MARKER)}
            color={charts.line}
          />
        </Along>
      </View>
      <Along place={averagePlace}>
        <Label id="AVG_LABEL" caption={texts.average_text} value={price(average)} />
      </Along>
      {isTextLarge && ends}
    </View>
  );
}

/** Puts its child at a place from 0 to 1, without ever letting it stick out. */
function Along({ place, children }: { place: number; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.along}>
      <View style={{ flexGrow: place }} />
      {children}
      <View style={{ flexGrow: 1 - place }} />
    </View>
  );
}

function Marker({
  length,
  color,
  pointsUp,
}: {
  length: number;
  color: string;
  pointsUp?: boolean;
}) {
  const styles = useStyles();
  return (
    <View style={[styles.marker, { height: length }, pointsUp && styles.turned]}>
      <View style={[styles.markerLine, { backgroundColor: color }]} />
      <Arrow color={color} />
    </View>
  );
}

interface LabelProps {
  id: 'LABEL' | 'AVG_LABEL' | 'CURRENT_LABEL';
  caption: string;
  value: string;
  align?: TextStyle['textAlign'];
}

function Label({ id, caption, value, align: textAlign = 'center' }: LabelProps) {
  const { fonts } = useTheme();
  return (
    <View accessible>
      <ZUITextView variant="Caption1-Reg" color="B03" testID={testIDs[id]} style={{ textAlign }}>
        {caption}
      </ZUITextView>
      <ZUITextView
        variant="Sub3-Semi"
        testID={testIDs[`${id}_VALUE`]}
        style={[fonts.figures, { textAlign }]}
      >
        {value}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing, radius }) => ({
  along: { flexDirection: 'row' },
  scale: {
    height: spacing.s1,
    marginHorizontal: ARROW / 2,
    borderRadius: radius.max,
    backgroundColor: colors.B06,
  },
  range: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: `${100 * SCALE_MARGIN}%`,
    backgroundColor: colors.primaryOutlineVariant,
  },
  tick: { width: 1, height: spacing.s3, backgroundColor: colors.primaryOutlineVariant },
  ends: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  besideMarker: { position: 'absolute', top: spacing.s3, left: 0, right: 0 },
  marker: { width: ARROW, alignItems: 'center' },
  turned: { transform: [{ rotate: '180deg' }] },
  markerLine: { flex: 1, width: 2, marginBottom: -2 },
}));
