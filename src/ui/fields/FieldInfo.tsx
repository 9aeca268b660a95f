import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Announced } from '@/ui/feedback/Announced';
import { stateIcons } from '@/ui/feedback/stateIcons';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { TypescaleKey } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

const testIds = addPackage({ ERROR_TEXT: 'error_text' });

export type FieldState = 'default' | 'success' | 'error' | 'disabled';

const looks = {
  default: { color: 'B03' },
  disabled: { color: 'B04' },
  success: { color: 'GR02', Icon: stateIcons.success },
  error: { color: 'R02', Icon: stateIcons.error },
} as const;

interface FieldInfoProps {
  /** For the field's `aria-describedby`. */
  id: string;
  state: FieldState;
  variant: TypescaleKey;
  showIcon?: boolean;
  children: ReactNode;
}

/** The line under a field: what is wrong with it, or a hint. */
export function FieldInfo({ id, state, variant, showIcon = true, children }: FieldInfoProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const look = looks[state];
  const Icon = 'Icon' in look ? look.Icon : undefined;

  return (
    <Announced onlyChanges>
      <View id={id}>
        {Boolean(children) && (
          <View style={styles.line}>
            {Icon && showIcon && (
              <View style={styles.icon}>
                <Icon width={16} color={colors[look.color]} />
              </View>
            )}
            <ZUITextView
              testID={testIds.ERROR_TEXT}
              variant={variant}
              color={look.color}
              style={styles.text}
            >
              {children}
            </ZUITextView>
          </View>
        )}
      </View>
    </Announced>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  line: { flexDirection: 'row', alignItems: 'center', marginTop: spacing.s2 },
  icon: { marginRight: spacing.s1 },
  text: { flex: 1 },
}));
