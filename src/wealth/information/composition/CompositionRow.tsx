/*
 * Draws a security as a plain card without a press: name and share at the top, with class and
 * ticker under the name, and the description below. All data comes in through props.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useSplit } from '@/ui/surfaces/useSplit';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { getShareText } from './compositionLists';

interface Composition {
  displayName: string;
  /**
   * An empty one counts as missing and leaves no line behind.
   */
  description?: string;
  ticker?: string;
  /** The key of its asset class, and the name. */
  category?: string;
  /**
   * Goes before category, which is shown only if this is missing.
   */
  displayText?: string;
  /** Percent of the portfolio. */
  weightage?: number | string;
}

interface CompositionRowProps {
  composition: Composition;
  style?: StyleProp<ViewStyle>;
}

const testIds = addPackage({
  CONTAINER: 'container',
  DISPLAY_NAME: 'display_name',
  DESCRIPTION: 'description',
});

/** One security of a portfolio, on a card of its own. */
export function CompositionRow({ composition, style }: CompositionRowProps) {
  // Class and ticker are joined only after missing parts are dropped: "Equity" and "E1" give
  // "Equity  •  E1", and a ticker alone gives "E1" without a dot. The share is compared with
  // undefined, so a weightage of 0 is still written.
  const { displayName, description, ticker, category, displayText, weightage } = composition;
  const styles = useStyles();
  const split = useSplit();
  return (
    <View accessible testID={testIds.CONTAINER} style={[styles.card, style]}>
      <View style={styles.top}>
        <View style={[split.start, styles.names]}>
          <ZUITextView variant="Sub3-Semi" testID={testIds.DISPLAY_NAME}>
            {displayName}
          </ZUITextView>
          <ZUITextView variant="Label4-Wide" color="B03" upperCase>
            {[displayText ?? category, ticker].filter(Boolean).join('  •  ')}
          </ZUITextView>
        </View>
        {weightage !== undefined && (
          <ZUITextView variant="Sub2-Semi">{getShareText(weightage)}</ZUITextView>
        )}
      </View>
      {description ? (
        <ZUITextView variant="Caption1-Reg" color="B03" testID={testIds.DESCRIPTION}>
          {description}
        </ZUITextView>
      ) : null}
    </View>
  );
}

/**
 * The outer margins suit a card that stands by itself. A caller that spaces its cards, as
 * SecuritiesTab does, sets them to 0 through style, which is applied last.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  card: {
    gap: spacing.s2,
    marginHorizontal: spacing.s4,
    marginTop: spacing.s3,
    padding: spacing.s4,
    borderRadius: spacing.s2,
    backgroundColor: colors.W02,
  },
  top: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: spacing.s3 },
  names: { gap: spacing.s1 },
}));
