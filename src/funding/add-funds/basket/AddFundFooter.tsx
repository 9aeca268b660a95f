import { StyleSheet } from 'react-native';

import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';

const testIds = addPackage({
  container: 'add_fund_footer_container',
  primaryBtn: 'add_fund_footer_primary_btn',
  secondaryBtn: 'add_fund_footer_secondary_btn',
});

interface AddFundFooterProps {
  primaryText: string;
  secondaryText: string;
  onPrimaryPress?: () => void;
  onSecondaryPress?: () => void;
  primaryDisabled?: boolean;
  secondaryDisabled?: boolean;
  showPrimaryLoader?: boolean;
}

export function AddFundFooter(props: AddFundFooterProps) {
  const look = { uppercase: true, size: 'medium', containerStyle: styles.button } as const;
  return (
    <ActionBar testID={testIds.container}>
      <ZUIButton
        {...look}
        variant="outlined"
        testID={testIds.secondaryBtn}
        disabled={props.secondaryDisabled}
        onPress={() => props.onSecondaryPress?.()}
      >
        {props.secondaryText}
      </ZUIButton>
      <ZUIButton
        {...look}
        testID={testIds.primaryBtn}
        disabled={props.primaryDisabled}
        showLoader={props.showPrimaryLoader}
        onPress={() => props.onPrimaryPress?.()}
      >
        {props.primaryText}
      </ZUIButton>
    </ActionBar>
  );
}

const styles = StyleSheet.create({ button: { flex: 1 } });
