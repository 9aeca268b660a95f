import { View } from 'react-native';

import { getPortfolioIcons } from '@/app/init/store/selectors';
import { useAppSelector } from '@/store/hooks';
import { AppImage } from '@/ui/images/AppImage';
import { useTheme } from '@/ui/theme/useTheme';

interface PortfolioIconProps {
  id: number;
  size: number;
  round?: boolean;
}

/** The picture that the server has for a portfolio of this kind. */
export function PortfolioIcon({ id, size, round = false }: PortfolioIconProps) {
  const { colors } = useTheme();
  const uri = useAppSelector((state) => getPortfolioIcons(state, id)?.iconV2Uri);
  return (
    <View
      style={{
        width: size,
        height: size,
        borderRadius: round ? size / 2 : 8,
        overflow: 'hidden',
        backgroundColor: colors.neutralContainer,
      }}
    >
      <AppImage source={{ uri }} style={{ width: size, height: size }} contentFit="cover" />
    </View>
  );
}
