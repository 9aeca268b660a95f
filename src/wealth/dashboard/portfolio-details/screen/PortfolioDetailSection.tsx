import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { SectionCard } from '@/wealth/dashboard/shared/SectionCard';

const testIds = addPackage({ PORTFOLIO_ID: 'portfolio_id' });

interface PortfolioDetailSectionProps {
  id: string;
  inceptionDate?: string;
}

/** A portfolio's number, and since when it exists. */
export function PortfolioDetailSection({ id, inceptionDate }: PortfolioDetailSectionProps) {
  const styles = useStyles();
  const { portfolio, fundWithdrawal, portfoliosDetailsActive } = useTranslations();
  return (
    <SectionCard title={portfolio.portfolioDetail}>
      <View style={styles.row}>
        <Fact caption={fundWithdrawal.portfolioTitleID} value={id} testID={testIds.PORTFOLIO_ID} />
        {Boolean(inceptionDate) && (
          <Fact caption={portfoliosDetailsActive.createdOn} value={getDate(inceptionDate)} />
        )}
      </View>
    </SectionCard>
  );
}

function Fact({ caption, value, testID }: { caption: string; value: string; testID?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.column}>
      <ZUITextView variant="Caption1-Reg" color="B03">
        {caption}
      </ZUITextView>
      <ZUITextView selectable variant="Sub3-Semi" testID={testID}>
        {value}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ growLength, spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.s10, rowGap: spacing.s2 },
  column: { flexGrow: 1, flexShrink: 1, flexBasis: growLength(96), gap: spacing.s1 },
}));
