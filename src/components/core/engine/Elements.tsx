import { memo, Suspense } from 'react';
import type { DesignElement } from '@/stores/branding';
import { isRecord, recordOf } from '@/utils/records';
import { HideOnError } from './HideOnError';
import { findRenderer, type Renderer } from './registry';

type ElementMap = Record<string, DesignElement | undefined>;

const rendererOf = ([type, element]: [string, unknown]) =>
  isRecord(element) && (element as DesignElement).settings?.visibility !== false
    ? findRenderer(type)
    : undefined;

/** Whether a block has any element that this version can draw. */
export const hasElements = (elements: unknown) =>
  isRecord(elements) && Object.entries(elements).some(rendererOf);

/** The elements of a block, in the order of their keys. */
export const Elements = memo(function Elements({ elements }: { elements: ElementMap }) {
  return Object.entries(elements).map((entry, index) => {
    const [type, element] = entry;
    const Renderer = rendererOf(entry);
    return (
      Renderer && element && <Piece key={`${type}-${index}`} {...{ type, element, Renderer }} />
    );
  });
});

interface PieceProps {
  type: string;
  element: DesignElement;
  Renderer: Renderer;
}

const Piece = memo(function Piece({ type, element, Renderer }: PieceProps) {
  return (
    <HideOnError record={element} name={type}>
      <Suspense>
        <Renderer settings={recordOf(element.settings)} elements={recordOf(element.elements)} />
      </Suspense>
    </HideOnError>
  );
});
