import { EmptyDrawing } from '@/assets/vectors/EmptyDrawing';
import { useTranslations } from '@/localisation/context';
import { TertiaryEmptyView } from '@/trade/security/components/EmptyView';

export function TransferHistoryEmptyView() {
  const texts = useTranslations().brand_refresh.transaction_history_screen.empty_view;
  return (
    <TertiaryEmptyView
      image={EmptyDrawing}
      title={texts.title_text}
      description={texts.description_text}
    />
  );
}
