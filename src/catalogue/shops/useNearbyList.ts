import { useRef } from 'react';
import { locate } from '@/platform/location';
import type { Point } from '@/platform/position';
import type { Page, PageQuery } from '@/shell/api/endpoint';
import { usePagedList } from '@/widgets/hooks';

/** A list around the phone, or around a picked place. If the location is refused it stays empty until it is pulled. */
export function useNearbyList<Row>(fetch: (query: PageQuery & Partial<Point>) => Promise<Page<Row>>) {
  const where = useRef({
    wanted: true,
    search: undefined as ReturnType<typeof locate> | undefined,
    phone: undefined as Point | undefined,
    picked: undefined as Point | undefined,
  });

  const { list, reload } = usePagedList(async (page: PageQuery): Promise<Page<Row>> => {
    const now = where.current;
    if (now.wanted && !now.picked) {
      const found = await (now.search ??= locate());
      now.wanted = false;
      now.search = undefined;
      if (found === 'refused') return { data: [], total: 0 };
      now.phone = found ?? now.phone;
    }
    return fetch({ ...page, ...(now.picked ?? now.phone) });
  });

  return {
    list,
    /** Starts over from where the phone is now; a picked place stays. */
    relocate() {
      // The system's own question for the permission takes the app out of the foreground and back.
      if (where.current.search) return;
      where.current.wanted = true;
      void reload();
    },
    moveTo(point: Point) {
      where.current.picked = point;
      void reload();
    },
  };
}
