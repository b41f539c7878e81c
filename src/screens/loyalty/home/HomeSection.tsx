import { Suspense, type ComponentType } from 'react';
import { HideOnError } from '@/components/core/engine/HideOnError';

interface HomeSectionProps {
  name: string;
  Section: ComponentType;
  /** A new one gives a section that failed another chance. */
  attempt: number;
}

/** A part of the loyalty home that waits and fails by itself. */
export const HomeSection = ({ name, Section, attempt }: HomeSectionProps) => (
  <HideOnError record={attempt} name={name}>
    <Suspense>
      <Section />
    </Suspense>
  </HideOnError>
);
