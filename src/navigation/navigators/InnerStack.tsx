import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { Header } from '@/components/header/Header';
import { HeaderBackButton } from '@/components/header/HeaderBackButton';
import type { RouteParams } from '@/routing/routeParams';
import { routeEntry } from '@/routing/routes';
import type { ScreenEntry } from '@/components/screen/lazyScreen';
import { ScreenFrame } from './ScreenFrame';

const Stack = createNativeStackNavigator();

const UsualHeader = ({ title }: { title?: string }) => (
  <Header title={title} headerLeft={<HeaderBackButton />} />
);

interface InnerStackProps {
  /** The first one opens. */
  screens: Partial<Record<keyof RouteParams, ScreenEntry>>;
  /** Stands over the screens that have no header of their own. */
  DefaultHeader?: ComponentType<{ title?: string }>;
}

/** A family's screens in a stack of their own, in the frame that all screens have. */
export const InnerStack = ({ screens, DefaultHeader = UsualHeader }: InnerStackProps) => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    {Object.entries<ScreenEntry>(screens).map(([name, { Screen, Header: OwnHeader }]) => {
      const { title, headerShown, ...options } = routeEntry(name)?.options ?? {};
      return (
        <Stack.Screen
          key={name}
          name={name}
          component={Screen}
          options={{ ...options, title }}
          layout={({ children }) => (
            <ScreenFrame
              title={title}
              headerShown={headerShown}
              header={OwnHeader && <OwnHeader />}
              headerDefault={<DefaultHeader title={title} />}
            >
              {children}
            </ScreenFrame>
          )}
        />
      );
    })}
  </Stack.Navigator>
);
