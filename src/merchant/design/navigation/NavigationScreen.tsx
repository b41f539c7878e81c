import { useState } from 'react';
import { Apology } from '@/components/ui/Apology';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { useOnVisit } from '@/utils/useOnVisit';
import { ScrollViewPreviewNavigator } from '../../frame/ScrollViewPreviewNavigator';
import { bottomBarPicture, sideMenuPicture } from '../../icons';
import { navigationDocument, type NavigationSection } from './navigationDocument';
import { SectionCard } from './SectionCard';
import { useAdminNavigation } from './useAdminNavigation';

const sections = [
  {
    section: 'side_menu',
    screen: 'SideMenuScreen',
    title: 'zudovod_design:side_menu',
    picture: sideMenuPicture,
  },
  {
    section: 'bottom_bar',
    screen: 'BottomBarScreen',
    title: 'zudovod_design:bottom_bar',
    picture: bottomBarPicture,
  },
] as const;

/** The way into the two navigation editors, with a switch for each of what they edit. */
export function NavigationScreen() {
  const { t } = useTranslation();
  const { adminNavigation, hasFailed, refetch, isUpdateNavigation, onUpdateAdminNavigation } =
    useAdminNavigation();
  useOnVisit(navigationDocument.refresh);
  const [switching, setSwitching] = useState<NavigationSection>();
  const toggle = async (section: NavigationSection) => {
    setSwitching(section);
    await onUpdateAdminNavigation(section).catch(() => undefined); // the merchant has been told
    setSwitching(undefined);
  };
  return (
    <ScrollViewPreviewNavigator
      title={t('zudovod_design:navigation')}
      description={t('zudovod_design:navigation_description')}
      containerStyle={{ gap: 20 }}
    >
      {sections.map(({ section, screen, title, picture }) => (
        <SectionCard
          key={section}
          title={t(title)}
          picture={picture}
          saved={adminNavigation?.[section]}
          isLoading={!adminNavigation && !hasFailed}
          isSaving={isUpdateNavigation}
          isSwitching={switching === section}
          onOpen={() => navigate('EditingNavigationScreen', { screen })}
          onSwitch={() => void toggle(section)}
        />
      ))}
      {hasFailed ? (
        <Apology message={t('zudovod_design:navigation_failed')} onRetry={() => void refetch()} />
      ) : null}
    </ScrollViewPreviewNavigator>
  );
}
