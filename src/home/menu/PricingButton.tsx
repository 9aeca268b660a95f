import { type Ref, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import { Path } from 'react-native-svg';

import { STORAGE_KEYS } from '@/constants/storageKeys';
import { Cancel } from '@/forms-charts/icons/Cancel';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { useTranslations } from '@/localisation/context';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { SPACING } from './constants';

export const testIDs = addPackage({ BUTTON: 'pricing_button', TOOLTIP: 'pricing_button_tooltip' });

export interface PricingButtonHandle {
  handleHideTooltip: () => void;
}

interface PricingButtonProps {
  onPress: () => void;
  ref?: Ref<PricingButtonHandle>;
}

const SEEN = STORAGE_KEYS.ONE_OVRA_PRICING_TOOLTIP_SEEN;

/** Leads to what the customer pays. Until it was dismissed once on this phone, a coach mark points at it. */
export function PricingButton({ onPress, ref }: PricingButtonProps) {
  const { width } = useFrame();
  const { colors } = useTheme();
  const styles = useStyles();
  const { brand_refresh, general } = useTranslations();
  const texts = brand_refresh.menu_screen;
  const [isTooltipOpen, setTooltipOpen] = useState(() => keyValueStorage.getBoolean(SEEN) !== true);
  const handleHideTooltip = () => {
    keyValueStorage.setBoolean(SEEN, true);
    setTooltipOpen(false);
  };
  useImperativeHandle(ref, () => ({ handleHideTooltip }));
  return (
    <View>
      <ZUITextButton
        upperCase
        textVariant="Label3-Wide"
        labelStyle={{ color: colors.B08 }}
        icon={CaretRight}
        iconAlignment="right"
        testID={testIDs.BUTTON}
        onPress={() => {
          onPress();
          handleHideTooltip();
        }}
      >
        {texts.pricing_text}
      </ZUITextButton>
      {isTooltipOpen && (
        <View testID={testIDs.TOOLTIP} style={[styles.tooltip, { width: width - 2 * SPACING }]}>
          <View style={styles.pointer}>
            <SVGExt width={18} height={9} viewBox="0 0 18 9">
              <Path d="M0 9L9 0L18 9Z" fill={colors.B07} />
            </SVGExt>
          </View>
          <ZUITextView variant="Body2-Reg" color="W01" style={styles.text}>
            {texts.pricing_tooltip}
          </ZUITextView>
          {/* It lies over the first entries of the menu. */}
          <ZUIIconButton
            icon={Cancel}
            size={16}
            iconColor="W01"
            aria-label={general.close_cta}
            onPress={handleHideTooltip}
          />
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  /** As wide as the card, whose padding lies between the button and its edge. */
  tooltip: {
    position: 'absolute',
    top: 50,
    right: -SPACING,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s3,
    borderRadius: radius.s,
    backgroundColor: colors.B07,
  },
  text: { flex: 1 },
  pointer: { position: 'absolute', top: -9, right: 42 },
}));
