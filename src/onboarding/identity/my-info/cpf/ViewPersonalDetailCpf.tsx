/*
 * Draws the customer's CPF balances and employer contributions in the ZUI design. Data and control
 * both come from useCpf: it hands over formatted balances, the contributions to show now and, when
 * the list is long, the props of a button that expands or shortens it. Pressing that button
 * changes state inside the hook, which renders this view again with more or fewer rows.
 * Contributions arrive raw and become text row by row.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { SectionHeader } from '@/onboarding/identity/my-info/SectionHeader';
import type { CpfContribution } from '@/store/user/records';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { describeContribution, useCpf } from './useCpf';

/**
 * Without a CPF record useCpf gives two empty lists, so the account heading and rows go, while the
 * band stays with the empty text beneath it. An undefined amount shows as '-'. The index can serve
 * as a contribution's key because the hook shows a prefix of one list: expanding appends rows and
 * leaves the earlier indexes as they were.
 */
export function ViewPersonalDetailCpf() {
  const { personal_detail_screen: texts, my_info } = useTranslations();
  const styles = useStyles();
  const { accounts, contributions, toggle } = useCpf();
  return (
    <View>
      {accounts.length > 0 && <SectionHeader title={`${texts.cpf_account_text} (SGD)`} />}
      {accounts.map(({ title, amount = '-' }) => (
        <View key={title} accessible style={styles.account}>
          <Line left={title} right={amount} />
        </View>
      ))}
      <View style={styles.band}>
        <SectionHeader title={texts.employer_contributions_text} style={styles.bandTitle} />
      </View>
      {contributions.map((data, index) => (
        <Contribution key={index} data={data} />
      ))}
      {contributions.length === 0 && (
        <ZUITextView variant="Body2-Reg" color="B03" style={styles.empty}>
          {my_info.no_cpf_text}
        </ZUITextView>
      )}
      {toggle && (
        <View style={styles.toggle}>
          <ZUITextButton {...toggle} />
        </View>
      )}
    </View>
  );
}

function Contribution({ data }: { data: CpfContribution }) {
  const styles = useStyles();
  const { employer, amount, month, date } = describeContribution(data);
  return (
    <View accessible style={styles.contribution}>
      <Line left={employer} right={amount} />
      <Line isCaption left={month} right={date} />
    </View>
  );
}

function Line({
  left,
  right,
  isCaption = false,
}: {
  left: string;
  right: string;
  isCaption?: boolean;
}) {
  const styles = useStyles();
  // The const assertions keep variant and color as literal types, which would otherwise widen to
  // string before the spread.
  const look = isCaption
    ? ({ variant: 'Caption1-Reg', color: 'B03' } as const)
    : ({ variant: 'Body2-Reg' } as const);
  return (
    <View style={styles.line}>
      <ZUITextView {...look} style={styles.left}>
        {left}
      </ZUITextView>
      <ZUITextView {...look} style={styles.right}>
        {right}
      </ZUITextView>
    </View>
  );
}

/**
 * The band's negative margin and equal padding cancel out for its title, so the background reaches
 * spacing.s4 further on both sides while the text keeps its place. In a line, left takes the spare
 * width and right has digits of equal width, so that amounts line up.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  account: { marginBottom: spacing.s3 },
  band: {
    marginTop: spacing.s3,
    marginHorizontal: -spacing.s4,
    paddingHorizontal: spacing.s4,
    backgroundColor: colors.B06,
  },
  bandTitle: { marginTop: 0 },
  contribution: {
    gap: spacing.s1,
    paddingVertical: spacing.s3,
    borderBottomWidth: 1,
    borderColor: colors.B06,
  },
  line: { flexDirection: 'row', gap: spacing.s3 },
  left: { flex: 1 },
  right: { fontVariant: ['tabular-nums'] },
  empty: { margin: spacing.s6, textAlign: 'center' },
  toggle: { alignItems: 'center', marginTop: spacing.s4 },
}));
