import { ManageFamilyContainer } from './family/ManageFamilyContainer';

export const ManageFamilyScreen = () => <ManageFamilyContainer />;
