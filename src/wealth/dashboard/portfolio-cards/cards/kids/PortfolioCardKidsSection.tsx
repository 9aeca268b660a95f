import { View } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { EditFilled } from '@/forms-charts/icons/EditFilled';
import * as user from '@/forms-charts/icons/phosphor/user';
import { useTranslations } from '@/localisation/context';
import { getOwnGoal, getReasonConfig } from '@/shared/portfolios/childPortfolioGoals';
import type { ChildData } from '@/store/portfolio/records';
import { ImageLoader } from '@/ui/images/ImageLoader';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({
  CONTAINER: 'container',
  CHILD_NAME: 'child_name',
  PORTFOLIO_GOAL: 'portfolio_goal',
  EDIT: 'edit',
});

/**
 * Built once for the module, so the icon isn't created anew on each render.
 */
const ic_empty_profile_pic = createIcon(user.fill, phosphor);

interface PortfolioCardKidsSectionProps {
  childData: ChildData;
  /** A strip inside the card, or a tab that is tucked under its upper edge. */
  frame: 'inside' | 'tab';
  /**
   * Without it the edit button isn't drawn, and the strip is for reading only.
   */
  onEdit?: () => void;
}

/** The child that a portfolio is for, and what for. */
export function PortfolioCardKidsSection({
  childData,
  frame,
  onEdit,
}: PortfolioCardKidsSectionProps) {
  const styles = useStyles();
  const { kids_portfolio, grouped_portfolio_details_screen: texts } = useTranslations();
  // Without a picture's address, a round placeholder of the same size is drawn, so the name starts
  // at the same place either way.
  const { childName, childDisplayImageUrl: uri, childGoalData } = childData;
  // The list is matched by id, not by its displayed name, so a change of language doesn't affect
  // it. If no id matches, goal is undefined and the whole goal line is left out, including any
  // wording of the child's own.
  const goal = getReasonConfig(kids_portfolio.reason_config_text).find(
    ({ id }) => id === childGoalData.childGoal,
  );
  // styles[frame] comes second so that its paddings override those of the strip. The names of the
  // frames must therefore stay equal to the keys 'inside' and 'tab' in the styles below.
  return (
    <View style={[styles.strip, styles[frame]]} testID={testIds.CONTAINER}>
      {uri ? (
        <ImageLoader source={{ uri }} contentFit="cover" style={styles.picture} />
      ) : (
        <View style={[styles.picture, styles.noPicture]}>
          <ZUIIcon source={ic_empty_profile_pic} size={18} color="B04" />
        </View>
      )}
      <View style={styles.texts}>
        <ZUITextView
          variant="Sub3-Semi"
          numberOfLines={1}
          style={styles.name}
          testID={testIds.CHILD_NAME}
        >
          {childName}
        </ZUITextView>
        {goal && (
          <View style={styles.goal}>
            <ZUIIcon source={goal.logo} size={14} color="B03" />
            <ZUITextView
              variant="Caption1-Reg"
              color="B03"
              style={styles.goalText}
              testID={testIds.PORTFOLIO_GOAL}
            >
              {getOwnGoal(childData) || goal.displayName}
            </ZUITextView>
          </View>
        )}
      </View>
      {onEdit && (
        <View style={styles.edit}>
          <ZUIIconButton
            icon={EditFilled}
            size={16}
            iconColor="B07"
            aria-label={texts.card_menu.edit_child_tag_text}
            testID={testIds.EDIT}
            onPress={onEdit}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The tab's negative bottom margin pulls the card up over it by radius.m, and its bottom padding
 * grows by the same amount. If radius.m were 12 and spacing.s2 8, the padding would be 20, of
 * which 12 lie under the card and 8 stay visible. Change both together, or the card will cover the
 * texts or leave a gap.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    minHeight: 52,
    paddingVertical: spacing.s2,
  },
  inside: { paddingHorizontal: spacing.s2, borderRadius: radius.s, backgroundColor: colors.W01 },
  tab: {
    marginBottom: -radius.m,
    paddingBottom: spacing.s2 + radius.m,
    paddingHorizontal: spacing.s4,
    borderTopLeftRadius: radius.m,
    borderTopRightRadius: radius.m,
    backgroundColor: colors.materialContainerHighest,
  },
  picture: { width: 32, height: 32, borderRadius: 16 },
  noPicture: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.B06 },
  texts: { flex: 1 },
  name: { maxWidth: 180 },
  goal: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  goalText: { flexShrink: 1 },
  edit: { alignItems: 'flex-end' },
}));
