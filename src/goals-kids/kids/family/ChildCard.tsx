import { View } from 'react-native';

import { Calendar } from '@/forms-charts/icons/Calendar';
import { EditFilled } from '@/forms-charts/icons/EditFilled';
import { ChildPicture } from '@/goals-kids/kids/ChildPicture';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ZUIRadioButton } from '@/ui/controls/ZUIRadioButton';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { bg_child_card as Background } from './drawings';
import { testIDs } from './testIds';

interface ChildCardProps {
  childName?: string;
  /** "DD/MM/YYYY"; "" where it wasn't given. */
  childDob: string;
  childId?: string;
  imageSrc?: string;
  /** One of several, to choose from. */
  variant?: 'selectable';
  isSelected?: boolean;
  onCardPress?: () => void;
  onEditPress?: () => void;
  /** What the edit button does, where it doesn't edit the child. */
  editLabel?: string;
}

export function ChildCard({
  childName = '',
  childDob,
  childId = '',
  imageSrc,
  variant,
  isSelected = false,
  onCardPress,
  onEditPress,
  editLabel,
}: ChildCardProps) {
  const styles = useStyles();
  const { edit_child_label } = useTranslations().kids_portfolio.manage_family_screen;
  const isSelectable = variant === 'selectable';
  return (
    <View style={[styles.card, isSelectable && isSelected && styles.selected]}>
      <View aria-hidden style={styles.background}>
        <Background />
      </View>
      {/* The edit button stands beside this one: browsers allow no button inside another. */}
      <AnimatedRipple
        role={isSelectable ? 'radio' : 'button'}
        aria-label={undefined}
        aria-checked={isSelectable ? isSelected : undefined}
        scaleOnPress={false}
        throttleTime={0}
        testID={testIDs.CONTAINER}
        style={styles.main}
        onPress={onCardPress}
      >
        <ChildPicture uri={imageSrc} size={64} />
        <View style={styles.texts}>
          <ZUITextView
            variant="Sub2-Semi"
            numberOfLines={2}
            style={styles.name}
            testID={testIDs.CHILD_NAME}
          >
            {childName}
          </ZUITextView>
          {Boolean(childDob) && (
            <View style={styles.date}>
              <ZUIIcon source={Calendar} size={14} color="B03" />
              <ZUITextView variant="Caption1-Reg" color="B03" testID={testIDs.CHILD_DOB}>
                {childDob}
              </ZUITextView>
            </View>
          )}
        </View>
        {isSelectable && (
          <ZUIRadioButton value={childId} status={isSelected ? 'checked' : 'unchecked'} />
        )}
      </AnimatedRipple>
      {onEditPress && (
        <View style={styles.edit}>
          <ZUIIconButton
            icon={EditFilled}
            size={20}
            iconColor="B07"
            aria-label={editLabel ?? interpolate(edit_child_label, { childName })}
            testID={testIDs.EDIT_CTA}
            onPress={onEditPress}
          />
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 96,
    borderWidth: 1,
    borderColor: colors.materialOutlineVariant,
    borderRadius: radius.m,
    backgroundColor: colors.W02,
    overflow: 'hidden',
    elevation: 5,
  },
  selected: { borderColor: colors.B07 },
  background: { position: 'absolute', right: 0, bottom: 0 },
  main: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 94,
    padding: spacing.s4,
  },
  texts: { flex: 1, gap: spacing.s1 },
  name: { maxWidth: 150 },
  date: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  edit: { paddingRight: spacing.s3 },
}));
