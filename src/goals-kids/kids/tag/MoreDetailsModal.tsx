import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { KIDS_LEARN_MORE_URL } from '@/constants/links';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIDs } from './testIds';

interface MoreDetailsModalProps {
  isVisible: boolean;
  onDismiss: () => void;
}

/** What a tag means for whom the portfolio belongs to. */
export function MoreDetailsModal({ isVisible, onDismiss }: MoreDetailsModalProps) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const texts = useTranslations().kids_portfolio.tag_child_screen;
  const learnMore = () => {
    onDismiss();
    navigate(Routes.WEBVIEW, {
      webViewUrl: KIDS_LEARN_MORE_URL,
      title: texts.learn_more_cta,
      isBlogUrl: true,
    });
  };
  return (
    <ZUIBottomSheet
      isVisible={isVisible}
      title={texts.modal_title}
      testID={testIDs.MODAL}
      style={styles.sheet}
      onDismiss={onDismiss}
    >
      <ZUITextView color="B03" testID={testIDs.MODAL_TEXT}>
        <Interpolate
          str={texts.modal_text}
          components={{ Bold: <ZUITextView variant="Sub3-Semi" /> }}
        />
      </ZUITextView>
      <ZUITextButton containerStyle={styles.link} onPress={learnMore}>
        {texts.learn_more_cta}
      </ZUITextButton>
    </ZUIBottomSheet>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  sheet: { padding: spacing.s6, paddingBottom: spacing.s8 },
  link: { alignSelf: 'flex-start', marginTop: spacing.s4 },
}));
