/*
 * Builds the tenant record of each online store from the catalogue, with ratings and level cycled
 * by position, and looks stores up by id.
 */
import type { TenantInfo } from '@/shell/api/app/product';
import { pictureUrl } from '../address';
import { part } from '../part';
import { stores } from './catalogue';

/**
 * Matched to the stores by position, so a thirteenth store needs another word here.
 */
const themes = 'fruit tea kitchen home beauty baby digital fashion sport flower pet snack'.split(' ');

/** The online stores; a store's id is the tenant id of its goods. */
const onlineStores = part(() =>
  stores.map(({ name, avatar, description }, index): TenantInfo => ({
    id: index + 1,
    avatar: pictureUrl(avatar),
    tenantNickname: name,
    description,
    star: [4.9, 4.7, 4.8, 4.2][index % 4],
    serviceStar: [4.8, 3.9, 4.6][index % 3],
    valueStar: [4.7, 4.9, 4.4, 3.6, 4.1][index % 5],
    environmentStar: 4.6,
    shopLevel: index % 6 === 5 ? null : index % 6,
    imageUrl: pictureUrl(`banner/${themes[index]}.png`),
  })),
);

/**
 * Accepts '3' as well as 3.
 */
export const findStore = (tenantId: number | string) => onlineStores().find(({ id }) => id === Number(tenantId));
