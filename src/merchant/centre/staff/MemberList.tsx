import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { ClerkItem } from '@/shell/api/app/staff';
import { confirmed, showNotice, showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { useTapShield } from '@/shell/TapShield';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { useLoad, usePagedList, useSubmit } from '@/widgets/hooks';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { ClerkRow } from './ClerkRow';

const PHONE_LENGTH = 11;

/** The shop's clerks. Only its boss or owner may change them. */
export function MemberList() {
  const { list, reload } = usePagedList(api.getShopUserRolePage);
  const { value: isBoss } = useLoad(() => api.isBossOrOwner(), []);
  const [text, setText] = useState('');

  const search = (term: string) => reload(term.length === PHONE_LENGTH ? { phone: term } : { nickname: term });
  function refresh() {
    setText('');
    void reload({});
  }

  const [add] = useSubmit(async (hashId: string) => {
    await api.addClerk({ hashId });
    refresh();
    showNotice('添加成功');
  });
  const [remove] = useSubmit(async ({ id }: ClerkItem) => {
    if (!(await confirmed('确认要移除？'))) return;
    await api.removeClerk({ id });
    refresh();
    showNotice('移除成功');
  });
  const [toggleService, switching] = useSubmit(async ({ id, isCustomService }: ClerkItem) => {
    await api.toggleCustomService({ userRoleId: id, status: isCustomService ? 0 : 1 });
    refresh();
    showToast({ title: '操作成功', icon: 'success' });
  });
  // The button comes back in the same place, and would undo the change.
  useTapShield(switching);

  return (
    <View style={CommonStyles.page}>
      <PagedList
        {...list}
        onRefresh={refresh}
        paddingBottom={0}
        header={
          <>
            <SearchBox light placeholder="请输入搜索关键词" value={text} onChange={setText} onSubmit={search} />
            {!!isBoss && <Text style={styles.hint}>按住头像向左滑动，可移除店员</Text>}
          </>
        }
        renderItem={({ item }) => <ClerkRow clerk={item} actions={isBoss ? { remove, toggleService } : undefined} />}
      />
      {!!isBoss && (
        <FooterBar>
          <GradientButton
            text="添加"
            gradientStart="#fd9273"
            gradientEnd="#ea3e42"
            style={styles.add}
            onPress={() => NavigationService.navigate('Camera', { type: 'memberList', returnData: add })}
          />
        </FooterBar>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  hint: { marginHorizontal: 16, marginBottom: 8, lineHeight: 16, color: palette.textLight },
  add: { flex: 1 },
});
