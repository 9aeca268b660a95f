import { CaretDownHeavy } from '@/forms-charts/icons/CaretDownHeavy';
import { HomePageCardTestIDs } from '@/home/combined/header/HomeImage';
import { PnlTimeEnum } from '@/home/combined/pnlTime';
import { useTranslations } from '@/localisation/context';
import { OptionList } from '@/ui/fields/OptionList';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUITextButton } from '@/ui/press/ZUITextButton';

interface ReturnPeriodProps {
  period: PnlTimeEnum;
  onChange: (period: PnlTimeEnum) => void;
}

/** Chooses the period for which the returns are shown. */
export function ReturnPeriod({ period, onChange }: ReturnPeriodProps) {
  const texts = useTranslations().brand_refresh.homepage_screen.returns_filter;
  const [isOpen, open, close] = useBooleanState();
  return (
    <>
      <ZUITextButton
        icon={CaretDownHeavy}
        iconAlignment="right"
        aria-label={`${texts.title}: ${texts[period]}`}
        testID={HomePageCardTestIDs.DROPDOWN}
        onPress={open}
      >
        {texts[period]}
      </ZUITextButton>
      <ZUIBottomSheet isVisible={isOpen} title={texts.title} scrollable={false} onDismiss={close}>
        <OptionList
          label={texts.title}
          options={Object.values(PnlTimeEnum).map((value) => ({ value, label: texts[value] }))}
          chosen={[period]}
          onChoose={(chosen) => {
            close();
            if (chosen !== period) onChange(chosen);
          }}
        />
      </ZUIBottomSheet>
    </>
  );
}
