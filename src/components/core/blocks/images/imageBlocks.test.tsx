import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { renderAsync, screen, waitFor } from '@testing-library/react-native';
import { ContentElementsList } from '@/components/core/blocks/ContentElementsList';
import { BlockComponent } from '@/components/core/engine/BlockComponent';
import { registerElements } from '@/components/core/engine/registry';
import { queryClient } from '@/services/clients/queryClient';
import type { DesignSettings } from '@/stores/branding';

registerElements(ContentElementsList);
const Stack = createNativeStackNavigator();
const draw = (type: string, settings: DesignSettings) =>
  renderAsync(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Home">
            {() => (
              <BlockComponent
                id={1}
                type={type}
                visibility
                elements={{ text: { settings: { value: 'By material' } }, [type]: { settings } }}
              />
            )}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );

test.each(['image_slider', 'image_grid', 'image_carousel', 'advanced_image'])(
  'an %s without pictures leaves with its heading',
  async (type) => {
    await draw(type, { images: [null] });
    await waitFor(() => expect(screen.queryByText('By material')).toBeNull());
  },
);

test.each([
  ['image_slider', 'has the proportions that all its pictures share', 2],
  ['image_grid', 'leaves each picture its own proportions', 3],
  ['image_carousel', 'shows squares, whatever the design says', 1],
])('an %s %s', async (type, _case, aspectRatio) => {
  const picture = { settings: { redirect_to: 'screen=2', ratio: 3 } };
  await draw(type, { ratio: 2, images: [picture] });
  expect(await screen.findByRole('button')).toHaveStyle({ aspectRatio });
});
