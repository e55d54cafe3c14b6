import type { CustomerRemark, CustomerRequest } from '@/shell/api/app/staff';
import type { Id } from '@/shell/api/endpoint';
import { ClassificationList } from '@/widgets/enums';
import { Refusal } from '../../../endpoints';
import { newId, lazyState } from '../../../state';
import { DEMO_LOCAL_SHOP, DEMO_STORE } from '../../catalogue/shops/shops';

interface KeptCustomer extends CustomerRemark {
  shopId: number;
}

const names =
  '林晓雯 陈思远 王雅琴 赵一鸣 周雨桐 吴佳宁 郑海燕 孙嘉怡 何俊杰 高婉清 许文博 宋安琪 唐悦 韩志强 冯丽娟 曹梦瑶 邓凯 沈若曦 彭建国 蒋欣然 谢芳 潘子涵'.split(
    ' ',
  );

/** The newest first. Class A of the local shop has more than a page. */
const customers = lazyState(() =>
  names.map((name, index): KeptCustomer => {
    const type = index % 5 < 3 ? 0 : 1 + (index % 3);
    const month = Math.round((860 + ((index * 137) % 540)) / (1 + type));
    return {
      id: index + 1,
      shopId: index < 19 ? DEMO_LOCAL_SHOP : DEMO_STORE,
      name,
      phone: `1390000${String(1021 + index * 373)}`,
      type,
      consumptionAmount: month * 17 + 40,
      yearConsumptionAmount: month * 9 + 25,
      monthConsumptionAmount: month,
    };
  }),
);

export const customersOf = (shopId: number) => customers().filter((customer) => customer.shopId === shopId);

export function findCustomer(shopId: number, id: Id) {
  const customer = customersOf(shopId).find((one) => one.id === Number(id));
  if (!customer) throw new Refusal('客户不存在');
  return customer;
}

function readAmount(text: string) {
  if (!/^\d{1,12}$/.test(text)) throw new Refusal('消费金额有误');
  return Number(text);
}

export function saveCustomer(shopId: number, { id, name, phone, type, ...amounts }: CustomerRequest) {
  if (!name || !phone || !ClassificationList[type]) throw new Refusal('请填写完整的客户资料');
  const fields = {
    name,
    phone,
    type,
    consumptionAmount: readAmount(amounts.consumptionAmount),
    yearConsumptionAmount: readAmount(amounts.yearConsumptionAmount),
    monthConsumptionAmount: readAmount(amounts.monthConsumptionAmount),
  };
  if (id) Object.assign(findCustomer(shopId, id), fields);
  else customers().unshift({ ...fields, id: newId(), shopId });
}

export const deleteCustomer = (shopId: number, id: Id) =>
  void customers().splice(customers().indexOf(findCustomer(shopId, id)), 1);
