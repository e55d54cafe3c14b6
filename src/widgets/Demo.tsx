import { useEffect, useState } from 'react';
import { loadUser } from '@/shell/session';
import { View } from 'react-native';
import { api } from '@/shell/api';
import { picture } from '@/shell/config';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { jpegAddress } from './data';
import { useLoad } from './hooks';
import { InviteShareSheet } from './InviteShareSheet';
import { PlainTouchable } from './PlainTouchable';
import { QrCode } from './QrCode';
import { SharePanel } from './SharePanel';
import { NavigationService } from '@/shell/navigation/service';

export function Demo() {
  const user = useStore((state) => state.user);
  useEffect(() => void loadUser(), []);
  const [open, setOpen] = useState('');
  const [text, setText] = useState('');
  const { value } = useLoad(() => api.createProductShareQrcode({ spuId: 12 }), []);
  return (
    <View style={{ padding: 40, gap: 20 }}>
      <PlainTouchable role="button" onPress={() => setOpen('share')}><Text>share</Text></PlainTouchable>
      <PlainTouchable role="button" onPress={() => setOpen('invite')}><Text>invite</Text></PlainTouchable>
      <PlainTouchable role="button" onPress={() => NavigationService.push('Camera', { type: 'memberList', returnData: setText })}><Text>scan</Text></PlainTouchable>
      <PlainTouchable role="button" onPress={() => NavigationService.push('Camera', {})}><Text>scan2</Text></PlainTouchable>
      <PlainTouchable role="button" onPress={() => NavigationService.navigate('SelectAddress', { returnData: (p) => setText(JSON.stringify(p)) })}><Text>map</Text></PlainTouchable>
      <Text>got:{text}</Text>
      <QrCode value="http://localhost:3100/orderQrcode?orderSkuHashId=abcdef123" size={120} />
      <SharePanel
        visible={open === 'share'} handleClose={() => setOpen('')} user={user}
        spu={{ id: 12, name: '丹东草莓', mainImage: picture('goods/strawberry-1.png') }}
        title="丹东九九草莓 大果顺丰冷链 现摘现发3斤" image={picture('goods/strawberry-1.png')} price={89.5}
        qrCode={jpegAddress(value)} textTwo="免单直播裂变，颠覆传统" bottomText="保存后发给好友，一起赚佣金"
      />
      <InviteShareSheet visible={open === 'invite'} close={() => setOpen('')} />
    </View>
  );
}
