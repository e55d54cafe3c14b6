import type { AnyParams, RouteTable } from '@/shell/navigation/route';

export interface WidgetRoutes {
  SelectAddress: AnyParams;
  Camera: AnyParams;
}

export const widgetRoutes: RouteTable<WidgetRoutes> = {
  SelectAddress: { title: '选择位置' },
  Camera: { header: 'hidden' },
};
