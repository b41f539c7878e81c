import { Suspense, type ReactElement, type ReactNode } from 'react';
import { ScreenProvider } from '@/components/core/engine/ScreenProvider';
import { ScreenWrapper } from '@/components/core/engine/ScreenWrapper';
import { HeaderHomeScreen } from '@/screens/home/HeaderHomeScreen';
import { ScreenBoundary } from '@/components/screen/ScreenBoundary';

interface ScreenFrameProps {
  title?: string;
  /** A header of the screen's own in place of the usual one. */
  header?: ReactNode;
  headerDefault: ReactNode;
  /** False for a screen that draws its header itself. */
  headerShown?: boolean;
  children: ReactNode;
}

/** What stands around every screen: its header, and a message in its place should it fail. */
export function ScreenFrame({
  title,
  header,
  headerDefault,
  headerShown = true,
  children,
}: ScreenFrameProps) {
  return (
    <ScreenProvider>
      <ScreenWrapper
        largeTitle={title}
        headerShown={headerShown}
        header={header && <Suspense fallback={headerDefault}>{header}</Suspense>}
        headerDefault={headerDefault}
      >
        <ScreenBoundary header={headerShown ? null : headerDefault}>{children}</ScreenBoundary>
      </ScreenWrapper>
    </ScreenProvider>
  );
}

/** The layout of every home screen's route. */
export const homeLayout = ({ children }: { children: ReactElement }) => (
  <ScreenFrame headerDefault={<HeaderHomeScreen />}>{children}</ScreenFrame>
);
