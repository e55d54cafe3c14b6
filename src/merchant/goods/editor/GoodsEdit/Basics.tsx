import { SpuTypeMap } from '@/widgets/enums';
import { Card } from '@/widgets/layout/Card';
import { ChoiceRow, Divider, TextField } from '../../form/rows';
import { Attributes } from './Attributes';
import { Category } from './Category';
import { Cover, Pictures } from './Media';
import type { Form } from './useGoodsForm';

/** What the product is, in words and pictures. */
export function Basics({ form }: { form: Form }) {
  const { draft, edit, flagged } = form;
  return (
    <>
      <Card tight>
        <TextField
          label="商品标题"
          required
          placeholder="请写明品牌、商品名、属性、规格等关键信息"
          flagged={flagged('name')}
          value={draft.name}
          onChange={(name) => edit({ name })}
        />
        <Divider />
        <TextField label="推荐语" value={draft.advertise} onChange={(advertise) => edit({ advertise })} />
        <Cover form={form} />
      </Card>
      <Card tight>
        <ChoiceRow label="商品类型" fixed value={SpuTypeMap[draft.type ?? -1] ?? '商品'} />
        <Divider />
        <Category form={form} />
        {draft.categories.length >= 3 && (
          <>
            <Divider />
            <Attributes form={form} />
          </>
        )}
      </Card>
      <Card tight>
        <TextField
          label="商品详情"
          required
          placeholder="建议描述商品细节、购买须知等"
          flagged={flagged('description')}
          value={draft.description}
          onChange={(description) => edit({ description })}
        />
        <Pictures form={form} field="imageList" tile="swiper" label="轮播图" />
        <Divider />
        <Pictures form={form} field="content" tile="detail" label="详情图" />
      </Card>
    </>
  );
}
