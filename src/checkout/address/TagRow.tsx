import { useState } from 'react';
import { Text } from '@/shell/text';
import { ListRow } from '@/widgets/lists/ListRow';
import { TextPrompt } from '@/widgets/popups/TextPrompt';
import { AddressFormStyles } from './AddressFormStyles';

/** The user's own word for an address, such as 家, and the dialog that takes it. */
export function TagRow({ tag, onChange }: { tag?: string; onChange: (tag: string) => void }) {
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  const confirm = (typed: string) => {
    onChange(typed);
    close();
  };
  return (
    <>
      <ListRow
        last
        title="标签"
        arrow={false}
        onPress={() => setOpen(true)}
        extra={
          <Text style={[AddressFormStyles.tag, !!tag && AddressFormStyles.selectTag]} numberOfLines={1}>
            {tag || '+'}
          </Text>
        }
      />
      <TextPrompt
        visible={open}
        close={close}
        title="收货地址标签"
        label="标签"
        placeholder="请输入标签"
        button="确认"
        value={tag ?? ''}
        onSubmit={confirm}
      />
    </>
  );
}
