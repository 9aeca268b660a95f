import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { STANDING_INSTRUCTION_URL } from '@/constants/links';
import { Routes } from '@/constants/routes';
import { EditFilled } from '@/forms-charts/icons/EditFilled';
import { useTranslations } from '@/localisation/context';
import { AppImage } from '@/ui/images/AppImage';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface NewPlovaRowProps {
  name: string;
  icon?: string;
  disabled: boolean;
  onRename: () => void;
}

/** Stands for the source while there is none: the cash portfolio that is opened with the transfer. */
export function NewPlovaRow({ name, icon, disabled, onRename }: NewPlovaRowProps) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { recurring, recurring_transfer_form: texts, brand_refresh } = useTranslations();
  const learnMore = () =>
    navigate(Routes.STANDING_INSTRUCTION_WEB_VIEW, {
      webViewUrl: STANDING_INSTRUCTION_URL,
      screenName: 'Webview For standing instruction',
      header: { title: recurring.recurringTransfers },
    });
  return (
    <View style={styles.column}>
      <View style={styles.head}>
        <ZUITextView variant="Caption4-Input" style={styles.text}>
          {recurring.createNew}
        </ZUITextView>
        <ZUITextButton size="small" onPress={learnMore}>
          {recurring.learnMore}
        </ZUITextButton>
      </View>
      <View style={styles.row}>
        <AppImage source={{ uri: icon }} style={styles.icon} contentFit="cover" />
        <View style={styles.text}>
          <ZUITextView variant="Sub3-Semi">{name}</ZUITextView>
          <ZUITextView variant="Caption1-Reg" color="B03">
            {brand_refresh.auto_invest_screen.setup_section.new_plova_text}
          </ZUITextView>
        </View>
        <ZUIIconButton
          aria-label={texts.rename_label}
          icon={EditFilled}
          size={20}
          disabled={disabled}
          onPress={onRename}
        />
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  column: { gap: spacing.s1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s3,
    borderWidth: 1,
    borderRadius: radius.s,
    borderColor: colors.B06,
    backgroundColor: colors.W02,
  },
  icon: { width: 36, height: 36, borderRadius: radius.m, backgroundColor: colors.B06 },
  text: { flex: 1 },
}));
