import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { api } from '@/shell/api';
import type { AppointmentSetting } from '@/shell/api/app/product';
import type { ScreenProps } from '@/shell/navigation/route';
import { WideButton } from '@/widgets/buttons/WideButton';
import { parseTime } from '@/widgets/data';
import { withPresent } from '@/widgets/data/records';
import { rememberTry } from '@/widgets/data/rememberTry';
import { SceneEnum, ShopSpuTypeEnum } from '@/widgets/enums';
import { FormPage } from '@/widgets/forms/FormPage';
import { SwitchRow } from '@/widgets/forms/SwitchRow';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { useDraft } from '@/widgets/hooks/useDraft';
import { Pending } from '@/widgets/loading/Pending';
import { leaveSaved } from '@/widgets/navigation/leave';
import { Group } from '../parts/formParts';
import { dateText, EVERY_DAY, scheduleOf, scheduleTexts } from './schedule';
import { DateCard, HoursCard, WeekdayCard } from './scheduleCards';

const FIRST_DAY = new Date(2015, 7, 6);

const entered = (setting: AppointmentSetting) => ({
  ...scheduleOf(setting),
  date: dateText(parseTime(setting.activityDate) ?? new Date()),
  open: setting.status === 1,
});

/** When one product can be booked, and by how many people. */
export function StoreSettings({ route, navigation }: ScreenProps<'StoreSettings'>) {
  const id = Number(route.params.id);
  async function load() {
    const reply = id ? await api.getAppointmentSettingPage({ scene: SceneEnum.SHOP_OWNER, id }) : undefined;
    return reply?.data?.[0];
  }
  const { value: setting, ...state } = useLoad(load, [id]);
  if (!setting) return <Pending {...state} />;
  return <Editor key={setting.id} setting={{ ...setting, id }} load={load} onSaved={() => leaveSaved(navigation)} />;
}

interface EditorProps {
  setting: AppointmentSetting;
  load: () => Promise<AppointmentSetting | undefined>;
  onSaved: () => void;
}

function Editor({ setting, load, onSaved }: EditorProps) {
  const { id, spuId, shopId } = setting;
  const dated = setting.shopSpuType === ShopSpuTypeEnum.ACTIVITY;
  const [draft, edit] = useDraft(() => entered(setting));
  const known = useRef([draft]);
  const { days, slots, date, open } = draft;

  const [submit] = useSubmit(async () => {
    const present = entered((await load()) ?? setting);
    const sent = withPresent(draft, known.current, present);
    // A dated activity has only one hour. Elsewhere each counts by itself: colleagues may have changed others.
    const before = known.current.map((one) => one.slots);
    const hours = dated ? sent.slots : Object.values(withPresent(slots, before, present.slots));
    const request = {
      id,
      status: Number(sent.open),
      spuId,
      shopId,
      ...scheduleTexts({ days: dated ? EVERY_DAY : sent.days, slots: hours }),
      ...(dated && { activityDate: `${sent.date} 00:00:00` }),
    };
    await api.editAppointmentSetting(request).catch(rememberTry(known.current, draft));
    onSaved();
  }, '');
  return (
    <FormPage contentContainerStyle={styles.content}>
      {dated ? (
        <DateCard text={date} from={FIRST_DAY} onChange={(text) => edit({ date: text })} />
      ) : (
        <WeekdayCard days={days} edit={edit} />
      )}
      <HoursCard slots={slots} single={dated} edit={edit} />
      <Group>
        <SwitchRow title="是否开启" note={open ? '开启' : '关闭'} value={open} onChange={(on) => edit({ open: on })} />
      </Group>
      <WideButton text="提交" onPress={submit} />
    </FormPage>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 24 } });
