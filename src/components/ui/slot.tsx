import { useId, useLayoutEffect, useMemo, useState, type ReactNode } from 'react';
import { create } from 'zustand';

const createSlot = (nodes: ReactNode) => create(() => ({ nodes }));

const Slot = ({ useSlotted }: { useSlotted: ReturnType<typeof createSlot> }) => useSlotted().nodes;

/**
 * One lasting element that shows the latest nodes, wherever it is drawn. They arrive in the same breath
 * as their owner's own drawing; a field would otherwise lose its caret at every letter. Its key keeps it
 * apart from its neighbours in a host, so that none begins anew, or in another's place, when one leaves.
 */
export function useSlot(nodes: ReactNode) {
  const key = useId();
  const [useSlotted] = useState(() => createSlot(nodes));
  useLayoutEffect(() => useSlotted.setState({ nodes }), [useSlotted, nodes]);
  return useMemo(() => <Slot key={key} useSlotted={useSlotted} />, [key, useSlotted]);
}
