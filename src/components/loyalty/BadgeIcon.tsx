import { StyleSheet } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import { Image } from '@/components/ui/Image';

const SIZE = 28;

/** The merchant's picture of a tier, by its address. */
export const BadgeIcon = ({ icon }: { icon: string }) =>
  icon.includes('.svg') ? (
    <Icon url={icon} size={SIZE} />
  ) : (
    <Image source={icon} resizeMode="contain" style={styles.badge} />
  );

const styles = StyleSheet.create({ badge: { width: SIZE, height: SIZE } });
