import { StackActions } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { AreaApplyItem } from '@/shell/api/app/user';
import type { Id } from '@/shell/api/endpoint';
import { confirmed, showToast } from '@/shell/dialogs';
import { DecimalMath } from '@/shell/money';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { raiseTapShield } from '@/shell/TapShield';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { getAreas } from '@/widgets/data/areas';
import { AreaLevelEnum } from '@/widgets/enums';
import { markChanged, useLoad, useSubmit } from '@/widgets/hooks';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { Pending } from '@/widgets/loading/Pending';
import { AreaPage, AreaTile, AreaTiles } from './AreaTiles';

async function loadCity(city: Id) {
  const { exist, areaPrice } = (await api.getAreaApplyList({ city })) ?? {};
  const owned = new Set(exist?.map(({ area }) => Number(area)));
  const districts = (await getAreas(AreaLevelEnum.AREA, city)).map(({ value, label }) => ({
    code: Number(value),
    label,
    isChoose: owned.has(Number(value)),
    isActive: false,
  }));
  return { districts, areaPrice };
}

const applyItem = (area: number): AreaApplyItem => ({
  province: area - (area % 10000),
  city: area - (area % 100),
  area,
});

/** The last step of an application: the districts of a city, as many as the user wants. */
export function AgentCEdit({ route, navigation }: ScreenProps<'AgentCEdit'>) {
  const { id, name, pName } = route.params;
  const { value, change, ...state } = useLoad(() => loadCity(id), [id]);
  const districts = value?.districts ?? [];
  const picked = districts.filter(({ isActive }) => isActive);

  const flip = (code: number) =>
    change((city) => ({
      ...city,
      districts: city.districts.map((one) => (one.code === code ? { ...one, isActive: !one.isActive } : one)),
    }));

  function drop(code: number) {
    // The next district moves into its place, under the finger.
    raiseTapShield();
    flip(code);
  }

  const [send] = useSubmit(async () => {
    await api.editAreaApply({ areaList: picked.map(({ code }) => applyItem(code)) });
    markChanged();
    // Takes this page's place where the list isn't earlier in the stack, as after a reload in a browser.
    if (navigation.isFocused()) navigation.dispatch(StackActions.popTo('AgentList'));
    showToast({ title: '提交成功', icon: 'success' });
  }, '');
  const [submit] = useSubmit(async () => picked.length > 0 && (await confirmed('确定提交申请')) && send());

  return (
    <View style={styles.page}>
      <AreaPage province={pName} city={name}>
        {!districts.length && <Pending {...state} />}
        <AreaTiles>
          {districts.map(({ code, label, isChoose, isActive }) => (
            <AreaTile
              key={code}
              role="checkbox"
              aria-checked={isActive}
              label={label}
              state={isChoose ? 'owned' : isActive ? 'picked' : 'free'}
              onPress={() => flip(code)}
            />
          ))}
        </AreaTiles>
      </AreaPage>
      {picked.length > 0 && (
        <ScrollView style={styles.picked} contentContainerStyle={styles.pickedContent}>
          <AreaTiles>
            {picked.map(({ code, label }) => (
              <AreaTile
                key={code}
                aria-label={`移除${label}`}
                label={label}
                state="listed"
                onPress={() => drop(code)}
              />
            ))}
          </AreaTiles>
        </ScrollView>
      )}
      <FooterBar line>
        <View style={styles.sums}>
          <Text style={styles.count}>已选区域{picked.length}</Text>
          <Text style={styles.sum}>
            共计: <Text style={styles.total}>¥{DecimalMath.mul(value?.areaPrice, picked.length)}</Text>
          </Text>
        </View>
        <PillButton text="提交审核" size="large" filled style={styles.submit} onPress={submit} />
      </FooterBar>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  picked: { flexGrow: 0, flexShrink: 0, maxHeight: 168, borderTopWidth: 1, borderColor: palette.border },
  pickedContent: { paddingTop: 12, paddingBottom: 2 },
  sums: { flex: 1 },
  count: { lineHeight: 18, color: palette.info },
  sum: { fontSize: 14, lineHeight: 24 },
  total: { fontSize: 18, fontWeight: '600', color: palette.primaryText },
  submit: { width: 120 },
});
