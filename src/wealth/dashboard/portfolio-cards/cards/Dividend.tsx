import { View } from 'react-native';
import { Path } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { portfolioCardTestIDs as ids } from '@/wealth/dashboard/portfolio-cards/testIds';
import { Amount } from '@/wealth/dashboard/shared/Amount';

import { ic_total_returns } from './icons';

interface DividendProps {
  caption: string;
  currency: string;
  amount: number;
}

/** Points up at the return, of which it is a part. */
export function Dividend({ caption, currency, amount }: DividendProps) {
  const styles = useStyles();
  const split = useSplit();
  const { colors } = useTheme();
  return (
    <View style={styles.box}>
      <View style={styles.pointer}>
        <SVGExt width={16} height={11} viewBox="0 0 16 11">
          <Path d="M8 0L16 11H0Z" fill={colors.GR01} />
        </SVGExt>
      </View>
      <ZUIIcon source={ic_total_returns} size={16} color="GR02" />
      <View style={split.row}>
        <ZUITextView
          variant="Caption1-Reg"
          color="GR02"
          style={split.start}
          testID={ids.DIVIDEND_CAPTION}
        >
          {caption}
        </ZUITextView>
        <Amount
          amount={amount}
          currency={currency}
          textVariant="Caption1-Semi"
          testID={ids.DIVIDEND_AMOUNT}
        />
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingHorizontal: spacing.s3,
    paddingVertical: spacing.s2,
    borderRadius: radius.s,
    backgroundColor: colors.GR01,
  },
  pointer: { position: 'absolute', top: -10, right: 32 },
}));
