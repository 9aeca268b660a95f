/*
 * Draws a bottom button whose label and analytics event both follow from `scope`. A press logs
 * first and then runs the caller's action. Whether the button is disabled or busy is for the page
 * to say, as nothing is remembered here.
 */
import { useTranslations } from '@/localisation/context';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { getIsCustomPortfolio } from '@/utils/portfolios';
import { logPortfolioDataEvent } from '@/wealth/information/popup/shared/logPortfolioDataEvent';
import { SCOPES } from '@/wealth/information/scopes';

/**
 * One test id serves the button in every scope, not just when a portfolio is added.
 */
const testIds = addPackage({ ADD_PORTFOLIO: 'add_portfolio' });

/** The key of the text, the action of the click, and the name that its outcome begins with. */
const BUTTONS = {
  [SCOPES.RECOMMENDED_PORTFOLIO]: [
    'recommended_portfolio_cta',
    'confirm_portfolio_click',
    'Confirm portfolio',
  ],
  [SCOPES.ADD_PORTFOLIO]: ['add_portfolio_cta', 'add_portfolio_button_click', 'Add portfolio'],
  [SCOPES.EDIT_PORTFOLIO]: ['edit_portfolio_cta', 'edit_portfolio_button_click', 'Edit portfolio'],
  [SCOPES.CONTINUE]: ['continue_cta', 'continue_button_click', 'Continue'],
  [SCOPES.UPDATE_PORTFOLIO]: ['update_cta', 'update_portfolio_button_click', 'Update portfolio'],
} as const;
/**
 * Taken from the table's keys, so a scope without a row there does not compile.
 */
type ConfirmButtonScope = keyof typeof BUTTONS;

interface ConfirmButtonProps {
  scope: ConfirmButtonScope;
  /**
   * Whatever it returns is handed on to the button's `onPress`, so a handler may return a value or
   * a promise.
   */
  onButtonPress: () => unknown;
  portfolioType?: string | null;
  disabled?: boolean;
  /** While the page's action is being sent. */
  showLoader?: boolean;
}

/** The bottom button of the pages about a portfolio's data. */
export function ConfirmButton({
  scope,
  onButtonPress,
  portfolioType,
  disabled,
  showLoader,
}: ConfirmButtonProps) {
  const texts = useTranslations().general.portfolio_buttons;
  const [text, action, name] = BUTTONS[scope];
  const confirm = () => {
    // Speaks of the press, not of what the action achieves, since it is logged before the action
    // runs. For `UPDATE_PORTFOLIO` it reads "Update portfolio button clicked successfully",
    // wording that the test expects to the letter.
    const outcome = `${name} button clicked successfully`;
    // Custom portfolios are logged together as `Custom` and without their scope; other types keep
    // both.
    if (getIsCustomPortfolio(portfolioType)) logPortfolioDataEvent('', 'Custom', action, outcome);
    else logPortfolioDataEvent(scope, portfolioType, action, outcome);
    return onButtonPress();
  };
  return (
    <ActionBar>
      <ZUIButton
        uppercase
        disabled={disabled}
        showLoader={showLoader}
        testID={testIds.ADD_PORTFOLIO}
        onPress={confirm}
        containerStyle={{ flex: 1 }}
      >
        {texts[text]}
      </ZUIButton>
    </ActionBar>
  );
}
