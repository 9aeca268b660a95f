import { View } from 'react-native';

import { selectBankListMapping } from '@/app/init/store/selectors';
import { GraphUp } from '@/forms-charts/icons/GraphUp';
import { IconContainer } from '@/forms-charts/icons/IconContainer';
import {
  getEgiroAccountTitle,
  getEgiroBankIcon,
} from '@/funding/recurring/egiro/bankAccountLabels';
import { bankLogo } from '@/funding/recurring/egiro/bankLogo';
import type { EgiroBankAccount } from '@/funding/recurring/store/egiroSlice';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface FundingPartiesProps {
  account?: EgiroBankAccount;
  destination: string;
}

/** Where the money comes from, and where it goes. */
export function FundingParties({ account, destination }: FundingPartiesProps) {
  const styles = useStyles();
  const { recurring, add_fund_screen_new } = useTranslations();
  const logos = useAppSelector(selectBankListMapping);
  const logo = account && getEgiroBankIcon(logos, account);
  const parties = [
    {
      label: recurring.from_label,
      name: account ? getEgiroAccountTitle(account) : add_fund_screen_new.link_bank_account_text,
      icon: bankLogo(logo),
    },
    { label: recurring.to_label, name: destination, icon: GraphUp },
  ];
  return (
    <View style={styles.card}>
      {parties.map(({ label, name, icon }) => (
        <View key={label} style={styles.row}>
          <IconContainer icon={icon} size={36} iconSize={20} />
          <View style={styles.texts}>
            <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
              {label}
            </TextView>
            <TextView variant="Body-Bolder-Md">{name}</TextView>
          </View>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  card: {
    gap: spacing.s3,
    padding: spacing.s3,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.materialOutlineVariant,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  texts: { flex: 1 },
}));
