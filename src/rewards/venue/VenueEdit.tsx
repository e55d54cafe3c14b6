import { StyleSheet } from 'react-native';
import { api } from '@/shell/api';
import type { Id } from '@/shell/api/endpoint';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { paddedTime, parseTime } from '@/widgets/data';
import { areaLabels, getAreas } from '@/widgets/data/areas';
import { passes, ValidationPatterns } from '@/widgets/data/validation';
import { FormPage } from '@/widgets/forms/FormPage';
import { ImageUploader } from '@/widgets/forms/ImageUploader';
import { InputRow } from '@/widgets/forms/InputRow';
import { markChanged, useLoad, useSubmit } from '@/widgets/hooks';
import { useDraft } from '@/widgets/hooks/useDraft';
import { Card } from '@/widgets/layout/Card';
import { ListRow } from '@/widgets/lists/ListRow';
import { Pending } from '@/widgets/loading/Pending';
import { leave } from '@/widgets/navigation/leave';
import { AreaPicker } from '@/widgets/pickers/AreaPicker';
import { DatePicker } from '@/widgets/pickers/DatePicker';
import { PlaceRow } from '@/widgets/places/PlaceRow';
import { draftOf, newDraft, requestOf, venueTime, type VenueDraft } from './venueDraft';
import { VenueStyles } from './VenueStyles';

const allowedTimes = { mode: 'minute', from: new Date(2020, 7, 6), to: new Date(2036, 11, 3, 23, 59) } as const;

/** Adds the first area of each level below, as the wheels do once these have loaded. */
async function wholeArea(codes: Id[]): Promise<Id[]> {
  const [first] = codes.length < 3 ? await getAreas(codes.length + 1, codes.at(-1)!) : [];
  return first ? wholeArea([...codes, first.value]) : codes;
}

/** Creates a venue, or changes the one with the `id`. */
export function VenueEdit({ route, navigation }: ScreenProps<'VenueEdit'>) {
  const { id } = route.params;
  const { value, ...state } = useLoad(async () => {
    if (!id) return newDraft(Date.now());
    const venue = await api.getMeetingDetail({ id });
    return venue && draftOf(venue);
  }, [id]);
  // An empty form would save the venue as another one.
  if (!value) return <Pending {...state} />;
  return <Editor key={value.id} start={value} onSaved={() => leave(navigation)} />;
}

function Editor({ start, onSaved }: { start: VenueDraft; onSaved: () => void }) {
  const [draft, edit] = useDraft(start);
  const { value: areaNames } = useLoad(() => areaLabels(draft.codes), [draft.codes]);

  const [submit] = useSubmit(async () => {
    const complete = passes(
      [draft.title.trim(), '请输入标题'],
      [draft.description.trim(), '请输入描述'],
      [ValidationPatterns.mobile.test(draft.verifyUserPhone), '手机号错误'],
      [draft.limitCount, '请输入报名人数'],
      [draft.startTime, '请选择开始时间'],
      [draft.endTime, '请选择结束时间'],
      [draft.mainImage, '请上传封面图'],
      [draft.codes.length, '请选择地址'],
      [draft.address, '请进行定位'],
    );
    if (!complete) return;
    const codes = draft.codes === start.codes ? draft.codes : await wholeArea(draft.codes);
    await api.editMeeting(requestOf({ ...draft, codes }, start));
    showToast({ title: '提交成功', icon: 'success' });
    markChanged();
    onSaved();
  }, '');

  const input = (field: 'title' | 'description' | 'verifyUserPhone' | 'limitCount', label: string) => ({
    label,
    placeholder: `请输入${label}`,
    value: draft[field],
    onChange: (text: string) => edit({ [field]: text }),
  });
  const timeRow = (field: 'startTime' | 'endTime', title: string) => (
    <DatePicker
      {...allowedTimes}
      title={title}
      value={parseTime(draft[field])}
      onChange={(time) => edit({ [field]: venueTime(time) })}
    >
      <ListRow title={title} extra={paddedTime(draft[field]) || '选择时间'} last={field === 'endTime'} />
    </DatePicker>
  );

  return (
    <FormPage>
      <Card style={VenueStyles.group}>
        <InputRow {...input('title', '标题')} />
        <InputRow {...input('description', '描述')} />
        <InputRow {...input('verifyUserPhone', '手机号')} type="phone" last />
      </Card>
      <Card style={VenueStyles.group}>
        <InputRow {...input('limitCount', '报名人数限制')} type="number" style={styles.count} />
        {timeRow('startTime', '开始时间')}
        {timeRow('endTime', '结束时间')}
      </Card>
      <Card style={[VenueStyles.group, styles.cover]}>
        <Text style={styles.label}>封面图</Text>
        <ImageUploader
          imageList={draft.mainImage ? [draft.mainImage] : []}
          onImageUpload={([mainImage = '']) => edit({ mainImage })}
          onDeleteImage={() => edit({ mainImage: '' })}
        />
      </Card>
      <Card style={VenueStyles.group}>
        <AreaPicker depth={3} value={draft.codes} onChange={(codes) => edit({ codes })}>
          <ListRow title="选择地址" extra={areaNames?.join(' ')} />
        </AreaPicker>
        <PlaceRow
          address={draft.address}
          onPick={({ poiname, latlng }) => edit({ address: poiname, longitude: latlng.lng, latitude: latlng.lat })}
        />
      </Card>
      <GradientButton text="提交" style={styles.submit} onPress={submit} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: 16, lineHeight: 22 },
  count: { textAlign: 'right' },
  cover: { gap: 8, padding: 16, paddingBottom: 8 },
  submit: { height: 44, margin: 12, marginVertical: 24, borderRadius: 22 },
});
