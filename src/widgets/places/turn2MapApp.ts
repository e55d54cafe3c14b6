import { Linking, Platform } from 'react-native';
import { config } from '@/shell/config';

/** Opens route guidance to a point (GCJ-02) in a map app, or on its maker's web page when the app isn't installed. */
export async function turn2MapApp(longitude = 0, latitude = 0, app = 'baidu', name = '目标地址'): Promise<void> {
  if (!longitude && !latitude) {
    console.warn('暂时不能导航');
    return;
  }
  const [web, installed] = addresses(longitude, latitude, app, encodeURIComponent(name));
  try {
    const url = installed && (await Linking.canOpenURL(installed)) ? installed : web;
    await Linking.openURL(url);
  } catch (error) {
    console.warn('map:', error);
  }
}

/** The web page, and the app's own URL where there is one. Gaode wants the longitude first, Baidu the latitude. */
function addresses(longitude: number, latitude: number, app: string, name: string): [web: string, app?: string] {
  const { gaode, baidu, baiduWebSource, baiduAppSource } = config.maps;
  const phone = Platform.OS === 'android' || Platform.OS === 'ios';
  if (phone && app === 'baidu')
    return [
      `${baidu}/direction?destination=latlng:${latitude},${longitude}|name=${name}&mode=transit&coord_type=gcj02&output=html&src=${baiduWebSource}`,
      `baidumap://map/direction?destination=name:${name}|latlng:${latitude},${longitude}&mode=transit&coord_type=gcj02&src=${baiduAppSource}#Intent;scheme=bdapp;package=com.baidu.BaiduMap;end`,
    ];
  const web = `${gaode}/navigation?to=${longitude},${latitude},${name}&mode=bus&coordinate=gaode`;
  if (!phone || app !== 'gaode') return [web];
  const start = Platform.OS === 'android' ? 'androidamap://route' : 'iosamap://path';
  return [web, `${start}?sourceApplication=appname&dev=0&m=0&t=1&dlon=${longitude}&dlat=${latitude}&dname=${name}`];
}
