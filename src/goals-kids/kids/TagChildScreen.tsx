import { KeyboardAvoidingView, Platform } from 'react-native';

import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';

import { getPortfolioId } from './getPortfolioId';
import { TagChildContainer } from './tag/TagChildContainer';

export function TagChildScreen() {
  const params = useParams(Routes.TAG_CHILD_SCREEN);
  const { portfolio, childId } = params;
  // Opened anew for another portfolio or child, it starts afresh.
  const key = JSON.stringify([getPortfolioId(portfolio) ?? portfolio?.type, childId]);
  return (
    <KeyboardAvoidingView
      behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
      style={{ flex: 1 }}
    >
      <TagChildContainer key={key} {...params} />
    </KeyboardAvoidingView>
  );
}
