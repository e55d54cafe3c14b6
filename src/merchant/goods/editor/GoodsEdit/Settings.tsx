import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/shell/colors';
import { useTapShieldAfter } from '@/shell/TapShield';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { ServicesList } from '@/widgets/enums';
import { RoundCheckBox } from '@/widgets/forms/RoundCheckBox';
import { Card } from '@/widgets/layout/Card';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { Chip, Chips } from '../../form/Chips';
import { CustomChip } from '../../form/CustomChip';
import { FormSheet } from '../../form/FormSheet';
import { ChoiceRow, Label, Divider, NumberRow, Tip, ToggleRow } from '../../form/rows';
import { clampRatio } from '../../model/draft';
import { servicesOf } from '../../model/save';
import type { Form } from './useGoodsForm';

export function Settings({ form }: { form: Form }) {
  const { draft, edit, flagged } = form;
  return (
    <Card tight>
      <Tags form={form} />
      <Divider />
      <NumberRow
        label="商品划线价"
        required
        placeholder="需高于售卖价"
        flagged={flagged('originalPrice')}
        value={draft.originalPrice}
        onChange={(originalPrice) => edit({ originalPrice })}
      />
      <Divider />
      <NumberRow
        label="主播佣金比例"
        required
        flagged={flagged('anchorProportion')}
        value={draft.anchorProportion}
        onChange={(anchorProportion) => edit({ anchorProportion })}
        onBlur={() => edit((now) => ({ anchorProportion: clampRatio(now.anchorProportion) }))}
      />
      <Tip text="请设置0.15~0.30之间的两位小数，比如15%，则设置0.15。设置0或者小于15%的佣金，则不会参与主播推广活动。" />
      <Divider />
      <ToggleRow title="是否为虚拟商品" value={draft.isVirtual} onChange={(isVirtual) => edit({ isVirtual })} />
      <Divider />
      <Guarantees form={form} />
      <Divider />
      <ToggleRow title="上架状态" value={draft.onShelf} onChange={(onShelf) => edit({ onShelf })} />
      <Tip text="SPU下架，SKU也会隐藏。SPU重新上架时，请记得取消SKU的隐藏。" />
    </Card>
  );
}

function Tags({ form: { draft, edit } }: { form: Form }) {
  const [open, setOpen] = useState(false);
  const { tags } = draft;
  return (
    <>
      <ChoiceRow label="商品标签" value={tags.join() || undefined} onPress={() => setOpen(true)} />
      <FormSheet visible={open} title="商品标签" close={() => setOpen(false)}>
        <Chips>
          {[...new Set(tags)].map((tag) => (
            <Tag key={tag} tag={tag} onDelete={() => edit({ tags: tags.filter((one) => one !== tag) })} />
          ))}
          <CustomChip title="自定义标签名称" offered={tags} onAdd={(tag) => edit({ tags: [...tags, tag] })} />
        </Chips>
      </FormSheet>
    </>
  );
}

function Tag({ tag, onDelete }: { tag: string; onDelete: () => void }) {
  // The next tag moves into its place, under the finger.
  useTapShieldAfter();
  return <Chip text={tag} sign="minus" aria-label={`删除${tag}`} onPress={onDelete} />;
}

function Guarantees({ form: { draft, edit } }: { form: Form }) {
  const [open, setOpen] = useState(false);
  const services = servicesOf(draft);
  const summary = services.map((service) => ServicesList[service]).join();
  return (
    <>
      <ChoiceRow label="服务保障" value={summary || undefined} onPress={() => setOpen(true)} />
      <FormSheet visible={open} title="服务保障" close={() => setOpen(false)}>
        {ServicesList.map((label = '', service) => {
          const on = services.includes(service);
          const toggle = () =>
            edit({ services: on ? services.filter((one) => one !== service) : [...services, service] });
          return (
            <View key={label} style={CommonStyles.between}>
              <PlainTouchable style={styles.guarantee} onPress={toggle}>
                <Label label={label} />
              </PlainTouchable>
              <RoundCheckBox size={24} color={colors.merchant} aria-label={label} check={on} onPress={toggle} />
            </View>
          );
        })}
      </FormSheet>
    </>
  );
}

const styles = StyleSheet.create({ guarantee: { flex: 1, height: 48, justifyContent: 'center' } });
