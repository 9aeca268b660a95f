import { AddFundSuccessContainer } from '@/funding/add-funds/method/success/AddFundSuccessContainer';
import { useTranslations } from '@/localisation/context';

/** What happens after an SRS instruction: here we fetch the money, and the customer sends none. */
export function SRSSuccess({ onPressGotIt }: { onPressGotIt: () => void }) {
  const texts = useTranslations().srs_add_funds_screen.success;
  const steps = [
    { title: texts.title_text, description: texts.description_text },
    { title: texts.processing_text, description: texts.processing_description },
    { title: texts.completed_text, description: texts.completed_description },
  ];
  return <AddFundSuccessContainer steps={steps} onDone={onPressGotIt} />;
}
