import { View } from 'react-native';

import type { RouteName } from '@/constants/routes';
import { EditFilled } from '@/forms-charts/icons/EditFilled';
import { useParties } from '@/funding/recurring/auto-invest/parties/useParties';
import { getIsShort } from '@/funding/recurring/instructions/portfolioOptions';
import type { StandingInstruction } from '@/funding/recurring/store/standingInstructionsSlice';
import { formatCurrencyAmount } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { format, STANDING_INSTRUCTION_DATE_FORMAT } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { PortfolioActiveCommonWalletAddFunds } from '@/shared/common-wallet/PortfolioActiveCommonWalletAddFunds';
import { getFrequencyTextValue, readSchedule } from '@/shared/funding/transferDay';
import { useAppSelector } from '@/store/hooks';
import { getPortfolio } from '@/store/portfolio/selectors';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { Spinner } from '@/ui/surfaces/Spinner';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

export const testIds = addPackage({
  TRANSFER_CAPTION: 'transfer_caption',
  RECUR_EDIT_ICON: 'recur_edit_icon',
  RECUR_AMOUNT_TXT: 'recur_amount_txt',
  RECUR_AMOUNT_VALUE: 'recur_amount_value',
  RECUR_TRANSFER_DATE_TXT: 'recur_transfer_date_txt',
  RECUR_TRANSFER_DATE_VALUE: 'recur_transfer_date_value',
  RECUR_INSUF_BALANCE_TXT: 'recur_balance_txt',
  RECUR_ADD_BALANCE: 'recur_add_balance',
  PAUSE_TRANSFER: 'pause_transfer',
  SKIP_TRANSFER: 'skip_transfer',
  EDIT_TRANSFER: 'edit_transfer',
  RECUR_FREQUENCY: 'recur_frequency',
  RECUR_FREQUENCY_VALUE: 'recur_frequency_value',
  RECUR_STATUS: 'recur_status',
  RECUR_STATUS_VALUE: 'recur_status_value',
});

interface HKStandingInstructionCardProps {
  instruction: StandingInstruction;
  /** Where adding funds leads back to. */
  sourceScreen: RouteName;
  /** It is being changed. */
  isBusy: boolean;
  /** Offers what can be done with it. Missing while another one is being changed. */
  onEditIconPress?: () => void;
}

/** One recurring transfer: what moves, when, and whether there is enough money for it. */
export function HKStandingInstructionCard({
  instruction,
  sourceScreen,
  isBusy,
  onEditIconPress,
}: HKStandingInstructionCardProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const strings = useTranslations();
  const { recurring, recurring_transfer_card: texts } = strings;
  const { source, target } = useParties(instruction);
  const { amount, currency, skipDate, status } = instruction;
  const isPaused = status.label === 'PAUSED';
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <ZUITextView variant="Sub3-Semi" style={styles.caption} testID={testIds.TRANSFER_CAPTION}>
          {interpolate(texts.caption, { from: source.title, to: target.title })}
        </ZUITextView>
        {isBusy ? (
          <Spinner color={colors.B07} size={20} />
        ) : (
          <ZUIIconButton
            aria-label={texts.menu_label}
            icon={EditFilled}
            size={20}
            disabled={!onEditIconPress}
            testID={testIds.RECUR_EDIT_ICON}
            onPress={onEditIconPress}
          />
        )}
      </View>
      <View style={styles.cells}>
        <RowItem
          label={recurring.amount}
          value={formatCurrencyAmount(amount, currency)}
          labelTestID={testIds.RECUR_AMOUNT_TXT}
          valueTestID={testIds.RECUR_AMOUNT_VALUE}
        />
        <RowItem
          label={recurring.transferdate}
          value={format(skipDate, STANDING_INSTRUCTION_DATE_FORMAT)}
          labelTestID={testIds.RECUR_TRANSFER_DATE_TXT}
          valueTestID={testIds.RECUR_TRANSFER_DATE_VALUE}
        />
        <RowItem
          label={recurring.frequency}
          value={getFrequencyTextValue(readSchedule(instruction), strings)}
          labelTestID={testIds.RECUR_FREQUENCY}
          valueTestID={testIds.RECUR_FREQUENCY_VALUE}
        />
        <RowItem
          label={recurring.status}
          value={texts.statuses[status.label]}
          valueColorCode={isPaused ? 'G04' : 'GR02'}
          labelTestID={testIds.RECUR_STATUS}
          valueTestID={testIds.RECUR_STATUS_VALUE}
        />
      </View>
      {!isPaused && <LowBalanceNote instruction={instruction} sourceScreen={sourceScreen} />}
    </View>
  );
}

interface RowItemProps {
  label: string;
  value: string;
  labelTestID: string;
  valueTestID: string;
  valueColorCode?: ColorName;
}

function RowItem({ label, value, labelTestID, valueTestID, valueColorCode = 'B01' }: RowItemProps) {
  const styles = useStyles();
  return (
    <View style={styles.cell}>
      <ZUITextView variant="Caption1-Reg" color="B03" testID={labelTestID}>
        {label}
      </ZUITextView>
      <ZUITextView variant="Body2-Reg" color={valueColorCode} testID={valueTestID}>
        {value}
      </ZUITextView>
    </View>
  );
}

/** Only a cash portfolio's balance is known; a bank's isn't. */
function LowBalanceNote({
  instruction: { fromPortfolio, deductionSource, amount },
  sourceScreen,
}: Pick<HKStandingInstructionCardProps, 'instruction' | 'sourceScreen'>) {
  const styles = useStyles();
  const { brand_refresh, recurring, recurring_transfer_card: texts } = useTranslations();
  const { blocked_text } = brand_refresh.auto_invest_screen.details_section;
  const portfolio = useAppSelector((state) => getPortfolio(state, fromPortfolio.id));
  if (!portfolio || deductionSource === 'BANK') return null;
  if (portfolio.isWithdrawalBlocked)
    return (
      <>
        <ZUIDivider color="B06" />
        <ZUITextView variant="Caption1-Reg">
          {interpolate(blocked_text, { name: portfolio.name })}
        </ZUITextView>
      </>
    );
  const isLow = getIsShort(portfolio, amount);
  return (
    // Around the note: it also says that the money has come, and by then the note has gone.
    <PortfolioActiveCommonWalletAddFunds portfolio={portfolio} sourceScreen={sourceScreen}>
      {(addFunds) =>
        isLow && (
          <>
            <ZUIDivider color="B06" />
            <View style={styles.row}>
              <ZUITextView
                variant="Caption1-Reg"
                style={styles.caption}
                testID={testIds.RECUR_INSUF_BALANCE_TXT}
              >
                {interpolate(texts.low_balance_text, { name: portfolio.name })}
              </ZUITextView>
              <ZUITextButton size="small" testID={testIds.RECUR_ADD_BALANCE} onPress={addFunds}>
                {recurring.addfunds}
              </ZUITextButton>
            </View>
          </>
        )
      }
    </PortfolioActiveCommonWalletAddFunds>
  );
}

const useStyles = makeStyles(({ card, spacing }) => ({
  card: {
    ...card,
    // As high as the highest beside it.
    flex: 1,
    gap: spacing.s3,
    padding: spacing.s4,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  caption: { flex: 1 },
  cells: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.s3 },
  cell: { width: '50%', gap: 2, paddingRight: spacing.s2 },
}));
