import { findRenderer } from '@/components/core/engine/registry';

/** The screen's code with that of the elements at its top, so that nothing is pushed down. */
export async function loadSingleShoppableScreen() {
  const [{ SingleShoppableScreen }] = await Promise.all([
    import('./SingleShoppableScreen'),
    findRenderer('product_image')?.load?.(),
    findRenderer('product_info')?.load?.(),
  ]);
  return SingleShoppableScreen;
}
