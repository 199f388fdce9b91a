import { FlexView } from '@/config/theme/CommonStyles';

/** An empty page, for entries that lead nowhere yet. */
export const PlaceholderScreen = () => <FlexView />;
