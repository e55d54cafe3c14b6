import type { PickedPlace } from '@/widgets/places/pickedPlace';

type Kind = 'sight' | 'station' | 'street' | 'venue';

// name, address, latitude and longitude (GCJ-02), kind
const lines = `
武林广场 拱墅区体育场路538号 30.2722 120.1640 street
湖滨步行街 上城区东坡路 30.2530 120.1652 street
断桥残雪 西湖区北山街 30.2592 120.1512 sight
雷峰塔 西湖区南山路15号 30.2305 120.1490 sight
河坊街 上城区河坊街 30.2400 120.1700 street
杭州城站 上城区环城东路1号 30.2440 120.1830 station
黄龙体育中心 西湖区黄龙路1号 30.2680 120.1330 venue
玉泉校区 西湖区浙大路38号 30.2640 120.1220 venue
植物园 西湖区桃源岭1号 30.2530 120.1190 sight
灵隐寺 西湖区法云弄1号 30.2410 120.1010 sight
龙井村 西湖区龙井路 30.2210 120.1130 sight
六和塔 西湖区之江路16号 30.1985 120.1330 sight
古荡新村 西湖区古翠路 30.2790 120.1160 street
西溪湿地 西湖区天目山路518号 30.2690 120.0660 sight
大兜路 拱墅区大兜路 30.3000 120.1450 street
小河直街 拱墅区小河路 30.3090 120.1320 street
拱宸桥 拱墅区桥弄街 30.3200 120.1390 sight
杭州东站 上城区天城路1号 30.2910 120.2130 station
市民中心 上城区解放东路18号 30.2490 120.2090 venue
城市阳台 上城区之江东路 30.2420 120.2160 sight
奥体中心 滨江区飞虹路3号 30.2290 120.2320 venue
星光大道 滨江区江南大道228号 30.2080 120.2060 street
`;

/** What the map page offers; shops of the demo stand at such places too. */
export const places: (PickedPlace & { kind: Kind })[] = lines
  .trim()
  .split('\n')
  .map((line) => {
    const [poiname, poiaddress, lat, lng, kind] = line.split(' ') as [string, string, string, string, Kind];
    return { poiname, poiaddress, cityname: '杭州市', latlng: { lat: Number(lat), lng: Number(lng) }, kind };
  });

type Point = { longitude?: number | null; latitude?: number | null };

/** In metres, over the globe. */
export function distance(from: Point, to: Point): number | null {
  if (!from.latitude || !from.longitude || !to.latitude || !to.longitude) return null;
  const { sin, cos, asin, sqrt, PI } = Math;
  const half = (degrees: number) => sin((degrees * PI) / 360) ** 2;
  const narrowing = cos((from.latitude * PI) / 180) * cos((to.latitude * PI) / 180);
  const chord = half(to.latitude - from.latitude) + narrowing * half(to.longitude - from.longitude);
  return Math.round(2 * 6_371_000 * asin(sqrt(chord)));
}
