import { useState } from 'react';
import { View } from 'react-native';

import { Trash } from '@/forms-charts/icons/Trash';
import { PortfolioTitle } from '@/funding/recurring/transfer-plan/PortfolioTitle';
import { portfolioAllocationFieldTestIDs as testIDs } from '@/funding/recurring/transfer-plan/testIds';
import { formatCurrency } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ZelTextInput } from '@/ui/fields/ZelTextInput';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { useSplit } from '@/ui/surfaces/useSplit';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { amountOfShare, type PlanValues } from './planValues';

interface PortfolioAllocationFieldProps {
  portfolio: { id: number; name: string };
  values: PlanValues;
  /** The customer came for this one. */
  isHighlighted: boolean;
  onChange: (percentage: string) => void;
}

const PERCENTAGE = /^\d{0,3}(\.\d{0,3})?$/;

export function PortfolioAllocationField({
  portfolio: { id, name },
  values,
  isHighlighted,
  onChange,
}: PortfolioAllocationFieldProps) {
  const styles = useStyles();
  const split = useSplit();
  const texts = useTranslations().transfer_plan_form;
  const [isAsking, setAsking] = useState(false);
  const percentage = values.percentAllocation[id] ?? '';
  return (
    <View style={[styles.row, isHighlighted && styles.highlighted]} testID={testIDs.CONTAINER}>
      <View style={split.start}>
        <PortfolioTitle portfolioId={id} />
        <TextView variant="Body-Regular-Md" testID={testIDs.PORTFOLIO_AMOUNT}>
          {isHighlighted && !Number(percentage)
            ? texts.no_share_text
            : formatCurrency(amountOfShare(values.totalAmount, percentage), values.currency)}
        </TextView>
      </View>
      <ZelTextInput
        aria-label={interpolate(texts.percentage_label, { name })}
        keyboardType="decimal-pad"
        placeholder="0"
        value={percentage}
        hideInfoMessage
        containerStyle={styles.input}
        testID={testIDs.PORTFOLIO_PERCENT}
        RightComponent={
          <TextView
            variant="Body-Regular-Md"
            style={styles.suffix}
            testID={testIDs.PERCENTAGE_TEXT}
          >
            %
          </TextView>
        }
        onChange={(text) => PERCENTAGE.test(text) && onChange(text)}
      />
      <ZUIIconButton
        icon={Trash}
        aria-label={interpolate(texts.remove_label, { name })}
        disabled={!percentage}
        testID={testIDs.DELETE_BUTTON}
        onPress={() => setAsking(true)}
      />
      <ChoicePopup
        isVisible={isAsking}
        showTitleBar
        title={texts.remove_title}
        primaryText={texts.remove_cta}
        secondaryText={texts.keep_cta}
        testID={testIDs.DELETE_CONFIRMATION_MODAL}
        primaryTestID={testIDs.DELETE_CONFIRMATION_MODAL_DELETE_BUTTON}
        secondaryTestID={testIDs.DELETE_CONFIRMATION_MODAL_DISMISS_BUTTON}
        onPrimaryPress={() => {
          setAsking(false);
          onChange('');
        }}
        onSecondaryPress={() => setAsking(false)}
        onDismiss={() => setAsking(false)}
      >
        <TextView variant="Body-Regular-Md" testID={testIDs.DELETE_CONFIRMATION_MODAL_DESCRIPTION}>
          {interpolate(texts.remove_text, { name })}
        </TextView>
      </ChoicePopup>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.s2,
    padding: spacing.s3,
    borderTopWidth: 1,
    borderColor: colors.materialOutlineVariant,
  },
  highlighted: { backgroundColor: colors.primaryContainerLow },
  input: { width: 100 },
  suffix: { marginRight: spacing.s2 },
}));
