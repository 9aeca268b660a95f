import { ScrollView, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { EditFilled } from '@/forms-charts/icons/EditFilled';
import { PartyRow } from '@/funding/recurring/auto-invest/parties/PartyRow';
import { useParties } from '@/funding/recurring/auto-invest/parties/useParties';
import { autoInvestEditTestIDs as ids } from '@/funding/recurring/auto-invest/testIds';
import type { StandingInstruction } from '@/funding/recurring/store/standingInstructionsSlice';
import { formatCurrencyAmount } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { AUTO_INVEST_DETAILS_EVENTS } from '@/services/analytics/autoInvest';
import { logAnalytics } from '@/services/analytics/logEvent';
import { getFrequencyTextValue, readSchedule } from '@/shared/funding/transferDay';
import { DocumentsNotice } from '@/shared/onboarding/DocumentsNotice';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { InstructionActions } from './InstructionActions';
import { LinkBanner } from './LinkBanner';
import { TopUpBanner } from './TopUpBanner';

interface InstructionDetailsProps {
  instruction: StandingInstruction;
  /** Where the list was opened */
  portfolioId?: string | number | null;
}

export function InstructionDetails({ instruction, portfolioId }: InstructionDetailsProps) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const strings = useTranslations();
  const { details_section, setup_section, list_section } = strings.brand_refresh.auto_invest_screen;
  const { source, target } = useParties(instruction);
  const { id, amount, currency, skipDate, status, deductionSource } = instruction;
  const events = AUTO_INVEST_DETAILS_EVENTS(deductionSource);
  const edit = () => navigate(Routes.AUTO_INVEST, { instructionId: id });
  const rows = [
    {
      label: setup_section.amount_label,
      value: formatCurrencyAmount(amount, currency),
      valueID: ids.AMOUNT_VALUE,
      edit: {
        label: details_section.edit_amount_label,
        event: events.editAmountClick,
        testID: ids.AMOUNT_EDIT_BTN,
      },
    },
    {
      label: setup_section.frequency_label,
      value: getFrequencyTextValue(readSchedule(instruction), strings),
      valueID: ids.FREQUENCY_VALUE,
      edit: {
        label: details_section.edit_frequency_label,
        event: events.editFrequencyClick,
        testID: ids.FREQUENCY_EDIT_BTN,
      },
    },
    {
      label: details_section.next_transfer_text,
      value: status.label === 'PAUSED' ? '–' : getDate(skipDate),
      valueID: ids.NEXT_TRANSFER_DATE,
      edit: undefined,
    },
  ];
  return (
    <ScrollView contentContainerStyle={styles.body}>
      <View style={styles.card}>
        <View style={styles.party}>
          <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
            {strings.recurring.from_label}
          </TextView>
          <PartyRow {...source}>
            {status.label === 'PAUSED' && (
              <ZelBadge tone="secondary" text={list_section.paused_text} style={styles.badge} />
            )}
          </PartyRow>
        </View>
        <View style={styles.party}>
          <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
            {strings.recurring.to_label}
          </TextView>
          <PartyRow {...target} />
        </View>
      </View>
      <View style={styles.card}>
        {rows.map((row) => (
          <View key={row.label} style={styles.row}>
            <View style={styles.texts}>
              <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
                {row.label}
              </TextView>
              <TextView variant="Body-Bolder-Lg" testID={row.valueID}>
                {row.value}
              </TextView>
            </View>
            {row.edit && (
              <ZUIIconButton
                icon={EditFilled}
                aria-label={row.edit.label}
                testID={row.edit.testID}
                onPress={() => {
                  if (row.edit) logAnalytics(row.edit.event);
                  edit();
                }}
              />
            )}
          </View>
        ))}
      </View>
      {deductionSource === 'CASH' ? (
        <TopUpBanner instruction={instruction} />
      ) : (
        <>
          <DocumentsNotice text={strings.recurring_transfer_rules.documents_texts.bank} />
          <LinkBanner instruction={instruction} />
        </>
      )}
      <InstructionActions instruction={instruction} portfolioId={portfolioId} />
    </ScrollView>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  body: { gap: spacing.s4, padding: spacing.s4 },
  card: {
    gap: spacing.s4,
    padding: spacing.s4,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.materialSurfaceBright,
  },
  party: { gap: spacing.s1 },
  badge: { alignSelf: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  texts: { flex: 1 },
}));
