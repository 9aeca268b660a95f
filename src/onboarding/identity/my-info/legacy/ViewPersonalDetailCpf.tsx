/*
 * Draws the CPF balances and employer contributions in the older design. It takes its data from
 * the same hook as the newer view, so the cut-off, the formatting of balances and the expanding
 * work alike in both. The hook's button props are spread onto this design's own button, and a
 * press changes the hook's state and renders the list again.
 */
import { View } from 'react-native';

import { CURRENCIES } from '@/constants/countries';
import { useTranslations } from '@/localisation/context';
import { useCpf } from '@/onboarding/identity/my-info/cpf/useCpf';
import { TextButton } from '@/ui/press/TextButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { AppText } from '@/ui/text/AppText';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { ContributionHistory } from './ContributionHistory';
import { CPFAccount } from './CpfAccountSection';
import { SectionHeader } from './SectionHeader';

/**
 * Without a CPF record the account heading and rows are missing, and the band is followed by the
 * empty text. An account without an amount is passed on as it is, and CPFAccount writes the dash.
 * Index keys hold because expanding the list adds rows at its end.
 */
export function ViewPersonalDetailCpf() {
  const { personal_detail_screen: texts, my_info } = useTranslations();
  const { colors } = useTheme();
  const styles = useStyles();
  const { accounts, contributions, toggle } = useCpf();
  return (
    <View style={styles.list}>
      {accounts.length > 0 && (
        <SectionHeader direction="row" text1={texts.cpf_account_text} text2={CURRENCIES.SGD} />
      )}
      {accounts.map((account) => (
        <CPFAccount key={account.title} {...account} />
      ))}
      <View style={styles.band}>
        <AppText role="heading" variant="overline" color={colors.B03} style={styles.bandTitle}>
          {texts.employer_contributions_text.toUpperCase()}
        </AppText>
        <AppText variant="overline" color={colors.B03}>
          {texts.paid_on_text.toUpperCase()}
        </AppText>
      </View>
      {contributions.map((data, index) => (
        <ContributionHistory key={index} data={data} />
      ))}
      {contributions.length === 0 && (
        <AppText centered variant="body2" color={colors.B03}>
          {my_info.no_cpf_text}
        </AppText>
      )}
      <ZUIDivider />
      {toggle && <TextButton {...toggle} color={colors.B07} style={styles.toggle} />}
    </View>
  );
}

/**
 * The band's negative side margin widens its background by spacing.s4 on both sides, and the equal
 * padding brings its texts back in line with the rows. The title takes the spare width, which
 * pushes the second caption to the right edge.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  list: { gap: spacing.s4, marginTop: spacing.s3 },
  band: {
    flexDirection: 'row',
    marginHorizontal: -spacing.s4,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
    backgroundColor: colors.B06,
  },
  bandTitle: { flex: 1 },
  toggle: { alignSelf: 'center' },
}));
