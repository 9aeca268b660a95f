import { Fragment, useState } from 'react';
import { View } from 'react-native';

import type { ExchangeOption } from '@/constants/money';
import { AllFilterEnum, type ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { MarketSelectorSheetTestIDs as testIDs } from '@/trade/holdings-watch/testIDs';
import { ZelCheckbox } from '@/ui/controls/ZelCheckbox';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZelButton } from '@/ui/press/ZelButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { MarketFlag } from './MarketFlag';

export interface MarketSelectorSheetProps {
  isVisible: boolean;
  markets: readonly ExchangeOption[];
  selected: readonly ExchangeEnum[];
  /** Hears of every market whether it is chosen. */
  onConfirm: (choice: Partial<Record<ExchangeEnum, boolean>>) => void;
  /** Also after `onConfirm`. */
  onDismiss: () => void;
}

/** Chooses any number of markets. */
export function MarketSelectorSheet({
  isVisible,
  markets,
  selected,
  onConfirm,
  onDismiss,
}: MarketSelectorSheetProps) {
  const styles = useStyles();
  const texts = useActTranslations().general.market_selector;
  const [chosen, setChosen] = useState(selected);
  const given = isVisible ? selected.join() : undefined;
  const [lastGiven, setLastGiven] = useState(given);
  if (given !== lastGiven) {
    setLastGiven(given);
    if (isVisible) setChosen(selected);
  }

  const codes = markets.map(({ value }) => value);
  const hasAll = chosen.length === codes.length;
  const toggle = (code: ExchangeEnum) =>
    setChosen(chosen.includes(code) ? chosen.filter((one) => one !== code) : [...chosen, code]);
  const confirm = () => {
    onConfirm(Object.fromEntries(codes.map((code) => [code, chosen.includes(code)])));
    onDismiss();
  };
  return (
    <ZelBottomSheetModal
      isVisible={isVisible}
      title={texts.title_text}
      testID={testIDs.MARKET_SELECTOR_SHEET}
      onDismiss={onDismiss}
    >
      <MarketRow
        code={AllFilterEnum.ALL}
        name={texts.all_markets_text}
        isChecked={hasAll}
        onPress={() => setChosen(hasAll ? [] : codes)}
      />
      {codes.map((code) => (
        <Fragment key={code}>
          <ZUIDivider />
          <MarketRow
            code={code}
            name={texts.market_name[code]}
            isChecked={chosen.includes(code)}
            onPress={() => toggle(code)}
          />
        </Fragment>
      ))}
      <View style={styles.footer}>
        <ZelButton
          size="large"
          type="neutral"
          variant="primary"
          testID={testIDs.MARKET_SELECTOR_SHEET_CONFIRM_CTA}
          onPress={confirm}
        >
          {texts.confirm_cta}
        </ZelButton>
      </View>
    </ZelBottomSheetModal>
  );
}

interface MarketRowProps {
  code: string;
  name: string;
  isChecked: boolean;
  onPress: () => void;
}

function MarketRow({ code, name, isChecked, onPress }: MarketRowProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="checkbox"
      aria-label={name}
      aria-checked={isChecked}
      throttleTime={0}
      scaleOnPress={false}
      testID={`${testIDs.MARKET_SELECTOR_SHEET_MARKET_ITEM}-${code}`}
      style={styles.row}
      onPress={onPress}
    >
      <MarketFlag
        code={code}
        size={24}
        testID={`${testIDs.MARKET_SELECTOR_SHEET_MARKET_ITEM_FLAG}-${code}`}
      />
      <ZUITextView
        variant="Body-Bolder-Sm"
        color="materialOnSurface"
        testID={`${testIDs.MARKET_SELECTOR_SHEET_MARKET_NAME}-${code}`}
        style={styles.name}
      >
        {name}
      </ZUITextView>
      <ZelCheckbox
        type="square"
        state={isChecked ? 'checked' : 'unchecked'}
        testID={`${testIDs.MARKET_SELECTOR_SHEET_MARKET_ITEM_CHECKBOX}-${code}`}
      />
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, minHeight: 52 },
  name: { flex: 1 },
  footer: { marginTop: spacing.s4 },
}));
