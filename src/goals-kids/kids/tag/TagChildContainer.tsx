import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { toRouteCallback } from '@/app/navigation/RouteCallback';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { InformationFilled } from '@/forms-charts/icons/InformationFilled';
import { useLeaveQuestion } from '@/goals-kids/kids/add/useLeaveQuestion';
import { ChildCard } from '@/goals-kids/kids/family/ChildCard';
import type { TagChildParams } from '@/goals-kids/kids/params';
import { useTranslations } from '@/localisation/context';
import { convertBackendDateToInput } from '@/localisation/dates';
import { childPortfolioGoals } from '@/shared/portfolios/childPortfolioGoals';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUIFormTextInput } from '@/ui/fields/ZUIFormTextInput';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { useIsScrolled } from '@/ui/hooks/useIsScrolled';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { PageWrapper } from '@/ui/wrappers/PageWrapper';

import { GoalRows } from './GoalRows';
import { MoreDetailsModal } from './MoreDetailsModal';
import { testIDs } from './testIds';
import { UntagPopup } from './UntagPopup';
import { useChildTag } from './useChildTag';

/** Scrolled this far, the page parts from its bar. */
const SCROLLED = 8;

/** For which child a portfolio is, and what for. */
export function TagChildContainer(params: TagChildParams) {
  const styles = useStyles();
  const { push } = useAppNavigation();
  const texts = useTranslations().kids_portfolio.tag_child_screen;
  const { child, goal, ownGoal, isSaving, isUntagging, ...tag } = useChildTag(params);
  const isBusy = isSaving || isUntagging;
  const { onBack, question } = useLeaveQuestion(Boolean(params.showBackModal));
  const [areDetailsShown, showDetails, hideDetails] = useBooleanState();
  const [isAsking, askToUntag, stopAsking] = useBooleanState();
  const { isScrolled, onScroll } = useIsScrolled(SCROLLED);
  // The family page may lie further down, where the way to this one began.
  const chooseChild = () =>
    push(Routes.MANAGE_FAMILY_SCREEN, { onSelect: toRouteCallback(tag.setChild) });

  return (
    <PageWrapper
      product={ProductEnum.WEALTH}
      variant="boldTitle"
      title={texts.page_title}
      onBackPress={onBack}
    >
      {isScrolled && <ZUIDivider color="B05" />}
      <Animated.ScrollView
        testID={testIDs.CONTAINER}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        contentContainerStyle={styles.page}
        onScroll={onScroll}
      >
        <ChildCard
          childName={child.name ?? texts.choose_child_cta}
          childDob={convertBackendDateToInput(child.dateOfBirth)}
          childId={child.id}
          imageSrc={child.displayImageUrl}
          editLabel={texts.change_child_label}
          onCardPress={isBusy ? undefined : chooseChild}
          onEditPress={isBusy ? undefined : chooseChild}
        />
        <ZUITextView role="heading" variant="Price4-Reg" style={styles.heading}>
          {texts.reason_title}
        </ZUITextView>
        <GoalRows goal={goal} disabled={isBusy} onChange={tag.setGoal} />
        {goal === childPortfolioGoals.OTHER && (
          <ZUIFormTextInput
            label={texts.own_goal_label}
            placeholder={texts.selected_placeholder}
            value={ownGoal}
            disabled={isBusy}
            onChange={tag.setOwnGoal}
          />
        )}
        <View style={styles.notice}>
          <View style={styles.noticeRow}>
            <ZUIIcon source={InformationFilled} size={16} color="B03" />
            <ZUITextView variant="Caption1-Reg" color="B02" style={styles.noticeText}>
              {texts.notice_text}
            </ZUITextView>
          </View>
          <ZUITextButton
            size="small"
            testID={testIDs.MORE_DETAILS_CTA}
            containerStyle={styles.more}
            onPress={showDetails}
          >
            {texts.more_details_cta}
          </ZUITextButton>
        </View>
        {tag.canUntag && (
          <ZUITextButton
            disabled={isBusy}
            testID={testIDs.UNTAG_CTA}
            containerStyle={styles.untag}
            labelStyle={!isBusy && styles.untagLabel}
            onPress={askToUntag}
          >
            {texts.untag_text}
          </ZUITextButton>
        )}
      </Animated.ScrollView>
      <ActionBar>
        <ZUIButton
          uppercase
          disabled={!tag.canSave || isUntagging}
          showLoader={isSaving}
          testID={testIDs.SAVE_CTA}
          containerStyle={styles.save}
          onPress={tag.handleNextNavigation}
        >
          {texts.save_cta}
        </ZUIButton>
      </ActionBar>
      <MoreDetailsModal isVisible={areDetailsShown} onDismiss={hideDetails} />
      <UntagPopup
        isVisible={isAsking}
        isUntagging={isUntagging}
        onUntag={() => tag.untag(stopAsking)}
        onDismiss={stopAsking}
      />
      {question}
    </PageWrapper>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  page: { gap: spacing.s4, padding: spacing.s4, paddingBottom: spacing.s8 },
  heading: { marginTop: spacing.s2 },
  notice: {
    gap: spacing.s2,
    padding: spacing.s4,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  noticeRow: { flexDirection: 'row', gap: spacing.s2 },
  noticeText: { flex: 1 },
  more: { alignSelf: 'flex-end' },
  untag: { alignSelf: 'center' },
  untagLabel: { color: colors.R02 },
  save: { flex: 1 },
}));
