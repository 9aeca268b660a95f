import { CompositionContainer } from './CompositionContainer';

/** The second step to a bundle of one's own, and where a saved one is edited. */
export const AssetAllocationScreen = () => <CompositionContainer />;
