import type { RouteCallback } from '@/app/navigation/RouteCallback';
import type { ApiOptions, Failure } from '@/app/request/apiAction';
import type { ProductEnum } from '@/constants/products';
import type { StepProps } from '@/onboarding/flow/step';
import type { AppThunk } from '@/store/types';
import type { KycAnswer, KycStepPatch } from '@/store/user/records';

export interface KnowledgeParams {
  /** Runs after a pass only: what waits for it is then sent as assessed. */
  onSubmit?: RouteCallback;
  /** The security whose restriction led here; its metadata is loaded anew after a pass. */
  stockId?: string;
  isWealthCAR?: boolean;
  /** The first step of the application for options, which takes nothing but a yes. */
  isOptionFlow?: boolean;
}

export type KnowledgeReply = Pick<KycAnswer, 'isCkaPassed' | 'financialAssessment'>;

type SubmitAction = (
  update: KycStepPatch,
  onSuccess: (reply: KnowledgeReply) => void,
  onFailure: (failure: Failure) => void,
  options: Pick<ApiOptions<never>, 'showLoader'>,
) => AppThunk;

/** What both pages take, in both designs. */
export interface KnowledgeProps extends Partial<StepProps<KnowledgeParams>> {
  /** Unless told, that of the onboarding's flow. */
  product?: ProductEnum;
  /** In place of the onboarding's update. */
  submitAction?: SubmitAction;
  isWealthCAR?: boolean;
  /** The page is a screen of its own, outside the onboarding. */
  isFromDashboard?: boolean;
  /** The page stands in the host that shows both in turn. */
  isInsideDashboard?: boolean;
}

export interface FirstPageProps extends KnowledgeProps {
  /** From the dashboard, in place of the usual second page. */
  openSecondPage?: () => void;
}

export interface SecondPageProps extends KnowledgeProps {
  /** The host's way back to the first page. */
  onGoBack?: () => void;
  sourceScreen?: string;
  insideStockDetails?: boolean;
  onSubmitSuccessful?: () => void;
}
