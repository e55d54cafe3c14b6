import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { RoomSpuRow } from '@/shell/api/app/room';
import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';
import { IconButton } from '@/widgets/buttons/IconButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { Icon } from '@/widgets/icons/Icon';
import { magnifyingGlassIcon } from '@/widgets/icons/magnifying-glass';
import { shoppingCartSimpleIcon } from '@/widgets/icons/shopping-cart-simple';
import { PagedList } from '@/widgets/lists/PagedList';
import { addToCart } from '@/widgets/navigation/checkout';
import { BottomSheet } from '@/widgets/popups/BottomSheet';
import { ringOf } from './look';

interface Props {
  roomId: Id;
  close: () => void;
}

export function RoomGoodsPanel({ visible, ...props }: Props & { visible: boolean }) {
  // Outlives the sheet's content, which loads each time that it opens.
  const [searchText, setSearchText] = useState('');
  return (
    <BottomSheet visible={visible} close={props.close} style={styles.sheet}>
      <Goods {...props} firstText={searchText} onText={setSearchText} />
    </BottomSheet>
  );
}

function Goods({ roomId, close, firstText, onText }: Props & { firstText: string; onText: (text: string) => void }) {
  const [title, setTitle] = useState(firstText);
  const { value, loading, failed, reload } = useLoad(() => api.getRoomSpuList({ roomId, title }), [roomId]);
  function open(spuId: Id) {
    close();
    NavigationService.navigate('ProductDetail', { spuId });
  }
  return (
    <>
      <View style={styles.header}>
        <View style={styles.search}>
          <Icon icon={magnifyingGlassIcon} size={16} color={palette.textLight} />
          <TextInput
            style={styles.input}
            placeholder="搜索"
            enterKeyHint="search"
            value={title}
            onChangeText={(text) => {
              setTitle(text);
              onText(text);
            }}
            onSubmitEditing={reload}
          />
        </View>
        <Text style={styles.link}>客服</Text>
        <PlainTouchable onPress={() => NavigationService.navigate('Shop')}>
          <Text style={styles.link}>购物车</Text>
        </PlainTouchable>
      </View>
      <PagedList
        list={value ?? []}
        loading={loading}
        failed={failed}
        onRefresh={reload}
        paddingBottom={0}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => <GoodsLine row={item} place={index + 1} onOpen={() => open(item.spuId)} />}
      />
    </>
  );
}

function GoodsLine({ row: { spu, isLive }, place, onOpen }: { row: RoomSpuRow; place: number; onOpen: () => void }) {
  const [add] = useSubmit(() => addToCart(spu.id));
  return (
    <View>
      <PlainTouchable style={styles.row} onPress={onOpen}>
        <View style={[styles.frame, ringOf(isLive)]}>
          <Image source={{ uri: spu.mainImage }} style={styles.picture} />
          <Text style={styles.place}>{place}</Text>
        </View>
        <View style={styles.body}>
          <Text style={styles.name} numberOfLines={2}>
            {spu.name}
          </Text>
          <View style={styles.foot}>
            <View>
              <PriceLabel price={spu.minPrice} color={palette['primary-info']} />
              {!!spu.originalPrice && <Text style={styles.original}>{`￥${spu.originalPrice}`}</Text>}
            </View>
            <Text style={styles.buy}>去抢购</Text>
          </View>
        </View>
      </PlainTouchable>
      <IconButton
        aria-label="加入购物车"
        icon={shoppingCartSimpleIcon}
        size={22}
        color={palette.primaryText}
        style={styles.cart}
        onPress={() => add()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { height: '60%' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingTop: 12 },
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: palette.bgContent,
  },
  input: { flex: 1, minWidth: 0, height: 36, padding: 0, fontSize: 14 },
  link: { fontSize: 14, lineHeight: 44 },
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  frame: { width: 100, height: 100, borderWidth: 2, borderRadius: 10, overflow: 'hidden' },
  picture: { width: '100%', height: '100%', backgroundColor: palette.bgContent },
  place: {
    position: 'absolute',
    paddingHorizontal: 8,
    borderBottomRightRadius: 6,
    lineHeight: 18,
    color: colors.inverse,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  body: { flex: 1, justifyContent: 'space-between' },
  name: { fontSize: 14, lineHeight: 20 },
  foot: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  original: { textDecorationLine: 'line-through', color: palette.textLight },
  buy: {
    width: 68,
    borderRadius: 15,
    overflow: 'hidden',
    lineHeight: 30,
    fontWeight: '500',
    textAlign: 'center',
    color: colors.inverse,
    backgroundColor: palette.primaryText,
  },
  cart: { position: 'absolute', right: 88, bottom: 3 },
});
