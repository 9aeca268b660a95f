import { useEffectEvent, useLayoutEffect, useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useAppSelector } from '@/store/hooks';
import { getIsKycFlowCompleted, getPostKycFlowStatus } from '@/store/user/onboardingSelectors';
import { FullScreenLoader } from '@/ui/feedback/Loader';

import { EditInfo } from './EditInfo';

/** The edit page for as long as the review of an account that isn't complete asks for a change; else the home. */
export function PostKycDocUpload() {
  const { navigate } = useAppNavigation();
  const { kycDocuments, showEditDocuments } = useAppSelector(getPostKycFlowStatus) ?? {};
  const isCompleted = useAppSelector(getIsKycFlowCompleted);
  const mayEdit = !isCompleted && Boolean(kycDocuments?.showUploadAgain || showEditDocuments);
  const [isShown, setShown] = useState(mayEdit);
  if (mayEdit && !isShown) setShown(true);

  const goHome = useEffectEvent(() => navigate(Routes.TAB_HOME));
  useLayoutEffect(() => {
    if (!mayEdit) goHome();
  }, [mayEdit]);
  return isShown ? <EditInfo /> : <FullScreenLoader />;
}
