import { StyleSheet } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { InputRow } from '@/widgets/forms/InputRow';
import type { Edit } from '@/widgets/hooks/useDraft';
import { Card } from '@/widgets/layout/Card';
import { RichHtml } from '@/widgets/media/RichHtml';
import { PlaceRow } from '@/widgets/places/PlaceRow';
import type { Kind } from '../application/kinds';
import { Group, Notice, PictureField } from '../parts/formParts';
import type { Draft } from './draft';
import { RegionRow } from './RegionRow';
import { TreeRow } from './TreeRow';
import { namesOf } from './trees';
import type { Trades } from './useTrades';

export interface StepProps {
  kind: Kind;
  draft: Draft;
  edit: Edit<Draft>;
}

const MOST_PERMITS = 10;

type Typed = 'name' | 'phone' | 'tenantName' | 'account' | 'bank' | 'openBank' | 'openName' | 'location';

/** Ties inputs and picture fields to the draft. */
const fieldsOf = ({ draft, edit }: StepProps) => ({
  input: (field: Typed, label: string, placeholder = `请输入${label}`) => ({
    label,
    placeholder,
    value: draft[field] ?? '',
    onChange: (text: string) => edit({ [field]: text }),
    style: styles.input,
  }),
  pictures: (field: keyof Draft & `${string}Image`) => ({ field, urls: draft[field], edit }),
});

export function BusinessStep(props: StepProps & Trades) {
  const { kind, draft, edit, industries, categories } = props;
  const { input, pictures } = fieldsOf(props);
  return (
    <>
      <Notice orange text="准确填写地址和联系电话，便于业务经理联系上您" />
      <Group>
        <InputRow {...input('name', '联系人', '请输入联系人姓名')} />
        <InputRow {...input('phone', '联系电话', '便于后续禾悦与您联系')} type="phone" />
        <InputRow {...input('tenantName', `${kind.word}名称`, `请填写${kind.word}名称便于审核`)} last />
      </Group>
      <Group>
        <TreeRow
          title="行业分类"
          source={industries}
          depth={2}
          value={draft.industrySecondId}
          text={draft.industryName}
          refusal="该选项不能选择"
          onChange={(path) =>
            edit({ industryFirstId: path[0]?.value, industrySecondId: path[1]?.value, industryName: namesOf(path) })
          }
        />
        <TreeRow
          title="经营品类"
          source={categories}
          depth={3}
          value={draft.typeId}
          text={draft.typeName}
          refusal="请重新选择经营品类"
          onChange={(path) => edit({ typeId: path[2]?.value, typeName: namesOf(path) })}
          last
        />
      </Group>
      <Text style={styles.caption}>提现相关</Text>
      <Group>
        <InputRow {...input('account', '银行卡号')} type="number" />
        <InputRow {...input('bank', '银行名称')} />
        <InputRow {...input('openBank', '开户银行名称')} />
        <InputRow {...input('openName', '开户名称')} last />
      </Group>
      <Group>
        <PictureField title={kind.frontImage} {...pictures('frontImage')} />
      </Group>
      <Group>
        <PictureField title={kind.environmentImage} {...pictures('environmentImage')} />
      </Group>
    </>
  );
}

export function PapersStep(props: StepProps) {
  const { kind, draft, edit } = props;
  const { input, pictures } = fieldsOf(props);
  return (
    <>
      <Notice orange text="齐全有效的合规资质可一次过审" />
      <Group>
        <RegionRow title={`${kind.word}所在地区`} draft={draft} edit={edit} />
      </Group>
      <Group title="资质证照">
        <PictureField title="营业执照" {...pictures('licenseImage')} />
        <PictureField title="许可证" note="专利、品牌、生产等许可证" max={MOST_PERMITS} {...pictures('permitImage')} />
      </Group>
      <Group title={`${kind.word}地址`}>
        <InputRow {...input('location', '详细地址')} />
        <PlaceRow
          address={draft.address}
          onPick={({ poiname, latlng }) => edit({ address: poiname, longitude: latlng.lng, latitude: latlng.lat })}
        />
      </Group>
    </>
  );
}

export const AgreementStep = ({ html }: { html: string }) => (
  <>
    <Notice orange text="需签署禾悦入驻合作协议，以便保证双方权益" />
    <Card>{!!html && <RichHtml html={html} />}</Card>
  </>
);

const styles = StyleSheet.create({
  input: { textAlign: 'right' },
  caption: { marginHorizontal: 28, marginTop: 16, marginBottom: -4, fontSize: 14, color: palette.info },
});
