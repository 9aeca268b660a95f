import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { getCurrencySymbol } from '@/localisation/amounts';
import type { LiveData } from '@/store/prices/useLiveData';
import { ChangeArrow, tradeTriangles } from '@/trade/security/components/tradeArrows';
import { ZelTopBar } from '@/ui/bars/ZelTopBar';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

const changeColors = { neutral: 'B03', positive: 'GR02', negative: 'R02' } as const;

/** The bar of an order form. The children stand at its right end. */
export function OrderHeader({ title, children }: { title: string; children?: ReactNode }) {
  const navigation = useAppNavigation();
  return (
    <ZelTopBar title={title} rightComponent={children} onBackPress={() => navigation.goBack()} />
  );
}

export function HeaderPrice({ live, currency }: { live: LiveData; currency: string }) {
  const styles = useStyles();
  const { width } = useFrame();
  const { currentPrice, changePercent, changeType = 'neutral' } = live;
  return (
    <View style={[styles.row, styles.price, { maxWidth: width * 0.42 }]}>
      <ZUITextView
        variant="Caption1-Semi"
        color="B03"
        maxFontSizeMultiplier={textScaling.controlLabel}
        style={styles.figure}
      >
        {getCurrencySymbol(currency) + currentPrice}
      </ZUITextView>
      {changePercent !== null && (
        <View style={styles.row}>
          <ChangeArrow changeType={changeType} icons={tradeTriangles} />
          <ZUITextView
            variant="Caption1-Semi"
            color={changeColors[changeType]}
            maxFontSizeMultiplier={textScaling.controlLabel}
            style={styles.figure}
          >
            {`${changePercent}%`}
          </ZUITextView>
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ fonts, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  // Larger text takes two lines, and leaves the title its room.
  price: { flexWrap: 'wrap', justifyContent: 'flex-end', rowGap: 0 },
  figure: fonts.figures,
}));
