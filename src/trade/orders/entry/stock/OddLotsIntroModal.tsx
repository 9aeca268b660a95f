import { View } from 'react-native';

import { STORAGE_KEYS } from '@/constants/storageKeys';
import { useActTranslations } from '@/localisation/context';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { OddLotsIntroIcon } from './oddLotIcons';

const oddLotsIntroModalTestIds = addPackage({
  CONTAINER: 'odd_lots_intro_container',
  CONTENT_WRAPPER: 'odd_lots_intro_content_wrapper',
  CAPTION: 'odd_lots_intro_caption',
  DESCRIPTION: 'odd_lots_intro_description',
  TRY_NOW_CTA: 'try_now_cta',
});
const testIds = oddLotsIntroModalTestIds;

export const hasSeenOddLotsIntro = () =>
  keyValueStorage.getBoolean(STORAGE_KEYS.ODD_LOTS_INTRO_MODAL_SHOWN) === true;

interface OddLotsIntroModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  onConfirm: () => void;
  testID?: string;
}

/** Tells of odd lots; either answer counts as seen. */
export function OddLotsIntroModal({
  isVisible,
  onDismiss,
  onConfirm,
  testID = testIds.CONTAINER,
}: OddLotsIntroModalProps) {
  const styles = useStyles();
  const texts = useActTranslations().home_screen.odd_lots_intro_modal;
  const answer = (goOn: () => void) => {
    goOn();
    keyValueStorage.setBoolean(STORAGE_KEYS.ODD_LOTS_INTRO_MODAL_SHOWN, true);
  };
  return (
    <ZUIBottomSheet
      isVisible={isVisible}
      label={texts.caption}
      testID={testID}
      onDismiss={() => answer(onDismiss)}
    >
      <View testID={testIds.CONTENT_WRAPPER} style={styles.content}>
        <OddLotsIntroIcon />
        <ZUITextView role="heading" variant="Price4-Reg" testID={testIds.CAPTION}>
          {texts.caption}
        </ZUITextView>
        <ZUITextView
          variant="Body2-Reg"
          color="materialOnSurfaceVariant"
          testID={testIds.DESCRIPTION}
          style={styles.description}
        >
          {texts.description_text}
        </ZUITextView>
      </View>
      <ZUIButton
        uppercase
        size="large"
        textVariant="Label2-Wide"
        testID={testIds.TRY_NOW_CTA}
        onPress={() => answer(onConfirm)}
      >
        {texts.try_odd_lots_cta}
      </ZUIButton>
    </ZUIBottomSheet>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing.s3, marginBottom: spacing.s6 },
  description: { textAlign: 'center' },
}));
