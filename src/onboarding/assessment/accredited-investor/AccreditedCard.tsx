import { useTranslations } from '@/localisation/context';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZelCard } from '@/ui/surfaces/ZelCard';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

interface AccreditedCardProps {
  showScheduleCall: boolean;
  onLearnMore: () => void;
  onScheduleCall: () => void;
}

/** The older page: who wants to opt in talks to an adviser. */
export function AccreditedCard({
  showScheduleCall,
  onLearnMore,
  onScheduleCall,
}: AccreditedCardProps) {
  const { settings, brand_refresh } = useTranslations();
  const { spacing } = useTheme();
  return (
    <ZelCard outline spacious borderRadius="medium" style={{ gap: spacing.s3 }}>
      <ZUITextView role="heading" variant="Sub3-Semi" color="B01">
        {settings.accreditedInvestor}
      </ZUITextView>
      <ZUITextView variant="Body2-Reg" color="B03" style={{ marginBottom: spacing.s2 }}>
        {settings.accreditesInvestorDescription}
      </ZUITextView>
      {showScheduleCall && (
        <ZUIButton size="large" onPress={onScheduleCall}>
          {settings.scheduleCall}
        </ZUIButton>
      )}
      <ZUIButton size="large" variant="outlined" onPress={onLearnMore}>
        {brand_refresh.accredited_screen.learn_more_cta}
      </ZUIButton>
    </ZelCard>
  );
}
