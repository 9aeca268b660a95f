import { getPortfolioLabel } from '@/app/init/store/selectors';
import { SingleSelectBottomSheet } from '@/funding/withdrawals/shared/SingleSelectBottomSheet';
import { WithdrawFromTestIDs as testIds } from '@/funding/withdrawals/shared/testIds';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';

/** The portfolio that the money leaves. It was chosen before. */
export function WithdrawFrom({ portfolio: { id, name } }: { portfolio: Portfolio }) {
  const { withdraw_from_caption } = useTranslations().withdraw_funds_screen;
  const label = useAppSelector((state) => getPortfolioLabel(state, id));
  return (
    <SingleSelectBottomSheet
      disabled
      label={withdraw_from_caption}
      value={id}
      menuItems={[{ value: id, label: name, subLabel: label }]}
      testID={testIds.WITHDRAW_FROM_CONTAINER}
      onChange={() => {}}
    />
  );
}
