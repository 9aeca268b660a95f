import type { UserRole, UserTierEnum } from '@/constants/account';
import type { LoginMethod, SignupMethod } from '@/constants/auth';
import type { Currency } from '@/constants/countries';
import type { MetaFlags, UserFlags } from '@/constants/flags';
import type { SummaryStatus } from '@/constants/money';
import type { DetailsOption, KYC_SOURCE_MOBILE } from '@/constants/onboarding';
import type { ProductEnum, ProductVertical, SubProducts } from '@/constants/products';
import type {
  InvestmentBreakdown,
  InvestmentObjective,
  RiskType,
  SavingsValue,
  TargetPeriod,
  TimeHorizon,
} from '@/onboarding/assessment/store/options';
import type { StepKey } from '@/onboarding/flow/store/steps';
import type { FundSource } from '@/store/portfolio/constants';
import type { Nudge } from '@/store/portfolio/records';
import type { Banner } from '@/store/trade-user/slice';
import type { RecommendedAllocation, RecommendedBasket } from '@/wealth/catalogue/store/records';

// The customer as the backend describes them. Its three parts are merged into one record.

export interface TaxEntry {
  taxResidenceCountry: string;
  taxResidenceCountryAvailablity: 'yes' | 'no';
  tin?: string;
  tinAvailablity: 'yes' | 'no' | '';
  reason?: string;
  tinUnavailabilityReason?: string;
  tinUnavailabilityOtherReason?: string;
}

/** The answers that a bank wants before it pays from a retirement account. */
export interface SrsDetails {
  maritalStatus?: string;
  race?: string;
  birthCountry?: string;
  highestLevelOfEducation?: string;
  residenceOwnershipStatus?: string;
  employerCountry?: string;
  employerPostalCode?: string | null;
  yearsOfServiceAtCurrentCompany?: string;
  isPreviouslyEmployed?: boolean | null;
  previousEmployer?: string;
  previousEmploymentPosition?: string;
  previousEmployerCountry?: string;
  previousEmployerPostalCode?: string | null;
  previousEmployerAddress?: string;
  yearsOfServiceAtPreviousCompany?: string;
  sourceOfFunds?: string;
  sourceOfFundsIfOthersSelected?: string;
  srsNetLiquidAsset?: string | null;
  additionalTaxInformation?: { taxResidenceCountry: string; tin?: string } | null;
  everBeenBankrupt?: boolean | null;
  proficientInEnglish?: boolean | null;
  fundSourceToAdditionalDetails?: {
    SRS: {
      fundSource: 'SRS';
      linkedToTqrlStaff: {
        relatedToTqrlStaff: boolean | null;
        relationshipWithStaff?: string;
        staffName?: string;
      };
    };
  };
}

export interface UserDetails extends SrsDetails {
  name?: string;
  firstName?: string;
  middleName?: string;
  lastName?: string;
  aliasName?: string;
  gender?: 'MALE' | 'FEMALE';
  date?: string;
  month?: string;
  year?: string;
  /** Names of countries, not codes. */
  citizenship?: string;
  country?: string;
  residentialStatus?: string;
  identityNumber?: string;
  uinfin?: string;
  hkidFirstSymbol?: string;
  hkidSecondSymbol?: string;
  passExpiryDate?: string;
  passportExpiryDate?: string;
  idType?: string;
  driversLicenseInformation?: Record<string, string>;
  passportInformation?: Record<string, string>;
  medicareInformation?: Record<string, string>;
  street?: string;
  unit?: string;
  city?: string;
  state?: string;
  zip?: string;
  streetNo?: string;
  suburb?: string;
  confirmResidentialAddress?: boolean;
  employmentStatus?: string;
  occupation?: string;
  employer?: string;
  employerAddress?: string;
  employmentSector?: string;
  employmentPosition?: string;
  annualIncome?: string;
  totalInfoWorth?: string;
  netLiquidAsset?: string;
  sourceOfWealth?: string[];
  otherSourceOfWealth?: string;
  /** null in an update clears the list. */
  taxInformation?: TaxEntry[] | null;
  partial?: boolean;
}

export interface MobileDetails {
  mobileCountryCode?: string;
  mobileNumber?: string;
  mobileVerified?: boolean;
}

export interface TrustedContact {
  firstName: string;
  lastName: string;
  email?: string | null;
  phone?: string;
  address?: {
    streetAddress: string;
    city: string;
    state: string;
    postalCode: string;
    country: string;
  };
}

/** The answers to the assessments, which every step of the onboarding sends whole. */
export interface FinancialAssessment {
  investmentObjective?: {
    goal?: InvestmentObjective;
    /** In Singapore, in the region's currency. */
    targetAmount?: number;
    targetPeriod?: TargetPeriod;
    ifInvestedMoreThanHalfOfAssets?: boolean;
    // Only in older answers.
    depositOneTime?: number | null;
    depositMonthly?: number | null;
    debtsOutsideOvra?: unknown;
    otherInvestmentsValue?: string;
  } | null;
  riskPreference?: RiskType;
  investmentTimeHorizon?: TimeHorizon;
  isInvestingSubstantialPortion?: boolean;
  savedIncomePercentage?: SavingsValue;
  /** The one of the objective once more. */
  targetAmount?: number;
  confirm?: boolean;
  regulatoryInformation?: {
    involvedInInvestmentBusiness?: boolean;
    involvedInInvestmentBusinessDetails?: string;
    affiliatedWithStockExchange?: boolean;
    isPoliticallyExposed?: boolean;
    pepDetails?: string;
    isRelatedToCompany?: boolean;
    relatedToCompanyDetails?: string;
    /** In Hong Kong. */
    isLicensedWithSFCorHKMA?: boolean;
  };
  /** In Hong Kong. */
  investmentKnowledge?: { hasDegreeInFinance?: boolean; transactedInInvestmentProducts?: boolean };
  /** For the brokerage. */
  investmentKnowledgeCar?: KnowledgeAnswers<
    'isCarFirstScreeningPassed' | 'isCarSecondScreeningPassed'
  >;
  /** For managed portfolios. */
  investmentKnowledgeV2?: KnowledgeAnswers<
    'isCkaFirstScreeningPassed' | 'isCkaSecondScreeningPassed'
  >;
  /** From the older form. */
  investmentKnowledgeForAt?: KnowledgeAnswers<
    'isCarSecondScreeningPassed' | 'isCkaSecondScreeningPassed'
  >;
  investmentObjectiveBreakdown?: InvestmentBreakdown;
}
type KnowledgeAnswers<Question extends string> = Partial<Record<Question, boolean>>;

export interface PendingPortfolio {
  type: string;
  theme?: string | null;
  isThemePortfolio?: boolean;
  name?: string;
  isSrs?: boolean;
  /** It is for a child, who is named before it is created. */
  isKidsFlow?: boolean;
}

/** How the first portfolio is found: by the recommender, or by the customer. */
export type FlowType = 'PORTFOLIO_AI' | 'DIY';

export interface CommonInfo {
  /** With which they log in. It may have been changed on another phone. */
  email: string;
  userDetails: UserDetails;
  mobileDetails: MobileDetails;
  role: UserRole;
  tier: UserTierEnum;
  /** The name of the price plan, written like "Gold"; the tier is written "GOLD". */
  plan: string;
  onboardingFlowType: string;
  portfolioSelectionFlowType: FlowType;
  commonOnboardingCompleted: boolean | null;
  accountStatus: 'ACTIVE' | 'DELETION_REQUESTED';
  /** What has to be done before the account can be closed, as they asked. */
  closingProblem?: string;
  trustedContact: TrustedContact;
  isPushOptedIn: boolean;
  /** How closely the law has us look at their money. */
  riskRating: 'LOW' | 'MEDIUM' | 'HIGH';
  eddStatus: string;
  daysLeftForEddExpiry: number;
  signedContractVersion: number;
  isTinNotRequired: boolean;
  showAssessment: boolean;
  /** The photos of the identity document are enough. */
  skipFaceVerification: boolean;
  /** The onboarding that they began is no longer offered. */
  isLegacyOnboarding: boolean;
  documentStatus: {
    residencyProofUploaded: boolean;
    postKycDocStatus?: { residencyProofReUploadRequired: boolean };
  };
  postKycFlowStatus: {
    showUploadDocuments?: boolean;
    showEditDocuments?: boolean;
    kycDocuments?: { showUploadAgain: boolean };
  };
}

export interface Advisor {
  name: string;
  /** What they do for us */
  designation?: string;
  imageUrl?: string;
  /** The page on which a call is booked */
  link: string;
  chatLink?: string;
}

export interface WealthInfo {
  isWealthOnboardingStarted: boolean;
  isWealthOnboardingCompleted: boolean;
  isKycFlowCompleted: boolean;
  cashOnboardingCompleted: boolean | null;
  managedPortfolioOnboardingCompleted: boolean | null;
  financialAssessment: FinancialAssessment;
  riskScore: number;
  isSelectedRiskLow: boolean;
  isCkaPassed: boolean;
  suitabilityDataId: string;
  pendingPortfolio: PendingPortfolio;
  plovaExtensionPendingPortfolio: { id?: string; type: string };
  isTransferInProcess: boolean;
  valuationDate: string;
  /** For a month from this day on, a first talk about their plans is on offer. */
  financialPlanningDate: string;
  plovaReturn: number;
  cardTitles: { currentValue: string; portfolioReturns: string };
  showFirstPortfolioLive: boolean;
  rebalanceConsent: boolean;
  accreditedInvestorStatus: string;
  accreditedInvestorPreQualified: boolean;
  accreditedInvestorBookingLink: string;
  mappedAdvisor: string;
  advisorData: { data: { footer: string } };
  advisorsMetaData: {
    advisorDetails: Record<string, Advisor>;
    advisorToTiers: Record<string, { advisor: string; link: string }>;
    advisorToPublicPortfolios: Record<string, { advisor: string; link: string }>;
  };
}

interface BrokerageInfo {
  brokeragePortfolioId: string;
  reportingCurrency: string;
  isAtOnboardingStarted: boolean;
  isAtKycCompleted: boolean;
  isAtOnboardingCompleted: boolean;
  isActEnabledForExistingUsers: boolean;
  isTradeBlocked: boolean;
  hasUserAddedFunds: boolean;
  isCarPassed: boolean;
  isInterestIncomeOptedIn: boolean;
  reSignContracts: Record<string, boolean>;
  excludedExchanges: string[];
}

/** As it travels. */
export interface UserInfoAnswer {
  info: Partial<CommonInfo>;
  /** Empty for whoever has nothing there. Without it, customers would look like newcomers. */
  wealthInfo: Partial<WealthInfo>;
  brokerageInfo: Partial<BrokerageInfo>;
  impactedServiceTypes: string[];
}

/** As the store holds it. */
export type UserInfo = Partial<CommonInfo & WealthInfo & BrokerageInfo> & {
  impactedServiceTypes?: string[];
};

/** Who is logged in: from the login's answer, with what the roads into the account add on the way. */
export interface Profile {
  userId?: string;
  accessToken?: string;
  isLoggedIn?: boolean;
  /** Somebody logged out on this phone: it greets with the login, not with the welcome. */
  isLoggedOut?: boolean;
  loginMethod?: LoginMethod;
  signupMethod?: SignupMethod;
  email?: string;
  emailToken?: string;
  email_token?: string;
  emailVerified?: boolean;
  firstName?: string;
  lastName?: string;
  /** How the personal details were given. */
  detailsOption?: DetailsOption;
  /** Of a login that waits for its second factor. */
  token?: string;
  mobile?: string;
  encodedEmail?: string;
  isSocialSignin?: boolean;
  isGoogleSignin?: boolean;
  /** What the government's identity service gave; null once the onboarding has moved on. */
  myInfoData?: { userDetails?: UserDetails; partialData?: boolean; fromApi?: boolean } | null;
  partialData?: boolean;
  residentialData?: Record<string, unknown> | null;
  isChecked?: boolean;
  /** The onboarding screen that changed the profile last. */
  sourceSrc?: string;
  paymentMethod?: string;
  /** What the first deposit was recorded for: its step can be left and opened again, also after a restart. */
  firstDepositFor?: string;
}

export interface AccountInfo {
  conversionRates: { fromCurrency: Currency; toCurrency: Currency; fxRate: number }[];
  recommendedBasketId?: string;
}
export type AccountInfoAnswer = AccountInfo & { nudges?: Nudge[] };

export interface AccountConfig {
  features?: Partial<Record<MetaFlags, boolean>>;
  productVisibility?: Partial<Record<ProductVertical | SubProducts, { isDisabled: boolean }>>;
}

/** Flags that are neither yes nor no. */
interface FlagValues {
  at_user_selected_sell_order_type: string;
  at_user_selected_buy_order_type: string;
  at_user_selected_options_sell_order_type: string;
  at_user_selected_options_buy_order_type: string;
  last_visited_product: ProductEnum;
  onboarding_entry_product: ProductEnum;
  notification_last_seen_at: string;
  user_type: string;
  user_holdings: string;
  home_notification_info: Record<string, unknown>;
  wealth_home_notification_info: Record<string, unknown>;
  one_ovra_notification_info: Record<string, unknown>;
  fcm_registered_user_id: string;
}
/** What the account keeps for the app. */
export type AccountMetadata = {
  [Flag in UserFlags]?: (Flag extends keyof FlagValues ? FlagValues[Flag] : boolean) | null;
};
export type FlagChange = {
  [Flag in UserFlags]: { flag: Flag; value: AccountMetadata[Flag] };
}[UserFlags];

export interface UploadedDocument {
  url: string;
  name: string;
  /** "4 MB" */
  size: string;
  deleted: boolean;
  side?: 'FRONT' | 'BACK';
  type?: string;
}

export interface OnboardingStep {
  key: string;
  status: 'ACTIVE' | 'COMPLETED' | 'INCOMPLETE' | 'BLOCKED';
  isScreen: boolean;
}

export interface CpfContribution {
  employer: string;
  amount: number;
  /** "2026-01": what it is for. */
  month: string;
  /** The day on which it was paid. */
  date: string;
}

/** What Singapore's Central Provident Fund knows of a customer. */
export interface CpfDetails {
  balances: Partial<Record<'ordinary' | 'special' | 'medisave', number>>;
  /** The latest first. */
  contributions: CpfContribution[];
}

/** What the government's identity service gave for an authorisation code. */
export interface MyInfoData {
  userDetails: UserDetails;
  /** Some of the details are missing. */
  partialData: boolean;
  cpf?: CpfDetails;
}

/** The server's record of the onboarding: its steps and what was entered so far. */
export interface KycAnswer {
  kycFlowType?: DetailsOption;
  /** Older accounts have a map from step to done. */
  accountSetupStatus?: OnboardingStep[] | Record<string, boolean>;
  myInfoExtraData?: boolean;
  cpf?: CpfDetails;
  mobileVerified?: boolean;
  mobileCountryCode?: string;
  mobileNumber?: string;
  userDetails?: UserDetails;
  financialAssessment?: FinancialAssessment;
  isCkaPassed?: boolean;
  documents?: {
    identity?: UploadedDocument[];
    residential?: UploadedDocument[];
    nric?: UploadedDocument[];
  };
  optionsInvestmentDetails?: Record<string, unknown>;
  recommendedBasket?: RecommendedBasket;
  userAllocatedBasket?: RecommendedAllocation[];
  srsMissingFields?: string[];
  srsQuestions?: { english: boolean; bankruptcy: boolean; staff: boolean };
  isSrsDepositReady?: boolean;
}
export type KycDetails = Omit<KycAnswer, 'accountSetupStatus'> & {
  accountSetupStatus?: OnboardingStep[];
  stepCompleted?: Record<string, boolean>;
  /** The addresses of those identity documents that only this phone knows of. */
  unsentIdentityUrls?: string[];
};

/** What one step of the onboarding sends. */
export interface KycStepPatch {
  currentStep?: StepKey;
  /** The form that sends it, outside the onboarding. */
  viewName?: 'SRS_ADDITIONAL_DETAILS';
  kycSource?: typeof KYC_SOURCE_MOBILE;
  serviceType?: ProductEnum;
  userDetails?: UserDetails;
  financialAssessment?: FinancialAssessment;
  documents?: KycAnswer['documents'];
  /** The upload is put off where one of these is false. */
  documentsReceived?: boolean;
  identityDocumentsReceived?: boolean;
  residentialDocumentsReceived?: boolean;
  detailsOption?: DetailsOption;
  myInfoExtraData?: boolean;
  mobileVerificationDone?: boolean;
  portfolioSelectionFlowType?: FlowType;
  isRecommenderQuizComplete?: boolean;
  optionsInvestmentDetails?: Record<string, unknown>;
  contractualInfoSigned?: boolean;
  contractualInfoSignedVersion?: number;
  wBenVersion?: number;
  npsChecked?: boolean;
  legalName?: string;
  skipTransferPlanSetup?: boolean;
  isTerminalStepCompleted?: boolean;
  [crossed: `is${string}StepCrossed`]: boolean | undefined;
}

/** Amounts and percentages by portfolio id. */
export interface TransferAllocation {
  method?: string;
  amountAllocation: Record<string, number>;
  percentAllocation: Record<string, number | undefined>;
}
export type TransferPlanDetails = TransferAllocation & { currency: Currency; totalAmount: number };
export type TransferSummaryDetails = TransferPlanDetails &
  Pick<TransferSummaryRecord, 'id' | 'status'>;

/** As they travel. */
export interface TransferPlanRecord {
  id: string;
  currency: Currency;
  totalAmount: number;
  allocation: { portfolioId: number; amount: number; percentage?: number }[];
  instructions?: { method: string };
}
export type TransferSummaryRecord = TransferPlanRecord & { status: SummaryStatus | 'IDENTIFIED' };
export type SummaryInfo = Partial<Record<TransferSummaryRecord['status'], TransferSummaryRecord[]>>;

export interface Promo {
  code: string;
  appliedDate: string;
  campaignType?: string;
  userPromoDetails?: {
    title: string;
    status: 'UNDER_REVIEW' | 'ACTIVE' | 'INELIGIBLE' | 'CREDITED' | 'EXPIRED';
    type: string;
    rewardType: string;
    description: string;
    expiryDate?: string;
    productType: 'WEALTH' | 'TRADE';
  }[];
}
export interface ReferralHistory {
  userPromos: Promo[] | null;
  disclaimers: Record<string, string> | null;
  promoStatusDescription: Record<string, { displayText: string; description: string }> | null;
}

export interface SuitabilityDetails {
  isSelectedPortfolioSuitable: boolean;
  /** Keys of their texts, in the order in which they are shown. */
  reasons: string[];
  suitabilityDataId: string;
  /** Types or themes. */
  suitablePortfolios: string[];
}

interface BannerCategory {
  id: string;
  name: string;
  order: number;
}
/** The banners of one screen. */
export interface ScreenBanners {
  scrollableBanners?: Banner[];
  announcementBanner?: Banner;
  categoriesOrder?: Record<string, BannerCategory>;
  marketingBanners?: Banner[];
  nudgeCards?: Banner[];
  screenBanner?: Banner;
  insights?: Banner[];
}

export interface Announcement {
  id: number;
  showAnnouncement: boolean;
  content: {
    /** With the placeholder `link`. */
    description: string;
    data: { link: { type: string; url: string; text: string } };
    buttonCTA?: { text: string; link: string };
  };
}

export interface VirtualAccount {
  accountNumber?: string;
  currency: Currency;
}

export interface AccountStatement {
  year: string;
  /** From 1 to 12. */
  month: number;
  url: string;
}

/** A bank account that the customer registered. */
export interface BankAccount {
  id: number;
  /** Its holder. */
  accountName: string;
  /** Where a record has it, it goes before `accountName`. */
  accountHolder?: string;
  accountNumber: string;
  bankName: string;
  /** The bank's name where `bankName` is "Other". */
  bankAccountName?: string;
  swiftCode?: string;
  bsbCode?: string;
  ibanNumber?: string;
  fundSource: FundSource;
  isVerified: boolean;
  payoutDefault: boolean;
  /** Money is on its way there, until which it can't be deleted. */
  isAwaitingMoney?: boolean;
  accountOutsideSingapore?: boolean;
  egiroDetails?: {
    isEgiroLinked: boolean;
    mandate: { maxAmountLimit: number; expiry: string; status: string };
    bank: { logoUrl: string };
  };
}

export interface ReferralDetails {
  message: string;
  link: string;
  currency: Currency;
  referralAmount: number;
  referralEarnings: number;
  referralCount: number;
}
