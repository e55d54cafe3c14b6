/*
 * Keeps all users' delivery addresses in one list, and reaches them by user. Reading goes through
 * `addressesOf`, which hands out copies without `userId`; saving and deleting first use
 * `findAddress` to refuse an id that isn't the user's own.
 */
import type { AddressFeature, UserAddress } from '@/shell/api/app/order';
import { Refusal } from '../../endpoints';
import { newId, lazyState } from '../../state';

interface KeptAddress extends UserAddress {
  userId: number;
}

type Row = [name: string, phone: string, codes: number[], mergerName: string, address: string, feature: AddressFeature];

const rows: Row[] = [
  [
    '林小禾',
    '13800000001',
    [330000, 330100, 330106, 330106007],
    '浙江省,杭州市,西湖区,古荡街道',
    '文二西路188号禾苑3幢1802室',
    { gender: '0', tag: '家' },
  ],
  [
    '林小禾',
    '13800000001',
    [110000, 110100, 110105, 110105002],
    '北京,北京市,朝阳区,朝外街道',
    '朝阳门外大街16号中国人寿大厦11层',
    { gender: '0', tag: '公司' },
  ],
  [
    '林建国',
    '13900001234',
    [650000, 650100, 650102, 100000000],
    '新疆维吾尔自治区,乌鲁木齐市,天山区,',
    '人民路42号2单元501室',
    { gender: '1' },
  ],
];

/**
 * The sample rows all belong to user 1, with the first as default. `feature` is kept as JSON text,
 * not as an object.
 */
export const addresses = lazyState(
  () =>
    rows.map(([name, phone, [province, city, area, street], mergerName, address, feature], index) => ({
      id: index + 1,
      userId: 1,
      name,
      phone,
      province,
      city,
      area,
      street,
      mergerName,
      address,
      main: index === 0 ? 1 : 0,
      feature: JSON.stringify(feature),
    })) as KeptAddress[],
);

/** The newest first, the default one on top. */
export const addressesOf = (userId: number): UserAddress[] =>
  addresses()
    .filter((address) => address.userId === userId)
    .sort((a, b) => b.main - a.main)
    .map(({ userId: _, ...address }) => address);

export function findAddress(userId: number, id: number | string | null | undefined): UserAddress {
  const address = addressesOf(userId).find((one) => one.id === Number(id));
  if (!address) throw new Refusal('收货地址不存在');
  return address;
}

export function saveAddress(userId: number, { id, ...data }: Omit<UserAddress, 'id'> & { id?: number }) {
  if (id) findAddress(userId, id);
  // Clears the old default before the new one is stored, so that a user has at most one.
  if (data.main) for (const address of addresses()) if (address.userId === userId) address.main = 0;
  const saved = { ...data, id: id ?? newId(), userId };
  // A new address has no `id` yet, so nothing matches and it goes to the front. An existing one is
  // replaced whole: fields missing from `data` are lost.
  const place = addresses().findIndex((address) => address.id === id);
  if (place < 0) addresses().unshift(saved);
  else addresses()[place] = saved;
}

export function deleteAddress(userId: number, id: number | string) {
  // Throws for an unknown id, so the index below is never -1, with which `splice` would remove the
  // last address.
  const known = findAddress(userId, id);
  addresses().splice(
    addresses().findIndex((address) => address.id === known.id),
    1,
  );
}
