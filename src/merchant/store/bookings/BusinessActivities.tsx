import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { PillButton } from '@/widgets/buttons/PillButton';
import { paddedTime, parseTime } from '@/widgets/data';
import { passes } from '@/widgets/data/validation';
import { FormPage } from '@/widgets/forms/FormPage';
import { InputRow } from '@/widgets/forms/InputRow';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { useDraft, type Edit } from '@/widgets/hooks/useDraft';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { ListRow } from '@/widgets/lists/ListRow';
import { Pending } from '@/widgets/loading/Pending';
import { contactPlatform } from '@/widgets/navigation/contact';
import { leaveSaved } from '@/widgets/navigation/leave';
import { ChoicePicker } from '@/widgets/pickers/ChoicePicker';
import { DatePicker } from '@/widgets/pickers/DatePicker';
import { ActivityFormStyles } from '@/widgets/styles/ActivityFormStyles';
import { Group, Notice, PictureField } from '../parts/formParts';
import {
  ActivityType,
  checksOf,
  featureText,
  newRegistration,
  registrationOf,
  typeLabels,
  type Registration,
} from './registration';
import { LAST_DAY, timeText } from './schedule';
import { DateCard, HoursCard, WeekdayCard } from './scheduleCards';

const FIRST_DAY = new Date(2020, 7, 6);
const typeOptions = typeLabels.map((label, value) => ({ label, value }));
const pictureFields = [
  { field: 'activeImage', title: '服务主图', max: 1 },
  { field: 'serviceList', title: '服务轮播图', max: 1 },
  { field: 'infoList', title: '服务详情图', max: 20 },
] as const;

/** Registers an activity for the platform's audit, or changes the one with the `id`. */
export function BusinessActivities({ route, navigation }: ScreenProps<'BusinessActivities'>) {
  const { id } = route.params;
  const { value, ...state } = useLoad(async () => {
    if (!id) return newRegistration();
    const stored = await api.getActivityRegisterDetail({ id });
    return stored && registrationOf({ ...stored, id: Number(id) }, new Date());
  }, [id]);
  // Empty fields would overwrite what is stored.
  if (!value) return <Pending {...state} />;
  return <Editor key={value.id} start={value} onSaved={() => leaveSaved(navigation)} />;
}

interface Fields {
  draft: Registration;
  edit: Edit<Registration>;
}

const inputOf =
  ({ draft, edit }: Fields) =>
  (field: 'title' | 'price' | 'amount' | 'activityPrice' | 'activityAmount', label: string) => ({
    label,
    placeholder: `请输入${label}`,
    value: String(draft[field]),
    onChange: (text: string) => edit({ [field]: text }),
  });

function Editor({ start, onSaved }: { start: Registration; onSaved: () => void }) {
  const [draft, edit] = useDraft(start);
  const [askService] = useSubmit(contactPlatform);
  const [submit] = useSubmit(async () => {
    const { id, type, title } = draft;
    if (!passes(...checksOf(draft)) || type === undefined) return;
    await api.editActivityRegister({ type, title, feature: featureText(draft), id });
    onSaved();
  }, '');

  const input = inputOf({ draft, edit });
  const button = { size: 'large', color: palette.primary, style: styles.button } as const;
  return (
    <View style={ActivityFormStyles.storeSettings}>
      <FormPage contentContainerStyle={styles.content}>
        <Notice text="准确填写服务或商品，便于业务审核并发布活动" />
        <Group>
          <ChoicePicker title="活动类型" options={typeOptions} onChange={(type) => edit({ type })}>
            <ListRow title="活动类型" extra={typeLabels[draft.type ?? -1] ?? '请选择'} last />
          </ChoicePicker>
        </Group>
        <Group>
          <InputRow {...input('title', '服务标题')} />
          <InputRow {...input('price', '服务价格')} type="digit" />
          <InputRow {...input('amount', '总库存')} placeholder="请输入库存" type="number" last />
        </Group>
        {pictureFields.map((pictures) => (
          <Group key={pictures.field}>
            <PictureField {...pictures} urls={draft[pictures.field]} edit={edit} />
          </Group>
        ))}
        <Group>
          <ListRow title="视频" extra="未上传" last />
        </Group>
        <TypeSections draft={draft} edit={edit} />
      </FormPage>
      <FooterBar line padding={10}>
        <PillButton {...button} text="咨询客服" onPress={askService} />
        <PillButton {...button} text="提交" filled onPress={submit} />
      </FooterBar>
    </View>
  );
}

function TypeSections({ draft, edit }: Fields) {
  const { type, days, slots, activityDate } = draft;
  if (type === undefined) return null;
  if (type === ActivityType.FLASH_SALE || type === ActivityType.BARGAIN) return <Offer draft={draft} edit={edit} />;
  const dated = type === ActivityType.EVENT;
  return (
    <>
      {dated ? (
        <DateCard text={activityDate} from={FIRST_DAY} onChange={(text) => edit({ activityDate: text })} />
      ) : (
        <WeekdayCard days={days} edit={edit} />
      )}
      <HoursCard slots={slots} single={dated} edit={edit} />
    </>
  );
}

/** The times, the price and the stock of a flash sale or a bargain. */
function Offer({ draft, edit }: Fields) {
  const bargain = draft.type === ActivityType.BARGAIN;
  const input = inputOf({ draft, edit });
  const timeRow = (field: 'startDate' | 'endDate', title: string, last: boolean) => (
    <DatePicker
      title="选择时间"
      mode="minute"
      from={FIRST_DAY}
      to={LAST_DAY}
      value={bargain ? parseTime(draft[field]) : null}
      onChange={(time) => edit({ [field]: timeText(time) })}
    >
      <ListRow title={title} extra={paddedTime(draft[field])} last={last} />
    </DatePicker>
  );
  return (
    <>
      <Group>
        {timeRow('startDate', bargain ? '砍价活动开始日期' : '秒杀开始日期', !bargain)}
        {bargain && timeRow('endDate', '砍价活动结束日期', true)}
      </Group>
      <Group>
        <InputRow {...input('activityPrice', '活动价')} type="digit" />
        <InputRow {...input('activityAmount', '活动库存')} type="number" last />
      </Group>
    </>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 40 }, button: { flex: 1 } });
