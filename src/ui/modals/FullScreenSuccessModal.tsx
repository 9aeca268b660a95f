import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, type TextStyle } from 'react-native';

import { CheckCircleFilled } from '@/forms-charts/icons/CheckCircleFilled';
import { Announced } from '@/ui/feedback/Announced';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { TypescaleKey } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { FullScreenModal } from './FullScreenModal';

const testIDs = addPackage({
  MODAL: 'screen_modal',
  CAPTION: 'modal_caption',
  SUB_CAPTION: 'modal_subCaption',
});

interface FullScreenSuccessModalProps {
  isVisible?: boolean;
  /** In place of the tick. */
  icon?: IconSource;
  caption?: string;
  subCaption?: string;
  captionVariant?: TypescaleKey;
  subCaptionVariant?: TypescaleKey;
  captionStyle?: StyleProp<TextStyle>;
  subCaptionStyle?: StyleProp<TextStyle>;
  /** The page takes it too. */
  statusBarColor?: string;
  testID?: string;
  /** Under the words. */
  children?: ReactNode;
}

/** Says on a whole page that something is done. The caller hides it. */
export function FullScreenSuccessModal({
  isVisible,
  icon = CheckCircleFilled,
  caption,
  subCaption,
  captionVariant,
  subCaptionVariant,
  captionStyle,
  subCaptionStyle,
  statusBarColor,
  testID = testIDs.MODAL,
  children,
}: FullScreenSuccessModalProps) {
  const styles = useStyles();
  return (
    <FullScreenModal
      isVisible={isVisible}
      label={caption}
      statusBarColor={statusBarColor}
      testID={testID}
    >
      <ScrollView style={{ backgroundColor: statusBarColor }} contentContainerStyle={styles.page}>
        <ZUIIcon source={icon} size={96} color="GR02" />
        <Announced>
          <ZUITextView
            variant={captionVariant || 'Price4-Reg'}
            color="B02"
            testID={testIDs.CAPTION}
            style={[styles.caption, captionStyle]}
          >
            {caption}
          </ZUITextView>
        </Announced>
        {Boolean(subCaption) && (
          <ZUITextView
            variant={subCaptionVariant || 'Sub1-Reg'}
            color="B03"
            testID={testIDs.SUB_CAPTION}
            style={[styles.subCaption, subCaptionStyle]}
          >
            {subCaption}
          </ZUITextView>
        )}
        {children}
      </ScrollView>
    </FullScreenModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.s4 },
  caption: { textAlign: 'center', marginTop: spacing.s8, marginHorizontal: spacing.s6 },
  subCaption: { textAlign: 'center', marginTop: spacing.s2, marginHorizontal: spacing.s6 },
}));
