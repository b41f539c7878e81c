import { useMemo, useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import { Apology } from '@/components/ui/Apology';
import { useTranslation } from '@/i18n/translator';
import { useUtilsStore } from '@/stores/utilsStore';
import { colors } from '@/theme/palette';
import { FooterScrollViewPreview } from '../../frame/FooterScrollViewPreview';
import { ScrollViewPreviewNavigator } from '../../frame/ScrollViewPreviewNavigator';
import { SortablePage } from './SortableRows';
import { useAdminNavigation } from './useAdminNavigation';

interface NavigationEditorPageProps {
  title: string;
  description: string;
  onPressTitle: () => void;
  children: ReactNode;
}

/** The page of a navigation editor, once there is something to edit, with what saves or discards below. */
export function NavigationEditorPage({
  title,
  description,
  onPressTitle,
  children,
}: NavigationEditorPageProps) {
  const { t } = useTranslation();
  const navigation = useAdminNavigation();
  const { adminNavigation, hasFailed, isChangeData, isUpdateNavigation } = navigation;
  const scrollRef = useAnimatedRef<Animated.ScrollView>();
  const discards = useUtilsStore((state) => state.discards);
  const [isDragging, setDragging] = useState(false);

  const page = useMemo(() => ({ scrollRef, onDragging: setDragging }), [scrollRef]);

  return (
    <View style={styles.screen}>
      <ScrollViewPreviewNavigator
        ref={scrollRef}
        scrollEnabled={!isDragging}
        title={title}
        description={description}
        titleActions={onPressTitle}
        containerStyle={styles.content}
      >
        {adminNavigation ? (
          <SortablePage key={discards} value={page}>
            {children}
          </SortablePage>
        ) : null}
        {!adminNavigation && !hasFailed ? <ActivityIndicator color={colors.gray700} /> : null}
        {hasFailed ? (
          <Apology
            message={t('zudovod_design:navigation_failed')}
            onRetry={() => void navigation.refetch()}
          />
        ) : null}
      </ScrollViewPreviewNavigator>
      <FooterScrollViewPreview
        isChangeData={isChangeData}
        isLoading={isUpdateNavigation}
        onDiscard={navigation.onDiscard}
        onSave={() => void navigation.onUpdateAdminNavigation().catch(() => undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, content: { gap: 16 } });
