import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { renderAsync, screen } from '@testing-library/react-native';
import { BlockComponent } from '@/components/core/engine/BlockComponent';
import { registerElements, type RendererTable } from '@/components/core/engine/registry';
import { TextElement } from '@/components/core/engine/TextElement';
import { navigationRef } from '@/routing/navigationRef';
import { queryClient } from '@/services/clients/queryClient';
import type { DesignElement } from '@/stores/branding';

const Stack = createNativeStackNavigator();
const HEADING = 'Heading of the block';

/** Draws one element on a screen, in a block that begins with a heading. */
export async function drawBlock(
  type: string,
  Renderer: RendererTable[string],
  design: DesignElement,
  block: { lastIndex?: boolean } = {},
) {
  registerElements({ text: TextElement, [type]: Renderer });
  const elements = { text: { settings: { value: HEADING } }, [type]: design };
  await renderAsync(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Home">
            {() => <BlockComponent id={1} type={type} visibility elements={elements} {...block} />}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
}

/** Whether the block takes any room: one that has nothing to show takes its heading along. */
export const isBlockShown = () => Boolean(screen.queryByText(HEADING));
