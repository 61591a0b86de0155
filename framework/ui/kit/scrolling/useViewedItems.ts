import { useState } from 'react';
import { useLatest } from '@/framework/ui/kit/useLatest';

export interface Viewed<Item> {
  item: Item;
  key: string;
  index: number | null;
  isViewable: boolean;
}

interface ViewChange<Item> {
  viewableItems: Viewed<Item>[];
  changed: Viewed<Item>[];
}

export interface ViewReports<Item> {
  /** How many items make a batch. */
  itemsPerView?: number;
  /** Is told each item once, when the shopper has seen it. What doesn't fill a batch waits. */
  onViewItems?: (batch: Viewed<Item>[]) => void;
  /** Takes the place of the batches. */
  onViewableItemsChanged?: (change: ViewChange<Item>) => void;
}

export const DEFAULT_BATCH = 2;

/** A list's viewability handler. It stays the same function, as lists demand. */
export const useViewedItems = <Item>(reports: ViewReports<Item>) => {
  const latest = useLatest(reports);
  const [handler] = useState(() => {
    const seen = new Set<string>();
    const waiting: Viewed<Item>[] = [];
    return (change: ViewChange<Item>) => {
      const { itemsPerView = DEFAULT_BATCH, onViewItems, onViewableItemsChanged } = latest();
      if (onViewableItemsChanged) return onViewableItemsChanged(change);

      for (const viewed of change.viewableItems) {
        if (!seen.has(viewed.key)) waiting.push(viewed);
        seen.add(viewed.key);
      }
      const size = Math.max(1, itemsPerView);
      while (waiting.length >= size) {
        const batch = waiting.splice(0, size);
        onViewItems?.(batch);
      }
    };
  });
  return handler;
};
