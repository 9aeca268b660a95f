/*
 * Connects `useUsdPot`, which holds the amounts, the slider's props and the disclaimer, to a card
 * where the slider stands between the invested and the projected amount.
 */
import { ZUISlider } from '@/ui/controls/ZUISlider';
import { makeStyles } from '@/ui/theme/useTheme';
import { DisclaimerPopup } from '@/wealth/information/popup/shared/DisclaimerPopup';

import { CaptionedAmount } from './CaptionedAmount';
import { CardBody } from './CardBody';
import { useUsdPot } from './shared/useUsdPot';
import { WavesBgView } from './WavesBgView';

/** What US dollars become in a year, here and in a savings account. */
export function UsdPotCalc() {
  const styles = useStyles();
  // Both amounts are spread first and then get `amount` again with a trailing space; in the other
  // order the spread would undo it.
  const { invested, projected, disclaimer, slider } = useUsdPot();
  return (
    <CardBody>
      <WavesBgView style={styles.card}>
        <CaptionedAmount {...invested} amount={`${invested.amount} `} />
        <ZUISlider {...slider} invertedThumb />
        <CaptionedAmount {...projected} amount={`${projected.amount} `} isResult />
      </WavesBgView>
      <DisclaimerPopup disclaimerText={disclaimer} />
    </CardBody>
  );
}

/**
 * The hidden overflow clips the waves to the card's outline.
 */
const useStyles = makeStyles(({ card, spacing }) => ({
  card: {
    ...card,
    gap: spacing.s3,
    padding: spacing.s4,
    overflow: 'hidden',
  },
}));
