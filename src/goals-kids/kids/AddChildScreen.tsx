import { AddChildContainer } from './add/AddChildContainer';

export const AddChildScreen = () => <AddChildContainer />;
