/*
 * Lists actions as rows in a bottom sheet, with a divider between neighbours. The pop-up hands
 * each row its action along with the shared icon settings, and the row draws the texts and runs
 * the action's `onPress`. Nothing here hides the sheet after a press: the caller holds `visible`
 * and has to change it.
 */
import { Fragment, useEffect } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { useActTranslations } from '@/localisation/context';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import type { ZUIModalProps } from '@/ui/modals/ZUIModal';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { Divider } from '@/ui/surfaces/Divider';
import { Icon } from '@/ui/surfaces/Icon';
import { AppText } from '@/ui/text/AppText';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { theme } from '@/ui/theme/appTheme';
import { makeStyles } from '@/ui/theme/useTheme';

interface PopupAction {
  /** No two actions of a pop-up share it. */
  name: string;
  /**
   * An empty string counts as none, and no second line is drawn.
   */
  description?: string;
  icon?: IconComponent;
  testID?: string;
  /**
   * Not called while `disabled` is set.
   */
  onPress?: () => void;
  disabled?: boolean;
  /** Marks it as new. */
  newTag?: boolean;
  nameStyles?: StyleProp<TextStyle>;
}

/**
 * `visible` and `showCloseButton` replace the two omitted props and are passed to the sheet under
 * those names.
 */
interface ActionPopupProps extends Omit<ZUIModalProps, 'isVisible' | 'showCloseBtn'> {
  visible?: boolean;
  showCloseButton?: boolean;
  actions?: readonly PopupAction[];
  /** Of the icon of an action that can't be chosen. */
  disabledColor?: string;
  iconStyle?: StyleProp<ViewStyle>;
  /** Called each time the list comes up. */
  onLoad?: () => void;
}

/** A list of what can be done, in a sheet. */
export function ActionPopup({
  visible = false,
  showCloseButton = true,
  actions = [],
  disabledColor = theme.colors.N[13],
  iconStyle,
  onLoad,
  ...sheet
}: ActionPopupProps) {
  const styles = useStyles();
  // Depends on `visible` alone, so a new `onLoad` function on a later render doesn't call it
  // again. It also runs when the pop-up is mounted already open, and does nothing on closing.
  useEffect(() => {
    if (visible) onLoad?.();
    // Once each time it opens.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [visible]);
  // The fragment holds a row and its divider under one key, which is why names must differ. Of
  // three actions, the first two get a divider and the last none.
  return (
    <ZUIBottomSheet {...sheet} isVisible={visible} showCloseBtn={showCloseButton}>
      {actions.map((action, index) => (
        <Fragment key={action.name}>
          <ActionRow {...action} disabledColor={disabledColor} iconStyle={iconStyle} />
          {index < actions.length - 1 && <Divider color="BT.1" style={styles.divider} />}
        </Fragment>
      ))}
    </ZUIBottomSheet>
  );
}

type ActionRowProps = PopupAction & Pick<ActionPopupProps, 'disabledColor' | 'iconStyle'>;

function ActionRow({
  name,
  description,
  icon,
  testID,
  onPress,
  disabled = false,
  newTag = false,
  nameStyles,
  disabledColor,
  iconStyle,
}: ActionRowProps) {
  const { general } = useActTranslations();
  const styles = useStyles();
  // The ripple gets `aria-disabled` but not `disabled`, so the check inside `onPress` is what
  // stops the action. An enabled icon is given no `color` at all. `Boolean` keeps an empty
  // description from ending up as bare text in a `View`, where React Native wants text only inside
  // a text component.
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      aria-disabled={disabled}
      testID={testID}
      variant="light"
      scaleOnPress={false}
      style={styles.row}
      onPress={() => (disabled ? undefined : onPress?.())}
    >
      <Icon icon={icon} {...(disabled && { color: disabledColor })} style={iconStyle} />
      <View style={styles.texts}>
        <View style={styles.name}>
          <ZUITextView variant="Sub3-Semi" color={disabled ? 'B03' : 'B01'} style={nameStyles}>
            {name}
          </ZUITextView>
          {newTag && (
            <AppText variant="caption2" color="F.4">
              {general.new_tag}
            </AppText>
          )}
        </View>
        {Boolean(description) && (
          <ZUITextView
            variant="Caption1-Reg"
            color={disabled ? 'B03' : 'B02'}
            style={styles.description}
          >
            {description}
          </ZUITextView>
        )}
      </View>
    </AnimatedRipple>
  );
}

/**
 * In `row` the negative margin and the equal padding cancel out: the press area reaches
 * `spacing.s6` further on both sides while the content stays in line, so the two must change
 * together. The negative `outlineOffset` draws the focus outline inside the row's edges.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  // From edge to edge of the sheet.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    marginHorizontal: -spacing.s6,
    paddingVertical: spacing.s4,
    paddingHorizontal: spacing.s6,
    outlineOffset: -2,
  },
  texts: { flex: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  description: { lineHeight: 16 },
  divider: { backgroundColor: colors.B06 },
}));
