import { useState } from 'react';
import { ScrollView } from 'react-native';

import { getPortfolioLabels } from '@/app/init/store/selectors';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { Plus } from '@/forms-charts/icons/Plus';
import {
  findOption,
  type PortfolioOption,
} from '@/funding/recurring/instructions/portfolioOptions';
import { useTranslations } from '@/localisation/context';
import { AUTO_INVEST_SETUP_EVENTS } from '@/services/analytics/autoInvest';
import { logAnalytics } from '@/services/analytics/logEvent';
import { PortfolioIcon } from '@/shared/portfolios/PortfolioIcon';
import { useAppSelector } from '@/store/hooks';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { PortfolioChoice } from './PortfolioChoice';
import { SelectedRow } from './SelectedRow';
import { toPortfolioTestIDs as ids } from './testIds';

/** The page has come in by then. */
const OPENING_DELAY = 500;

interface ToPortfolioComponentProps {
  /** The chosen portfolio's id */
  value?: string;
  menuItems: readonly PortfolioOption[];
  isEditable: boolean;
  onSelect: (portfolioId: string) => void;
  error?: string;
}

/** Where the money goes. As long as nothing is chosen the sheet opens by itself. */
export function ToPortfolioComponent({
  value,
  menuItems,
  isEditable,
  onSelect,
  error,
}: ToPortfolioComponentProps) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { recurring, general, transfer_plan_form } = useTranslations();
  const labels = useAppSelector(getPortfolioLabels);
  const [isOpen, setOpen] = useState(false);
  const [pending, setPending] = useState(value);
  useTimeout(() => setOpen(true), isEditable && !value ? OPENING_DELAY : undefined);

  const open = () => {
    setPending(value);
    setOpen(true);
  };
  const close = () => {
    setOpen(false);
    setPending(value);
  };
  const addPortfolio = () => {
    close();
    navigate(Routes.CHOOSE_PORTFOLIO_NEW, {});
  };
  const take = () => {
    if (pending) onSelect(pending);
    setOpen(false);
    logAnalytics(AUTO_INVEST_SETUP_EVENTS.addPortfolioClick);
  };
  const chosen = findOption(menuItems, value);
  return (
    <>
      <SelectedRow
        label={recurring.to_label}
        title={
          chosen
            ? (labels[chosen.theme || chosen.portfolioType] ?? chosen.label)
            : recurring.select_portfolio_text
        }
        description={chosen && `${chosen.amount} · ${chosen.label}`}
        icon={chosen && <PortfolioIcon id={chosen.value} size={36} />}
        error={error}
        testID={ids.SELECTED_TO_PORTFOLIO_ITEM}
        onPress={isEditable ? open : undefined}
      />
      <ZelBottomSheetModal
        isVisible={isOpen}
        title={recurring.select_portfolio_text}
        scrollable={false}
        onDismiss={close}
      >
        <ScrollView style={styles.list} contentContainerStyle={styles.column}>
          {menuItems.length === 0 && <TextView>{transfer_plan_form.no_portfolio_text}</TextView>}
          <RadioGroup aria-label={recurring.select_portfolio_text} style={styles.column}>
            {menuItems.map((option) => (
              <PortfolioChoice
                key={option.value}
                option={option}
                isSelected={String(option.value) === pending}
                testID={ids.PORTFOLIO_ITEM}
                onPress={() => setPending(String(option.value))}
              />
            ))}
          </RadioGroup>
          <ZelButton
            variant="tertiary"
            leftIcon={Plus}
            testID={ids.ADD_PORTFOLIO_CTA}
            onPress={addPortfolio}
          >
            {general.add_portfolio_cta}
          </ZelButton>
        </ScrollView>
        <ZelButton
          size="large"
          disabled={!pending}
          containerStyle={styles.next}
          testID={ids.NEXT_CTA}
          onPress={take}
        >
          {general.next_cta}
        </ZelButton>
      </ZelBottomSheetModal>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  // Long lists scroll; the button stays in sight.
  list: { flexGrow: 0, flexShrink: 1 },
  column: { gap: spacing.s2 },
  next: { marginTop: spacing.s3 },
}));
