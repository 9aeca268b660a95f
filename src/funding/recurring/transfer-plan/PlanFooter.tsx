import { StyleSheet } from 'react-native';

import { LOADER_TAG } from '@/constants/names';
import { useAppSelector } from '@/store/hooks';
import { selectInlineLoaders } from '@/store/ui/selectors';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUIButton } from '@/ui/press/ZUIButton';

interface Action {
  children: string;
  onPress: () => void;
  disabled?: boolean;
  testID: string;
}

/** The two buttons of a plan's page outside the onboarding. */
export function PlanFooter({ primary, secondary }: { primary: Action; secondary: Action }) {
  const isSaving = Boolean(
    useAppSelector(selectInlineLoaders)[LOADER_TAG.DASHBOARD_TRANSFER_PLAN_CONFIRM],
  );
  return (
    <ActionBar>
      <ZUIButton variant="outlined" size="medium" containerStyle={styles.button} {...secondary} />
      <ZUIButton size="medium" showLoader={isSaving} containerStyle={styles.button} {...primary} />
    </ActionBar>
  );
}

const styles = StyleSheet.create({ button: { flex: 1 } });
