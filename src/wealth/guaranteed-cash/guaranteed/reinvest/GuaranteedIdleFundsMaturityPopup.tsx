import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { MaturityOptionsEnum } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { useMoney } from '@/localisation/useMoney';
import { useAppDispatch } from '@/store/hooks';
import { refreshMoney } from '@/store/refreshMoney';
import { Choices } from '@/ui/controls/Choices';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import type { SheetProps } from '@/ui/sheets/SelectionSheet';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { getMaturityPeriod } from '@/wealth/dashboard/portfolio-cards/cards/guaranteed/maturityPeriod';
import type { TermProps } from '@/wealth/guaranteed-cash/guaranteed/term';
import { useGetGuaranteedTransferPortfolios } from '@/wealth/guaranteed-cash/guaranteed/useGetGuaranteedTransferPortfolios';

import { ReinvestTenures } from './ReinvestTenures';

const testIds = addPackage({ CLOSE_BTN: 'idle_funds_close_btn' });

const { REINVEST, WITHDRAW, INTERNAL_TRANSFER } = MaturityOptionsEnum;

type Step = typeof REINVEST | typeof WITHDRAW | typeof INTERNAL_TRANSFER;

interface NextStepProps extends TermProps {
  /** The term comes with a reinvestment only. */
  onSubmit: (option: Step, tenure?: string) => void;
}

/** Asks what to do with money whose term is over. */
export function GuaranteedIdleFundsMaturityPopup({
  portfolio,
  onSubmit,
  ...sheet
}: SheetProps & NextStepProps) {
  const texts = useTranslations().idle_funds_maturity_popup;
  const date = getDate(portfolio.guaranteedPortfolioDetails.maturityDate);
  return (
    <ZUIBottomSheetModal
      {...sheet}
      scrollable={false}
      title={interpolate(texts.caption, { name: portfolio.name, date })}
      closeBtnTestID={testIds.CLOSE_BTN}
    >
      <NextStep portfolio={portfolio} onSubmit={onSubmit} />
    </ZUIBottomSheetModal>
  );
}

function NextStep({ portfolio, onSubmit }: NextStepProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { idle_funds_maturity_popup: texts, portfolio: portfolioTexts } = useTranslations();
  const names = portfolioTexts.maturity_instruction_section;
  const targets = useGetGuaranteedTransferPortfolios({ sourcePortfolioId: portfolio.id });
  const [step, setStep] = useState<Step>();
  const [tenure, setTenure] = useState(getMaturityPeriod(portfolio));
  const { tenureDetails, currentValue, maturityStateMessage } =
    portfolio.guaranteedPortfolioDetails;
  const money = useMoney(portfolio.currency);
  // A new term has the rate and the dates of today, and the page may have been open since yesterday.
  useEffect(() => dispatch(refreshMoney(portfolio.id)), [dispatch, portfolio.id]);

  const steps = {
    [REINVEST]: [names.reinvest_text, names.reinvest_now_text, names.reinvest_now_cta],
    [WITHDRAW]: [names.withdraw_text, texts.withdrawal_instruction_text, texts.add_cta],
    [INTERNAL_TRANSFER]: [names.transfer_text, texts.transfer_instruction_text, texts.select_cta],
  } as const;
  const offered: Step[] = [REINVEST, WITHDRAW, ...(targets.length > 0 ? [INTERNAL_TRANSFER] : [])];
  const [, consequence = maturityStateMessage, cta = texts.next_cta] = step ? steps[step] : [];
  const isReinvest = step === REINVEST;
  const term = isReinvest ? tenureDetails[tenure] : undefined;
  const footer = (
    <>
      {/* On a small phone the row of terms may be out of sight. */}
      {term && (
        <ZUITextView variant="Sub3-Semi" style={styles.term}>
          {`${term.label} · ${term.generalLockInRate}${names.reinvest_tenures_section.pa_text}`}
        </ZUITextView>
      )}
      <Announced onlyChanges>
        <ZUITextView variant="Body2-Reg" color="B03">
          {interpolate(consequence, {
            amount: money(currentValue),
            date: getDate(term?.maturityDate),
            earnings: money(term?.returnAtMaturity),
          })}
        </ZUITextView>
      </Announced>
      <ZUIButton
        uppercase
        disabled={isReinvest ? !term : !step}
        onPress={() => step && onSubmit(step, isReinvest ? tenure : undefined)}
      >
        {cta}
      </ZUIButton>
    </>
  );
  return (
    <SheetBody footer={footer}>
      <ZUITextView variant="Body2-Reg" color="B03">
        {texts.description_text}
      </ZUITextView>
      <Choices
        label={texts.instruction_label}
        choices={offered.map((value) => ({ value, label: steps[value][0] }))}
        value={step}
        onChange={setStep}
      />
      {isReinvest && (
        <View style={styles.tenures}>
          <ZUITextView variant="Caption1-Semi">{texts.rate_and_term_caption}</ZUITextView>
          <ReinvestTenures
            showHighlight
            tenureDetails={tenureDetails}
            selectedTenure={tenure}
            setSelectedTenure={setTenure}
          />
        </View>
      )}
    </SheetBody>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  term: { marginBottom: -spacing.s2 },
  tenures: { gap: spacing.s2 },
}));
