import { useSubmit } from '@/app/product/useSubmit';
import { useAppDispatch } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { editPortfolio } from '@/store/portfolio/slice';
import { updatePortfolioInfo } from '@/store/portfolio/thunks';
import { refreshAfterChange } from '@/store/user/accountThunks';

import { EditPortfolioName } from './EditPortfolioName';

interface RenameSheetProps {
  portfolio: Portfolio;
  isVisible: boolean;
  onClose: () => void;
}

/** Gives a portfolio another name. After a refusal the sheet stays, with what was typed. */
export function RenameSheet({ portfolio, isVisible, onClose }: RenameSheetProps) {
  const dispatch = useAppDispatch();
  const { submit, isSubmitting } = useSubmit();
  const { id: portfolioId, goalObjective } = portfolio;
  const rename = (name: string, onSaved: () => void) =>
    submit(
      (done, failed) => {
        const saved = () => {
          dispatch(editPortfolio({ portfolioId, name, goalObjective }));
          done();
          dispatch(refreshAfterChange({ showLoader: false, shouldUpdateAccountInfo: false }));
        };
        dispatch(updatePortfolioInfo(portfolioId, { name }, saved, failed));
      },
      {
        lookAt: 'portfolios',
        onDone: () => {
          onClose();
          onSaved();
        },
        onUnknown: onClose,
      },
    );
  return (
    <EditPortfolioName
      portfolio={portfolio}
      visible={isVisible}
      isSaving={isSubmitting}
      handleEditPortfolioName={rename}
      onDismiss={onClose}
    />
  );
}
