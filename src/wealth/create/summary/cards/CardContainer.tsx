import type { ComponentProps } from 'react';

import { ZUISurface } from '@/ui/surfaces/ZUISurface';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { spacing } from '@/ui/theme/tokens';

type CardContainerProps = ComponentProps<typeof ZUISurface> & { isThemeDark?: boolean };

/** The surface of a summary's cards. What it holds gets the colours that go with it. */
export function CardContainer({ isThemeDark, style, ...surface }: CardContainerProps) {
  return (
    <ThemeScope isDark={isThemeDark}>
      <ZUISurface
        // It may hold buttons of its own.
        role="link"
        accessible={false}
        elevation={2}
        {...surface}
        style={[{ borderRadius: 6, marginVertical: spacing.s2 }, style]}
      />
    </ThemeScope>
  );
}
