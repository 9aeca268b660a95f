import { Platform, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZelButton } from '@/ui/press/ZelButton';
import { makeStyles } from '@/ui/theme/useTheme';

import { egiroAddFundFooterTestIds as ids } from './testIds';

interface EGAddFundFooterProps {
  primaryText: string;
  onPrimaryPress?: () => void;
  primaryDisabled?: boolean;
  showPrimaryLoader?: boolean;
  /** Brings the second button. */
  secondaryText?: string;
  onSecondaryPress?: () => void;
}

export function EGAddFundFooter(props: EGAddFundFooterProps) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  return (
    <View testID={ids.ADD_FUND_FOOTER_CONTAINER} style={[styles.footer, { marginBottom: bottom }]}>
      <ZelButton
        testID={ids.ADD_FUND_FOOTER_PRIMARY_BTN}
        size="large"
        disabled={props.primaryDisabled}
        showLoader={props.showPrimaryLoader}
        onPress={() => props.onPrimaryPress?.()}
      >
        {props.primaryText}
      </ZelButton>
      {props.secondaryText ? (
        <ZelButton
          testID={ids.ADD_FUND_FOOTER_SECONDARY_BTN}
          size="large"
          variant="tertiary"
          onPress={() => props.onSecondaryPress?.()}
        >
          {props.secondaryText}
        </ZelButton>
      ) : null}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  footer: {
    gap: spacing.s2,
    padding: spacing.s4,
    // An iPhone's own inset is room enough.
    paddingBottom: Platform.OS === 'ios' ? 0 : spacing.s4,
  },
}));
