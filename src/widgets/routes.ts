import { screensOf, type RouteTable } from '@/shell/navigation/route';
import type { PickedPlace } from './places/pickedPlace';

const screen = screensOf(() => import('./screens'));

// The callbacks are optional for the screens: a page that is loaded again in a browser has lost them.
export interface WidgetRoutes {
  SelectAddress: { returnData?: (place: PickedPlace) => void };
  /** With the type "memberList" the text of the code goes back to the caller, whatever it is. */
  Camera: { type?: 'memberList'; returnData?: (text: string) => void } | undefined;
}

export const widgetRoutes: RouteTable<WidgetRoutes> = {
  SelectAddress: { title: '选择位置', screen: screen('SelectAddress') },
  Camera: { header: 'hidden', screen: screen('Camera') },
};
