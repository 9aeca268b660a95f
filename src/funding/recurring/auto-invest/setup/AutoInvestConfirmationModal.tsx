import { ScrollView, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { CheckCircleFilled } from '@/forms-charts/icons/CheckCircleFilled';
import { PartyRow } from '@/funding/recurring/auto-invest/parties/PartyRow';
import { useParties } from '@/funding/recurring/auto-invest/parties/useParties';
import { getIsShort } from '@/funding/recurring/instructions/portfolioOptions';
import type { StandingInstruction } from '@/funding/recurring/store/standingInstructionsSlice';
import { formatCurrencyAmount } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { AUTO_INVEST_SETUP_EVENTS } from '@/services/analytics/autoInvest';
import { logAnalytics } from '@/services/analytics/logEvent';
import { getFrequencyTextValue, readSchedule } from '@/shared/funding/transferDay';
import { selectAreDocumentsDue } from '@/shared/onboarding/useDocumentsToDo';
import { useAppSelector } from '@/store/hooks';
import { getPortfolio } from '@/store/portfolio/selectors';
import { Announced } from '@/ui/feedback/Announced';
import { FullScreenModal } from '@/ui/modals/FullScreenModal';
import { ZelButton } from '@/ui/press/ZelButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { autoInvestSuccessTestIDs as ids } from './testIds';

interface SuccessProps {
  instruction: StandingInstruction;
  /** What a cash portfolio is called that was opened just now */
  newName: string;
  onViewAll: () => void;
}

interface AutoInvestConfirmationModalProps extends Omit<SuccessProps, 'instruction'> {
  /** The one that was created; until then nothing shows. */
  instruction?: StandingInstruction;
}

/** Says what was set up. It stays until the customer leaves. */
export function AutoInvestConfirmationModal({
  instruction,
  ...rest
}: AutoInvestConfirmationModalProps) {
  const { colors } = useTheme();
  const { success_title } = useTranslations().brand_refresh.auto_invest_screen.setup_section;
  return (
    <FullScreenModal
      isVisible={!!instruction}
      label={success_title}
      statusBarColor={colors.materialContainerLow}
      onHardwareBackPress={rest.onViewAll}
    >
      {instruction && <Success {...rest} instruction={instruction} />}
    </FullScreenModal>
  );
}

function Success({ instruction, newName, onViewAll }: SuccessProps) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const strings = useTranslations();
  const texts = strings.brand_refresh.auto_invest_screen.setup_section;
  const { source, target } = useParties(instruction);
  const { fromPortfolio, deductionSource, amount, currency } = instruction;
  const payer = useAppSelector((state) => getPortfolio(state, fromPortfolio.id));
  // One that was opened just now is empty.
  const isShort = deductionSource === 'CASH' && (!payer || getIsShort(payer, amount));
  const areDocumentsDue = useAppSelector(selectAreDocumentsDue);
  // When the first transfer is made depends on the documents.
  const isSkipped = deductionSource === 'BANK' && areDocumentsDue;
  const name = source.title || newName;
  const date = getDate(instruction.skipDate);
  const rows = [
    [texts.amount_label, formatCurrencyAmount(amount, currency)],
    [texts.frequency_label, getFrequencyTextValue(readSchedule(instruction), strings)],
    ...(isSkipped ? [] : [[texts.first_transfer_label, date]]),
  ];
  const describeStart = () => {
    if (isSkipped) return strings.recurring_transfer_rules.documents_texts.bank;
    const text = isShort ? texts.success_short_description : texts.success_description;
    return interpolate(text, { name, date });
  };
  const viewAll = () => {
    logAnalytics(AUTO_INVEST_SETUP_EVENTS.viewAllClick);
    onViewAll();
  };
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.body}>
        <View style={styles.head}>
          <ZUIIcon source={CheckCircleFilled} size={72} color="systemPositivePositive" />
          <Announced>
            <TextView variant="Headline-Bolder-Md" style={styles.centred}>
              {texts.success_title}
            </TextView>
          </Announced>
          <TextView color="materialOnSurfaceVariant" style={styles.centred}>
            {describeStart()}
          </TextView>
        </View>
        <View style={styles.card}>
          <PartyRow {...source} title={name} testID={ids.FROM_PORTFOLIO} />
          <PartyRow {...target} testID={ids.TO_PORTFOLIO} />
          {rows.map(([label, value]) => (
            <View key={label} style={styles.row}>
              <TextView color="materialOnSurfaceVariant" testID={ids.DATA_LABEL}>
                {label}
              </TextView>
              <TextView variant="Body-Bolder-Md" style={styles.value} testID={ids.DATA_VALUE}>
                {value}
              </TextView>
            </View>
          ))}
        </View>
      </ScrollView>
      <View style={styles.buttons}>
        <ZelButton size="large" testID={ids.VIEW_ALL_CTA} onPress={viewAll}>
          {texts.view_all_cta}
        </ZelButton>
        <ZelButton
          size="large"
          variant="secondary"
          testID={ids.HOME_CTA}
          onPress={() => navigate(Routes.COMMON_HOME_TAB)}
        >
          {texts.home_cta}
        </ZelButton>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.materialContainerLow },
  body: { gap: spacing.s6, padding: spacing.s4, paddingTop: spacing.s10 },
  head: { alignItems: 'center', gap: spacing.s2 },
  centred: { textAlign: 'center' },
  card: {
    gap: spacing.s4,
    padding: spacing.s4,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.materialSurfaceBright,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.s3 },
  value: { flexShrink: 1, textAlign: 'right' },
  buttons: { gap: spacing.s2, padding: spacing.s4, paddingBottom: spacing.s6 },
}));
