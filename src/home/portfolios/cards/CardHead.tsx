import { View } from 'react-native';

import { getPortfolioLabel } from '@/app/init/store/selectors';
import { PortfolioIcon } from '@/shared/portfolios/PortfolioIcon';
import { useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** Which portfolio a card is about. */
export function CardHead({ item, round }: { item: Portfolio; round?: boolean }) {
  const styles = useStyles();
  const label = useAppSelector((state) => getPortfolioLabel(state, item.id));
  return (
    <View style={styles.head}>
      <PortfolioIcon id={item.id} size={48} round={round} />
      <ZUITextView role="heading" variant="Price4-Reg" style={styles.text}>
        {item.name}
      </ZUITextView>
      {label !== item.name && (
        <ZUITextView variant="Caption1-Reg" color="B03" style={styles.text}>
          {label}
        </ZUITextView>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  head: { width: '100%', alignItems: 'center', gap: spacing.s1, paddingTop: spacing.s6 },
  text: { textAlign: 'center' },
}));
