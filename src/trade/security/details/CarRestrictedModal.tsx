import { View } from 'react-native';

import { toRouteCallback } from '@/app/navigation/RouteCallback';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes, Routes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIDs = addPackage({
  CONTAINER: 'car_modal_container',
  HELP_CTA: 'help_cta',
  REDO_BUTTON: 'redo_button',
  PROCEED_BUTTON: 'proceed_button',
});

interface CarRestrictedModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  stockId?: string;
  /** Called after a pass, for a managed portfolio. */
  onSubmit?: () => void;
  isWealthCAR?: boolean;
  testID?: string;
}

/** Says that the customer account review keeps the customer from buying, and offers to take it again. */
export function CarRestrictedModal({
  isVisible,
  onDismiss,
  stockId,
  onSubmit,
  isWealthCAR = false,
  testID = testIDs.CONTAINER,
}: CarRestrictedModalProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const texts = useActTranslations().stock_details_screen.car_issue;
  const openHelp = () => {
    navigation.navigate(ActRoutes.HELP);
    onDismiss();
  };
  const redoAssessment = () => {
    navigation.navigate(Routes.INVESTMENT_KNOWLEDGE, {
      stockId,
      onSubmit: onSubmit && toRouteCallback(onSubmit),
      isWealthCAR,
    });
    onDismiss();
  };
  return (
    <ZUIBottomSheetModal isVisible={isVisible} title={texts.modal_title} onDismiss={onDismiss}>
      <View testID={testID} style={styles.content}>
        <ZUITextView variant="Body2-Reg" color="B03">
          <Interpolate
            str={texts.modal_car_msg_text}
            components={{
              help: (
                <ZUITextView
                  role="link"
                  variant="Body2-Reg"
                  color="B07"
                  testID={testIDs.HELP_CTA}
                  onPress={openHelp}
                />
              ),
            }}
          />
        </ZUITextView>
        <ZUIButton size="large" uppercase testID={testIDs.REDO_BUTTON} onPress={redoAssessment}>
          {texts.redo_assessment_cta}
        </ZUIButton>
        <ZUITextButton
          upperCase
          containerStyle={styles.proceed}
          testID={testIDs.PROCEED_BUTTON}
          onPress={onDismiss}
        >
          {texts.proceed_with_restriction_cta}
        </ZUITextButton>
      </View>
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing.s5 },
  proceed: { alignSelf: 'center' },
}));
