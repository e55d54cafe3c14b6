import { useState } from 'react';
import type { Id } from '@/shell/api/endpoint';
import { useLoad } from './useLoad';
import { useRefreshFlag } from './useRefreshFlag';

/**
 * The record of a detail page, reloaded after `markChanged`. Without an id nothing is requested, and an empty reply
 * keeps the displayed record.
 */
export function useRecord<Value>(id: Id | undefined, fetch: (query: { id: Id }) => Promise<Value | null>) {
  const [known] = useState(() => new Map<Id, Value>());
  const loaded = useLoad(async () => {
    if (!id) return undefined;
    const value = await fetch({ id });
    if (value) known.set(id, value);
    return known.get(id);
  }, [id]);
  useRefreshFlag(loaded.reload);
  return loaded;
}
