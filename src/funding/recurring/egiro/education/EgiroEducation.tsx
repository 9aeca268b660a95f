import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';

import { EgiroEducationContainer } from './EgiroEducationContainer';

export function EgiroEducation() {
  return <EgiroEducationContainer {...useParams(Routes.EGIRO_EDUCATION)} />;
}
