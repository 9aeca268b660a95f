import { Fragment, useState } from 'react';
import { View } from 'react-native';

import { AllFilterEnum } from '@/constants/trade';
import { SettingsGearFilled } from '@/forms-charts/icons/SettingsGearFilled';
import { useActTranslations } from '@/localisation/context';
import { MARKET_SELECTOR_TEST_ID as ids } from '@/trade/holdings-watch/portfolio/testIds';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { RadioRow } from '@/ui/controls/RadioRow';
import { ZelCheckbox } from '@/ui/controls/ZelCheckbox';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { ZelButton } from '@/ui/press/ZelButton';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { Market } from './positions';

export interface MarketEntry {
  name: string;
  value: Market;
  flag?: IconSource;
}

interface MarketSelectSheetProps {
  isVisible: boolean;
  markets: readonly MarketEntry[];
  selected: Market;
  defaultValue: Market;
  onConfirm: (market: Market, makeDefault: boolean) => void;
  onDismiss: () => void;
}

export function MarketSelectSheet(props: MarketSelectSheetProps) {
  const { isVisible, markets, selected, defaultValue, onConfirm, onDismiss } = props;
  const styles = useStyles();
  const texts = useActTranslations().general.market_selector;
  const [pending, setPending] = useState(selected);
  const [makeDefault, setMakeDefault] = useState(false);

  // Every opening starts from the market in force.
  const inForce = isVisible ? selected : undefined;
  const [known, setKnown] = useState(inForce);
  if (inForce !== known) {
    setKnown(inForce);
    if (inForce) setPending(inForce);
  }

  const confirm = () => {
    onConfirm(pending, makeDefault);
    setMakeDefault(false);
  };

  return (
    <ZelBottomSheetModal
      isVisible={isVisible}
      title={texts.title_text}
      testID={ids.MARKET_SELECT_MODAL}
      onDismiss={onDismiss}
    >
      <RadioGroup aria-label={texts.title_text}>
        {markets.map(({ name, value, flag }, index) => (
          <Fragment key={value}>
            {index > 0 && <ZUIDivider />}
            <RadioRow
              isMarkLast
              look="line"
              isSelected={value === pending}
              showRipple={false}
              testID={ids.MARKET_SELECT_LIST_ITEM}
              style={styles.row}
              onPress={() => setPending(value)}
            >
              {flag && (
                <ZUIIcon source={flag} size={24} testID={ids.MARKET_SELECT_LIST_ITEM_ICON} />
              )}
              <TextView
                variant={value === pending ? 'Body-Bolder-Md' : 'Body-Regular-Md'}
                testID={ids.MARKET_SELECT_LIST_ITEM_TEXT}
                style={styles.text}
              >
                {value === AllFilterEnum.ALL ? name : texts.market_name[value]}
              </TextView>
              {value === defaultValue && (
                <View>
                  <ZelBadge text={texts.default_label_text} />
                </View>
              )}
            </RadioRow>
          </Fragment>
        ))}
      </RadioGroup>
      <View style={[styles.row, styles.box]}>
        <ZUIIcon source={SettingsGearFilled} size={16} color="primaryOutlineVariant" />
        <TextView variant="Body-Regular-Md" style={styles.text}>
          {texts.make_default_text}
        </TextView>
        <ZelCheckbox
          type="square"
          state={makeDefault ? 'checked' : 'unchecked'}
          aria-label={texts.make_default_text}
          testID={ids.MARKET_SELECT_DEFAULT_CHECKBOX}
          onPress={() => setMakeDefault(!makeDefault)}
        />
      </View>
      <ZelButton
        size="large"
        type="neutral"
        variant="primary"
        testID={ids.MARKET_SELECT_CONFIRM_CTA}
        onPress={confirm}
      >
        {texts.confirm_cta}
      </ZelButton>
    </ZelBottomSheetModal>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, minHeight: 52 },
  text: { flex: 1 },
  box: {
    marginVertical: spacing.s4,
    paddingHorizontal: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.primaryContainerLow,
  },
}));
