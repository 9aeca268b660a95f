import { Interpolate } from '@/localisation/interpolate';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUITextView } from '@/ui/text/ZUITextView';

interface StockAnalysisInfoModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  title: string;
  /** May hold `<bold>` tags. */
  description: string;
  testID?: string;
}

export function StockAnalysisInfoModal({ description, ...sheet }: StockAnalysisInfoModalProps) {
  return (
    <ZUIBottomSheetModal {...sheet}>
      <ZUITextView color="B03">
        <Interpolate str={description} components={{ bold: <ZUITextView variant="Sub3-Semi" /> }} />
      </ZUITextView>
    </ZUIBottomSheetModal>
  );
}
