/*
 * Ties each funding route to the parameters it takes and to the screen that shows it. The first
 * half adds types to the app-wide RouteParams interface, and the second builds the table of
 * screens under the same route keys. Each screen is given by its name in the funding area, which
 * is reached through one shared loader instead of a static import, so reading this table doesn't
 * run the area's code. A new screen with parameters needs an entry in both halves.
 */
import { NO_SWIPE_BACK, screenOf, stepOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { ActRoutes, Routes } from '@/constants/routes';

import type { TransferHistoryParams } from './add-funds/brokerage/history/TransferHistoryContainer';
import type {
  ActAddFundsSuccessParams,
  ConfirmDepositParams,
  ConfirmDepositSuccessParams,
} from './add-funds/confirm-deposit/params';
import type {
  ActAddFundsParams,
  AddFundsMethodParams,
  AddFundsParams,
  AddFundsSuccessParams,
  FundingOrigin,
} from './add-funds/params';
import type { EgiroPayload } from './recurring/egiro/EgiroProvider';
import type { AddEgiroFundParams } from './recurring/egiro/funding/params';
import type { BankWebsiteParams } from './recurring/egiro/linking/BankWebsiteWebviewContainer';
import type { FundingTarget } from './recurring/egiro/results/useQrCodeFallback';
import type { SRSAddFundsParams, SRSAdditionalDetailsParams } from './recurring/srs/params';
import type { TransferPlanParams, TransferSummaryParams } from './recurring/transfer-plan/params';

/**
 * Declaration merging: these keys join the RouteParams of the navigation module instead of
 * replacing it. It exists for the type checker alone and leaves nothing at run time. The path must
 * stay the one under which that module is imported, or the keys would no longer reach the
 * interface.
 */
declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.ADD_FUND_TRANSFER_PLAN]: FundingOrigin;
    [Routes.SRS_ADD_FUNDS]: SRSAddFundsParams;
    [Routes.SRS_ADDITIONAL_DETAILS]: SRSAdditionalDetailsParams;
    /**
     * The id comes as a number or as a string, so a strict comparison with a numeric id needs a
     * conversion first.
     */
    [Routes.FUNDS_IN_TRANSIT]: { portfolioId: number | string };
    [ActRoutes.TRANSFER_HISTORY]: TransferHistoryParams;
    /**
     * Setting up, editing and the instruction share one parameter type, so a field added for one
     * of them is open to all three.
     */
    [Routes.SETUP_TRANSFER_PLAN]: TransferPlanParams;
    [Routes.EDIT_TRANSFER_PLAN]: TransferPlanParams;
    [Routes.TRANSFER_INSTRUCTION]: TransferPlanParams;
    [Routes.TRANSFER_SUMMARY]: TransferSummaryParams;
    [Routes.EGIRO_EDUCATION]: Pick<EgiroPayload, 'portfolio'>;
    [Routes.LINK_BANK_ACCOUNT]: { bankCode: string };
    [Routes.BANK_WEBSITE_WEBVIEW]: BankWebsiteParams;
    [Routes.EGIRO_BANK_REDIRECTION]: { boTransactionRefNo?: string };
    [Routes.MANDATE_PENDING_SCREEN]: FundingTarget;
    [Routes.MANDATE_ERROR_SCREEN]: EgiroPayload;
    /**
     * The same target as the pending screen takes, with an optional entryPoint, so the screen has
     * to manage without it.
     */
    [Routes.EGIRO_FUNDING_ERROR_SCREEN]: FundingTarget & { entryPoint?: string };
    [Routes.ADD_EGIRO_FUND]: AddEgiroFundParams;
    [Routes.DASHBOARD_CONFIRM_DEPOSIT]: ConfirmDepositParams;
    [Routes.DASHBOARD_CONFIRM_DEPOSIT_SUCCESS]: ConfirmDepositSuccessParams;
    [ActRoutes.CONFIRM_DEPOSIT]: ConfirmDepositParams;
    /**
     * Both success routes of ActRoutes take this type because both open the same component,
     * ActAddFundsSuccess, in the table below.
     */
    [ActRoutes.CONFIRM_DEPOSIT_SUCCESS]: ActAddFundsSuccessParams;
    [ActRoutes.ADD_FUNDS_SUCCESS]: ActAddFundsSuccessParams;
    [Routes.ADD_FUNDS]: AddFundsParams;
    [ActRoutes.ADD_FUNDS]: ActAddFundsParams;
    [Routes.ADD_FUNDS_INSTRUCTIONS]: AddFundsParams;
    [ActRoutes.ADD_FUNDS_INSTRUCTIONS]: { defaultTab?: string; defaultBankTab?: string };
    [Routes.ADD_FUNDS_METHOD]: AddFundsMethodParams;
    [Routes.ADD_FUNDS_SUCCESS]: AddFundsSuccessParams;
  }
}

/**
 * A function, so that the import starts when it is called and not when this module is read. The
 * module system keeps a loaded module, so later calls get the same one instead of loading it
 * again.
 */
const area = () => import('@/funding/area');

/**
 * The string in each entry names an export of the area, so renaming a screen there means changing
 * it here too. NO_SWIPE_BACK is set route by route: ADD_FUNDS_SUCCESS has it, for example, while
 * ADD_FUNDS_METHOD doesn't. MANAGE_FUNDS alone has a prefetch, and its step comes through the same
 * loader as its screen. The closing satisfies checks the table against Screens but keeps the exact
 * keys and entry types for whoever imports it.
 */
export const fundingScreens = {
  [Routes.ADD_FUND_TRANSFER_PLAN]: screenOf(area, 'AddFundTransferPlan', {
    options: NO_SWIPE_BACK,
  }),
  [Routes.SRS_ADD_FUNDS]: screenOf(area, 'SRSAddFundsScreen', { options: NO_SWIPE_BACK }),
  [Routes.SRS_ADDITIONAL_DETAILS]: screenOf(area, 'SRSAdditionalAddFundsScreen'),
  [Routes.ADD_FUNDS_INSTRUCTIONS]: screenOf(area, 'AddFundsInstructions'),
  [ActRoutes.ADD_FUNDS_INSTRUCTIONS]: screenOf(area, 'ActAddFundsInstructions', {
    for: 'accountHolders',
  }),
  [Routes.FUNDS_IN_TRANSIT]: screenOf(area, 'FundsInTransit'),
  [ActRoutes.MANAGE_FUNDS]: screenOf(area, 'ManageFundsScreen', {
    for: 'accountHolders',
    prefetch: stepOf(area, 'fetchCashBalance'),
  }),
  [ActRoutes.TRANSFER_HISTORY]: screenOf(area, 'TransferHistoryScreen'),
  [Routes.SETUP_TRANSFER_PLAN]: screenOf(area, 'SetupTransferPlanDashboard'),
  [Routes.EDIT_TRANSFER_PLAN]: screenOf(area, 'EditTransferPlan'),
  [Routes.TRANSFER_INSTRUCTION]: screenOf(area, 'TransferInstructionDashboard'),
  [Routes.TRANSFER_SUMMARY]: screenOf(area, 'TransferSummaryDashboard'),
  [Routes.ADD_FUNDS_METHOD]: screenOf(area, 'AddFundsMethod'),
  [Routes.ADD_FUNDS_SUCCESS]: screenOf(area, 'AddFundsSuccess', { options: NO_SWIPE_BACK }),
  [Routes.QR_GUIDE]: screenOf(area, 'QrGuide'),
  [Routes.ADD_FUNDS]: screenOf(area, 'AddFundsWrapper', { options: NO_SWIPE_BACK }),
  [ActRoutes.ADD_FUNDS]: screenOf(area, 'ActAddFunds', { for: 'accountHolders' }),
  [Routes.ADD_EGIRO_FUND]: screenOf(area, 'AddEgiroFundScreen', { options: NO_SWIPE_BACK }),
  [Routes.DASHBOARD_CONFIRM_DEPOSIT]: screenOf(area, 'DashboardConfirmDeposit'),
  [Routes.DASHBOARD_CONFIRM_DEPOSIT_SUCCESS]: screenOf(area, 'ConfirmDepositSuccess', {
    options: NO_SWIPE_BACK,
  }),
  [ActRoutes.CONFIRM_DEPOSIT]: screenOf(area, 'ActConfirmDeposit'),
  [ActRoutes.CONFIRM_DEPOSIT_SUCCESS]: screenOf(area, 'ActAddFundsSuccess', {
    options: NO_SWIPE_BACK,
  }),
  [ActRoutes.ADD_FUNDS_SUCCESS]: screenOf(area, 'ActAddFundsSuccess', { options: NO_SWIPE_BACK }),
  [Routes.EGIRO_EDUCATION]: screenOf(area, 'EgiroEducation'),
  [Routes.LINK_BANK_ACCOUNT]: screenOf(area, 'LinkBankAccount'),
  [Routes.BANK_WEBSITE_WEBVIEW]: screenOf(area, 'BankWebsiteWebview', { options: NO_SWIPE_BACK }),
  [Routes.EGIRO_BANK_REDIRECTION]: screenOf(area, 'EgiroBankRedirection', {
    options: NO_SWIPE_BACK,
  }),
  [Routes.MANDATE_PENDING_SCREEN]: screenOf(area, 'MandatePendingScreen'),
  [Routes.MANDATE_ERROR_SCREEN]: screenOf(area, 'MandateErrorScreen'),
  [Routes.EGIRO_FUNDING_ERROR_SCREEN]: screenOf(area, 'EgiroFundingErrorScreen'),
} satisfies Screens;
