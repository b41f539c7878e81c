import { HistoryList } from './HistoryList';

export const LoyaltyBaseHistoryScreen = () => <HistoryList />;
