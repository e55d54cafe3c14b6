import { useState } from 'react';
import { View } from 'react-native';
import { Text } from '@/shell/text';
import { CenterModal } from '@/widgets/CenterModal';
import { InputRow } from '@/widgets/InputRow';
import { ListRow } from '@/widgets/ListRow';
import { PlainTouchable } from '@/widgets/PlainTouchable';
import { AddressFormStyles } from './AddressFormStyles';

/** The user's own word for an address, such as 家, and the dialog that takes it. */
export function TagRow({ tag, onChange }: { tag?: string; onChange: (tag: string) => void }) {
  const [open, setOpen] = useState(false);
  const [typed, setTyped] = useState('');
  const start = () => {
    setTyped(tag ?? '');
    setOpen(true);
  };
  const close = () => setOpen(false);
  const confirm = () => {
    onChange(typed);
    close();
  };
  return (
    <>
      <ListRow
        last
        title="标签"
        arrow={false}
        onPress={start}
        extra={
          <Text style={[AddressFormStyles.tag, !!tag && AddressFormStyles.selectTag]} numberOfLines={1}>
            {tag || '+'}
          </Text>
        }
      />
      <CenterModal visible={open} close={close}>
        <View style={AddressFormStyles.orderPanelWrap}>
          <Text style={AddressFormStyles.modalTitle}>收货地址标签</Text>
          <InputRow
            label="标签"
            placeholder="请输入标签"
            value={typed}
            onChange={setTyped}
            onSubmitEditing={confirm}
            autoFocus
          />
          <View style={AddressFormStyles.btnWrapModal}>
            <PlainTouchable style={AddressFormStyles.cancel} onPress={close}>
              <Text style={{ fontSize: 16 }}>取消</Text>
            </PlainTouchable>
            <PlainTouchable style={AddressFormStyles.ok} onPress={confirm}>
              <Text style={{ fontSize: 16, color: '#fff' }}>确认</Text>
            </PlainTouchable>
          </View>
        </View>
      </CenterModal>
    </>
  );
}
