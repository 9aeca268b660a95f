import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { OptionStatusEnum } from '@/constants/trade';
import { CheckCircle } from '@/forms-charts/icons/CheckCircle';
import { Clock } from '@/forms-charts/icons/Clock';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { LightningFilled } from '@/forms-charts/icons/LightningFilled';
import { regular } from '@/forms-charts/icons/phosphor/minus-circle';
import { useActTranslations } from '@/localisation/context';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const ended = { color: 'B09', icon: createIcon(regular, phosphor) } as const;

const LOOKS = {
  ACTIVE: undefined,
  READY_FOR_EXERCISE: { color: 'B07', icon: LightningFilled },
  EXERCISE_IN_PROGRESS: { color: 'G04', icon: Clock },
  EXERCISED: { color: 'GR02', icon: CheckCircle },
  EXPIRED: ended,
  CLOSED: ended,
  ASSIGNED: ended,
} as const satisfies Record<OptionStatusEnum, unknown>;

interface ContractStatusCardProps {
  status: OptionStatusEnum;
  /** What can be done in this state. */
  children?: ReactNode;
}

export function ContractStatusCard({ status, children }: ContractStatusCardProps) {
  const styles = useStyles();
  const { option_status_labels, contract_details_screen } = useActTranslations();
  const look = LOOKS[status];
  if (!look) return null;
  return (
    <View style={styles.card}>
      <View style={styles.title}>
        <ZUIIcon source={look.icon} size={16} color={look.color} />
        <ZUITextView variant="Label4-Wide" color={look.color} upperCase>
          {option_status_labels[status]}
        </ZUITextView>
      </View>
      <ZUITextView variant="Body2-Reg" color="B10">
        {contract_details_screen.options_status_description[status]}
      </ZUITextView>
      {children}
      <ZUIDivider style={styles.divider} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  card: { gap: spacing.s2 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  divider: { marginTop: spacing.s2 },
}));
