import {
  type FlexAlignType,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { Cancel } from '@/forms-charts/icons/Cancel';
import { useTranslations } from '@/localisation/context';
import { ZUIModal } from '@/ui/modals/ZUIModal';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { darkTheme, makeStyles } from '@/ui/theme/useTheme';

interface InformationPopupProps {
  modalVisible: boolean;
  /** Called by a press outside, the close button and the phone's back button. */
  onClose: () => void;
  /** An empty one leaves the text alone, without a close button. */
  modalTitle?: string;
  modalInformation?: string;
  /** Where the panel stands, such as "flex-end" for the bottom. */
  modalPosition?: Extract<ViewStyle['justifyContent'], FlexAlignType>;
  backgroundOverlay?: StyleProp<ViewStyle>;
  /** Of the panel. */
  customStyle?: StyleProp<ViewStyle>;
  /** Tells that the connection is lost, whatever else is given. */
  isWarningPopup?: boolean;
  /** For a panel that is navy in both themes. */
  isThemeDark?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  infoStyle?: StyleProp<TextStyle>;
  cancelButtonViewStyle?: StyleProp<ViewStyle>;
  cancelIconSize?: number;
  cancelIconColor?: string;
}

/** A short explanation over the screen. */
export function InformationPopup({
  modalVisible,
  onClose,
  modalTitle,
  modalInformation = '',
  modalPosition = 'flex-end',
  backgroundOverlay,
  customStyle,
  isWarningPopup = false,
  isThemeDark = false,
  titleStyle,
  infoStyle,
  cancelButtonViewStyle,
  cancelIconSize = 11,
  cancelIconColor = 'B07',
}: InformationPopupProps) {
  const { general, information_popup } = useTranslations();
  const theme = isThemeDark ? darkTheme : undefined;
  const styles = useStyles({ theme });
  const information = (
    <ZUITextView color="B03" style={[styles.text, infoStyle]}>
      {modalInformation}
    </ZUITextView>
  );
  const close = (
    <ZUIIconButton
      icon={Cancel}
      size={cancelIconSize}
      iconColor={cancelIconColor}
      aria-label={general.close_cta}
      style={cancelButtonViewStyle}
      onPress={onClose}
    />
  );
  const content = () => {
    if (isWarningPopup)
      return (
        <View>
          <ZUITextView color="R02">{information_popup.no_internet_title}</ZUITextView>
          <ZUITextView color="R02">{information_popup.no_internet_text}</ZUITextView>
        </View>
      );
    if (modalTitle === '') return information;
    if (modalTitle === undefined)
      return (
        <View style={styles.row}>
          {information}
          {close}
        </View>
      );
    return (
      <>
        <View style={styles.row}>
          <ZUITextView role="heading" variant="Sub2-Semi" style={[styles.text, titleStyle]}>
            {modalTitle}
          </ZUITextView>
          {close}
        </View>
        {information}
      </>
    );
  };
  return (
    <ZUIModal
      isVisible={modalVisible}
      label={modalTitle || modalInformation}
      showTitleBar={false}
      theme={theme}
      onDismiss={onClose}
      modalStyle={[{ justifyContent: modalPosition }, backgroundOverlay]}
      style={[styles.panel, customStyle]}
    >
      {content()}
    </ZUIModal>
  );
}

const useStyles = makeStyles(({ colors, spacing, isDark }) => ({
  panel: {
    width: '100%',
    marginHorizontal: 0,
    borderRadius: 0,
    padding: spacing.s6,
    backgroundColor: isDark ? colors.header : colors.W02,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s4 },
  text: { flex: 1 },
}));
