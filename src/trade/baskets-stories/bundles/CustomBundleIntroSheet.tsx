import { useActTranslations } from '@/localisation/context';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { ZelButton } from '@/ui/press/ZelButton';
import { useTheme } from '@/ui/theme/useTheme';

import { CustomBundleIntro } from './CustomBundleIntro';
import { customBundleIntroSheetTestIDs as testIDs } from './testIds';

interface CustomBundleIntroSheetProps {
  isVisible: boolean;
  onDismiss: () => void;
  /** The sheet stays until the caller hides it. */
  onNavigateToCreateBundle: () => void;
}

export function CustomBundleIntroSheet({
  onNavigateToCreateBundle,
  ...sheet
}: CustomBundleIntroSheetProps) {
  const { spacing } = useTheme();
  const texts = useActTranslations().custom_bundle_intro;
  return (
    <ZelBottomSheetModal {...sheet} label={texts.diy_bundles_text} testID={testIDs.CONTAINER}>
      <CustomBundleIntro />
      <ZelButton
        testID={testIDs.START_SELECTING_STOCKS_BUTTON}
        containerStyle={{ marginTop: spacing.s6 }}
        onPress={() => onNavigateToCreateBundle()}
      >
        {texts.start_selecting_stocks_cta}
      </ZelButton>
    </ZelBottomSheetModal>
  );
}
