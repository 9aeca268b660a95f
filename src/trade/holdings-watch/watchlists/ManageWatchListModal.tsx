import { createIcon, type IconComponent, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as pencil } from '@/forms-charts/icons/phosphor/pencil-simple';
import { Trash } from '@/forms-charts/icons/Trash';
import { useActTranslations } from '@/localisation/context';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIDs = addPackage({ DELETE_WATCHLIST_BTN: 'delete_watchlist_btn' });

export const Pencil = createIcon(pencil, phosphor);

interface ManageWatchListModalProps {
  isVisible: boolean;
  /** Also before either action. */
  onDismiss: () => void;
  onEdit: () => void;
  onDelete: () => void;
  showDelete: boolean;
}

export function ManageWatchListModal({
  isVisible,
  onDismiss,
  onEdit,
  onDelete,
  showDelete,
}: ManageWatchListModalProps) {
  const texts = useActTranslations().watchlist_screen.manage_watchlist_modal;
  const leaveFor = (action: () => void) => () => {
    onDismiss();
    action();
  };
  return (
    <ZUIBottomSheetModal isVisible={isVisible} title={texts.caption} onDismiss={onDismiss}>
      <Action icon={Pencil} label={texts.edit_cta} color="B01" onPress={leaveFor(onEdit)} />
      {showDelete && (
        <>
          <ZUIDivider color="B06" />
          <Action
            icon={Trash}
            label={texts.delete_cta}
            color="R02"
            testID={testIDs.DELETE_WATCHLIST_BTN}
            onPress={leaveFor(onDelete)}
          />
        </>
      )}
    </ZUIBottomSheetModal>
  );
}

interface ActionProps {
  icon: IconComponent;
  label: string;
  color: 'B01' | 'R02';
  onPress: () => void;
  testID?: string;
}

function Action({ icon, label, color, ...press }: ActionProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple {...press} role="button" aria-label={undefined} style={styles.row}>
      <ZUIIcon source={icon} size={20} color={color} />
      <ZUITextView variant="Sub3-Semi" color={color}>
        {label}
      </ZUITextView>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, minHeight: 56 },
}));
