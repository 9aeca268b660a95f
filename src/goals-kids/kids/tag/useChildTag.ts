import { useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { step, useSubmit } from '@/app/product/useSubmit';
import { LOADER_TAG } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { getPortfolioId } from '@/goals-kids/kids/getPortfolioId';
import type { TagChildParams } from '@/goals-kids/kids/params';
import { showNotice } from '@/goals-kids/kids/showNotice';
import { selectKidsData, selectSelectedKid } from '@/goals-kids/store/kidsSelectors';
import { type KidRecord, setSelectedKid } from '@/goals-kids/store/kidsSlice';
import { useTranslations } from '@/localisation/context';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { childPortfolioGoals } from '@/shared/portfolios/childPortfolioGoals';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { editKidsPortfolioTag } from '@/store/portfolio/kidsThunks';
import type { ChildTag } from '@/store/portfolio/records';
import { refreshAfterChange } from '@/store/user/accountThunks';
import { showToast } from '@/ui/feedback/showToast';
import type { ChosenPortfolio } from '@/wealth/create/confirm/params';

type Goal = ChildTag['childPortfolioGoal'];

const toGoal = (text?: string) => Object.values(childPortfolioGoals).find((goal) => goal === text);

type LoaderTag = typeof LOADER_TAG.EDIT_KID_PORTFOLIO | typeof LOADER_TAG.UNTAG_KID_PORTFOLIO;

/** For which child a portfolio is, what for, and how that is saved. */
export function useChildTag(params: TagChildParams) {
  const { portfolio, isTagEditFlow = false } = params;
  const dispatch = useAppDispatch();
  const { navigate, goBack } = useAppNavigation();
  const texts = useTranslations().kids_portfolio.tag_child_screen;
  const selectedKid = useAppSelector(selectSelectedKid);
  const portfolioId = getPortfolioId(portfolio);
  const { submitSteps, isSubmitting } = useSubmit();
  const [loaderTag, setLoaderTag] = useState<LoaderTag>(LOADER_TAG.EDIT_KID_PORTFOLIO);
  const kids = useAppSelector(selectKidsData);
  // A copy of its own: saving empties the store's, and may have to be done again.
  const [chosen, setChild] = useState<Partial<KidRecord>>(
    params.childId
      ? {
          id: params.childId,
          name: params.childName,
          dateOfBirth: params.childDob,
          displayImageUrl: params.imageSrc,
        }
      : selectedKid,
  );
  // On the way to another child, this one may have been changed or removed.
  const child: typeof chosen =
    kids.find(({ id }) => id === chosen.id) ?? (kids.length > 0 ? {} : chosen);
  const [goal, setGoal] = useState<Goal | undefined>(() =>
    toGoal(
      params.preSelectReason ??
        (portfolioId === undefined ? keyValueStorage.getString(STORAGE_KEYS.KIDS_GOAL) : undefined),
    ),
  );
  const [ownGoal, setOwnGoal] = useState(params.goalDescription ?? '');

  const onEditSuccess = (successMessage?: string) => {
    if (successMessage) showNotice(successMessage);
    if (isTagEditFlow || portfolioId === undefined) goBack();
    else navigate(Routes.KIDS_PORTFOLIO_SUCCESS, { childName: child.name, portfolioId });
  };
  const handleEditCall = (
    id: NonNullable<typeof portfolioId>,
    data: { childPortfolioData: ChildTag | null },
    {
      successMessage,
      tag = LOADER_TAG.EDIT_KID_PORTFOLIO,
      onFailed,
    }: { successMessage?: string; tag?: LoaderTag; onFailed?: () => void } = {},
  ) => {
    setLoaderTag(tag);
    submitSteps(
      async () => {
        await step((done, failed) => dispatch(editKidsPortfolioTag(id, data, done, failed)));
        // The tag stands, whatever becomes of the reload.
        await step((done) =>
          dispatch(
            refreshAfterChange({
              shouldUpdateAccountInfo: false,
              showLoader: false,
              onSuccess: done,
            }),
          ),
        );
      },
      {
        lookAt: 'portfolios',
        staysBusy: isTagEditFlow,
        onDone: () => onEditSuccess(successMessage),
        onUnknown: onFailed,
        onRefused: (message) => {
          onFailed?.();
          showToast(message, { type: 'error' });
        },
      },
    );
  };

  const handleNextNavigation = () => {
    if (!child.id || !goal) return;
    const isOwn = goal === childPortfolioGoals.OTHER;
    const childPortfolioData: ChildTag = {
      childPortfolioGoal: goal,
      userCustomGoal: isOwn ? ownGoal.trim() || texts.other_text : null,
      childId: child.id,
    };
    dispatch(setSelectedKid({}));
    if (portfolioId !== undefined) return handleEditCall(portfolioId, { childPortfolioData });
    keyValueStorage.setString(STORAGE_KEYS.KIDS_GOAL, '');
    navigate(Routes.CONFIRM_PORTFOLIO_NATIVE, {
      childName: child.name,
      isKidsFlow: true,
      childPortfolioData,
      etfList: params.etfList,
      goBack: params.goBack,
      portfolio: portfolio as ChosenPortfolio,
      sourceScreen: params.sourceScreen,
      isThemeCustomization: params.isThemeCustomization,
    });
  };
  const untag = (onFailed: () => void) => {
    if (portfolioId === undefined) return;
    handleEditCall(
      portfolioId,
      { childPortfolioData: null },
      {
        successMessage: texts.notification.untag_success_message,
        tag: LOADER_TAG.UNTAG_KID_PORTFOLIO,
        onFailed,
      },
    );
  };

  return {
    child,
    setChild,
    goal,
    setGoal,
    ownGoal,
    setOwnGoal,
    canSave: Boolean(portfolio && child.id && goal),
    canUntag: isTagEditFlow && portfolioId !== undefined,
    isSaving: isSubmitting && loaderTag === LOADER_TAG.EDIT_KID_PORTFOLIO,
    isUntagging: isSubmitting && loaderTag === LOADER_TAG.UNTAG_KID_PORTFOLIO,
    handleNextNavigation,
    untag,
  };
}
