import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AM_EVENT_PREVIEW, trackingAmplitudePreview } from '@/tracking/previewAnalytics';
import { AnalyticsSection } from '../analytics/AnalyticsSection';
import { AppSubmissionSection } from './AppSubmissionSection';
import { HeaderDashboard } from './HeaderDashboard';
import { NotificationSection } from './NotificationSection';

/** The merchant's first tab: how the app is doing. */
export function DashboardScreen() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  useLayoutEffect(() => navigation.setOptions({ header: () => <HeaderDashboard /> }), [navigation]);
  useEffect(() => void trackingAmplitudePreview(AM_EVENT_PREVIEW.EV_ACCESS_DASHBOARD), []);
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <AppSubmissionSection />
      <View style={styles.sections}>
        <AnalyticsSection />
        <NotificationSection />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, paddingBottom: 20 },
  sections: { gap: 20, paddingHorizontal: 16 },
});
