import { useEffect } from 'react';
import { View } from 'react-native';

import type { FeatureKey } from '@/constants/flags';
import { createIcon, type IconComponent, phosphor } from '@/forms-charts/icons/createIcon';
import * as pencil from '@/forms-charts/icons/phosphor/pencil-simple';
import * as sliders from '@/forms-charts/icons/phosphor/sliders-horizontal';
import { Plus } from '@/forms-charts/icons/Plus';
import { Trash } from '@/forms-charts/icons/Trash';
import { fetchAllKidsData } from '@/goals-kids/store/kidsThunks';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { GROUPED_PORTFOLIOS_DASHBOARD_EVENTS as EVENTS } from '@/services/analytics/portfolios';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useAppDispatch } from '@/store/hooks';
import { FundSource, PortfolioStatusEnum } from '@/store/portfolio/constants';
import type { Portfolio } from '@/store/portfolio/records';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { OptionCard, type OptionRow } from '@/ui/surfaces/OptionCard';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';
import { getIsGuaranteedPortfolio, getIsPlovaPortfolio } from '@/utils/portfolios';
import type { PortfolioCardProps } from '@/wealth/dashboard/portfolio-cards/cards/cardProps';
import {
  ic_calender,
  ic_child_outline,
  ic_folder_filled,
} from '@/wealth/dashboard/portfolio-cards/cards/icons';
import { useChildTagging } from '@/wealth/dashboard/portfolio-cards/cards/kids/useChildTagging';
import { PortfolioCode } from '@/wealth/dashboard/portfolio-cards/cards/PortfolioCode';
import { useEditPortfolio } from '@/wealth/dashboard/portfolio-screens/edit/useEditPortfolio';

const testIds = addPackage({
  PORTFOLIO_CARD_MENU: 'portfolio_card_menu',
  ADD_FUNDS_OPTION: 'add_funds_option',
  SETUP_RECURRING_TRANSFER_OPTION: 'setup_recurring_transfer_option',
  EDIT_VIEW_PORTFOLIO_OPTION: 'edit_view_portfolio_option',
  EDIT_PORTFOLIO_NAME_OPTION: 'edit_portfolio_name_option',
  DELETE_PORTFOLIO_OPTION: 'delete_portfolio_option',
  TAG_CHILD_PORTFOLIO_OPTION: 'tag_child_portfolio_option',
  EDIT_CHILD_PORTFOLIO_OPTION: 'edit_child_portfolio_option',
  PORTFOLIO_CODE_OPTION: 'portfolio_code_option',
});

const Pencil = createIcon(pencil.bold, phosphor);
const Sliders = createIcon(sliders.bold, phosphor);

interface PortfolioCardMenuProps extends Pick<
  PortfolioCardProps,
  'portfolio' | 'handleRecurringTransfer' | 'onEditPortfolioName' | 'onDelete'
> {
  isVisible: boolean;
  onAddFunds: (portfolio: Portfolio) => void;
  /** Opens the portfolio, where its card does. */
  onView?: () => void;
  onCopy: () => void;
  onClose: () => void;
}

/** What can be done with one portfolio. */
export function PortfolioCardMenu({ isVisible, ...options }: PortfolioCardMenuProps) {
  return (
    <ZUIBottomSheetModal
      isVisible={isVisible}
      title={options.portfolio.name}
      showCloseBtn
      testID={testIds.PORTFOLIO_CARD_MENU}
      onDismiss={options.onClose}
    >
      <Options {...options} />
    </ZUIBottomSheetModal>
  );
}

function Options({
  portfolio,
  onAddFunds,
  handleRecurringTransfer,
  onEditPortfolioName,
  onDelete,
  onView,
  onCopy,
  onClose,
}: Omit<PortfolioCardMenuProps, 'isVisible'>) {
  const dispatch = useAppDispatch();
  const { spacing } = useTheme();
  const editPortfolio = useEditPortfolio();
  const { card_menu: texts, portfolio_code_text } =
    useTranslations().grouped_portfolio_details_screen;
  const { isEnabled } = useFeatureToggle();
  const { navigateToEditChildPortfolio, navigateToTagScreen } = useChildTagging(portfolio);
  const { id, type, currency, status, childData } = portfolio;
  const isInactive = status === PortfolioStatusEnum.INACTIVE;
  const isDormant = status === PortfolioStatusEnum.DORMANT;
  const isGuaranteed = getIsGuaranteedPortfolio(type);
  // A term that has begun takes no more money.
  const canFund = !isGuaranteed || isInactive;
  const canRepeat =
    !isGuaranteed && !isDormant && isEnabled(`${type}.showRecurringTransfer` as FeatureKey);
  const canEdit = !isGuaranteed && !isDormant;
  const canTag =
    !childData &&
    !isDormant &&
    !getIsPlovaPortfolio(type) &&
    portfolio.fundSource !== FundSource.SRS;
  // A guaranteed portfolio is inactive also while its money waits for the lock-in.
  const canDelete = isInactive && !portfolio.currentValue.value;

  // Where tagging leads depends on whether the customer has named a child before.
  useEffect(() => {
    if (canTag) dispatch(fetchAllKidsData());
  }, [canTag, dispatch]);

  const edit = () => {
    if (isInactive)
      logAnalytics(EVENTS.INACTIVE_PORTFOLIO_CARD_EDIT_CLICK(id, type, currency, status));
    editPortfolio(portfolio);
  };
  const row = (
    testId: string,
    displayName: string,
    icon: IconComponent,
    action?: (portfolio: Portfolio) => void,
  ): OptionRow | undefined =>
    action && {
      testId,
      displayName,
      icon,
      onPress: () => {
        onClose();
        action(portfolio);
      },
    };
  const deletion = row(
    testIds.DELETE_PORTFOLIO_OPTION,
    texts.delete_portfolio_text,
    Trash,
    onDelete,
  );

  const groups: Record<string, (OptionRow | false | undefined)[]> = {
    funding: [
      canFund && row(testIds.ADD_FUNDS_OPTION, texts.add_funds_text, Plus, onAddFunds),
      canRepeat &&
        row(
          testIds.SETUP_RECURRING_TRANSFER_OPTION,
          texts.setup_recurring_transfer_text,
          ic_calender,
          handleRecurringTransfer,
        ),
    ],
    settings: [
      canEdit
        ? row(testIds.EDIT_VIEW_PORTFOLIO_OPTION, texts.edit_portfolio_text, Sliders, edit)
        : row(testIds.EDIT_VIEW_PORTFOLIO_OPTION, texts.view_portfolio_text, Sliders, onView),
      row(
        testIds.EDIT_PORTFOLIO_NAME_OPTION,
        texts.edit_portfolio_name_text,
        Pencil,
        onEditPortfolioName,
      ),
      canTag &&
        row(
          testIds.TAG_CHILD_PORTFOLIO_OPTION,
          texts.tag_child_text,
          ic_child_outline,
          navigateToEditChildPortfolio,
        ),
      Boolean(childData) &&
        row(
          testIds.EDIT_CHILD_PORTFOLIO_OPTION,
          texts.edit_child_tag_text,
          ic_child_outline,
          navigateToTagScreen,
        ),
      canDelete && deletion && { ...deletion, iconColor: 'R02', textColor: 'R02' },
    ],
    code: [
      {
        testId: testIds.PORTFOLIO_CODE_OPTION,
        displayName: portfolio_code_text,
        icon: ic_folder_filled,
        valueComponent: <PortfolioCode value={portfolio.referenceCode} onCopy={onCopy} />,
      },
    ],
  };
  return (
    <View style={{ gap: spacing.s3 }}>
      {Object.entries(groups).map(([key, rows]) => {
        const subSteps = rows.flatMap((one) => one || []);
        return subSteps.length > 0 && <OptionCard key={key} option={{ subSteps }} />;
      })}
    </View>
  );
}
