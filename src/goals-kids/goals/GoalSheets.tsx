/*
 * Shows one of the goal's sheets at a time, named by the `sheet` the parent holds, and reports
 * each change through `onSheetChange`. Managing leads to editing or to the confirmation of a
 * deletion, adding leads to linking or to the markets. Linking and unlinking share one component,
 * and a counter kept here decides when that component is mounted and when it starts afresh.
 */
import { useState } from 'react';

import { selectGoalData } from '@/goals-kids/store/goalSelectors';
import { deleteGoal } from '@/goals-kids/store/goalThunks';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ActionPopup } from '@/ui/sheets/ActionPopup';
import { addPackage } from '@/ui/testIds';

import { ActionConfirmationPopup } from './ActionConfirmationPopup';
import { EDIT_DELETE_GOAL_EVENTS as EVENTS } from './goalEvents';
import { ic_add_investment, ic_delete, ic_link_investment, ic_modify } from './goalIcons';
import { UpdateGoalInvestment } from './linked/UpdateGoalInvestment';
import { useGoalWays } from './useGoalWays';

const testIDs = addPackage({
  LINK_EXISTING_OPTION: 'add_investment_link_existing_option',
  ADD_NEW_OPTION: 'add_investment_add_new_option',
});

/** The drawings aren't equally wide, their labels stand in line. */
const ICON = { width: 24 };

/**
 * 'manage' can turn into 'delete', and 'add' into 'link', without closing in between. 'unlink' is
 * set only from outside GoalSheets.
 */
export type GoalSheet = 'manage' | 'delete' | 'add' | 'link' | 'unlink';

interface GoalSheetsProps {
  sheet?: GoalSheet;
  onSheetChange: (sheet?: GoalSheet) => void;
}

/** Where the goal is edited and deleted, and investments are added to it. */
export function GoalSheets({ sheet, onSheetChange }: GoalSheetsProps) {
  const dispatch = useAppDispatch();
  const texts = useActTranslations().goals_screen;
  const { reviewGoal, openMarkets } = useGoalWays();
  const goal = useAppSelector(selectGoalData);
  // An undefined sheet makes every `visible` below false, so closing is just a report to the
  // parent.
  const close = () => onSheetChange(undefined);

  // While it closes, the sheet still shows what it was opened for. Each opening starts with nothing ticked.
  const [update, setUpdate] = useState({
    count: 0,
    isOpen: false,
    type: 'link' as 'link' | 'unlink',
  });
  const isUpdating = sheet === 'link' || sheet === 'unlink';
  // Setting state while rendering makes React run the component again at once, and the new
  // `isOpen` makes this condition false, which ends the loop. Opening 'link' first gives count 1,
  // closing keeps 1 and 'link', opening 'unlink' next gives count 2. The count is the key of
  // UpdateGoalInvestment, so a new count mounts it anew, and at 0 it isn't mounted at all.
  if (isUpdating !== update.isOpen) {
    setUpdate(
      isUpdating
        ? { count: update.count + 1, isOpen: true, type: sheet }
        : { ...update, isOpen: false },
    );
  }

  return (
    <>
      <ActionPopup
        visible={sheet === 'manage'}
        title={texts.manage_goal_text}
        iconStyle={ICON}
        actions={[
          {
            name: texts.edit_goal_cta,
            icon: ic_modify,
            disabled: !reviewGoal,
            // Without `reviewGoal` the action is disabled, and the optional call would do nothing.
            onPress: () => {
              logAnalytics(EVENTS.editOptionClick());
              close();
              reviewGoal?.();
            },
          },
          {
            name: texts.delete_goal_cta,
            icon: ic_delete,
            onPress: () => {
              logAnalytics(EVENTS.deleteOptionClick());
              // Swaps this sheet for the confirmation; nothing is deleted before that is answered.
              onSheetChange('delete');
            },
          },
        ]}
        onLoad={() => logAnalytics(EVENTS.goalManagePopUpLoad())}
        onDismiss={close}
      />
      <ActionConfirmationPopup
        visible={sheet === 'delete'}
        description={texts.delete_confirm_text}
        primaryCtaText={texts.yes_cta}
        secondayCtaText={texts.no_cta}
        onPrimaryCtaPress={() => {
          logAnalytics(EVENTS.confirmDeleteClick());
          close();
          // The goal is deleted by its type. Without a goal in the store the press only closes the
          // sheet.
          if (goal) dispatch(deleteGoal(goal.type));
        }}
        onSecondaryCtaPress={() => {
          logAnalytics(EVENTS.backClick());
          close();
        }}
        onDismiss={close}
        onLoad={() => logAnalytics(EVENTS.confirmDeletePopUpLoad())}
      />
      <ActionPopup
        visible={sheet === 'add'}
        title={texts.add_investments_cta}
        iconStyle={ICON}
        actions={[
          {
            name: texts.link_existing_cta,
            icon: ic_link_investment,
            testID: testIDs.LINK_EXISTING_OPTION,
            onPress: () => onSheetChange('link'),
          },
          {
            name: texts.add_new_cta,
            icon: ic_add_investment,
            testID: testIDs.ADD_NEW_OPTION,
            onPress: () => {
              close();
              openMarkets();
            },
          },
        ]}
        onDismiss={close}
      />
      {update.count > 0 && (
        <UpdateGoalInvestment
          key={update.count}
          type={update.type}
          visible={isUpdating}
          onDismiss={close}
        />
      )}
    </>
  );
}
