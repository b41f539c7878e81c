import { ActivityIndicator, type SwitchProps } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Switch } from '@/components/ui/Switch';
import { colors } from '@/theme/palette';

interface SavedSwitchProps extends SwitchProps {
  /** It was pressed, and the answer is on its way. */
  isSwitching: boolean;
}

/** Shows what the server has: it moves only once that has changed. */
export const SavedSwitch = ({ isSwitching, ...props }: SavedSwitchProps) => (
  <HStack gap={8}>
    {isSwitching ? <ActivityIndicator size={20} color={colors.gray700} /> : null}
    <Switch {...props} />
  </HStack>
);
