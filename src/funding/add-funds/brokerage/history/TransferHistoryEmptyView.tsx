import { EmptyDrawing } from '@/assets/vectors/EmptyDrawing';
import { EmptyView } from '@/funding/withdrawals/brokerage/history/EmptyView';
import { useTranslations } from '@/localisation/context';

export function TransferHistoryEmptyView() {
  const texts = useTranslations().brand_refresh.transaction_history_screen.empty_view;
  return (
    <EmptyView
      imgSrc={EmptyDrawing}
      title={texts.title_text}
      description={texts.description_text}
    />
  );
}
