import { StyleSheet } from 'react-native';
import { Image } from '@/platform/Image';
import type { Id } from '@/shell/api/endpoint';
import { picture } from '@/shell/config';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { useSubmit } from '@/widgets/hooks';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { contactStore } from '@/widgets/navigation/contact';

/** The recommended page above the products, or the products alone. */
export type StoreView = 'recommend' | 'product';

interface Props {
  tenantId: Id;
  lit: StoreView;
  onChoose: (view: StoreView) => void;
}

export function StoreBar({ tenantId, lit, onChoose }: Props) {
  const [contact] = useSubmit(() => contactStore(tenantId));
  const item = (label: string, name: string, width: number, view?: StoreView) => (
    <PlainTouchable style={styles.item} aria-label={label} onPress={() => (view ? onChoose(view) : contact())}>
      <Image
        source={{ uri: picture(`resource/store-${name}-i${view === lit ? '-active' : ''}.png`) }}
        style={{ width, height: 60 }}
      />
    </PlainTouchable>
  );
  return (
    <FooterBar line padding={0} style={styles.bar}>
      {item('首页', 'home', 40, 'recommend')}
      {item('全部宝贝', 'product', 46, 'product')}
      {item('联系客服', 'im', 50)}
    </FooterBar>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 0, paddingHorizontal: 0 },
  item: { flex: 1, alignItems: 'center' },
});
