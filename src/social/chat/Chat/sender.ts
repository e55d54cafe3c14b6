import { pickPictures, takePicture, type PickedFile } from '@/platform/pictures';
import type { ChatContent, ChatRequest } from '@/shell/api/chat';
import { showToast } from '@/shell/dialogs';
import { store } from '@/shell/store';
import type { ChatFriend } from '@/shell/store/actions';
import { uploadFile } from '@/shell/upload';
import type { Connection } from '../connection';
import { askOn, giveUp, openSocket } from '../socket';
import type { VoiceRecording } from './useRecorder';

export type Partner = ChatFriend & Required<Pick<ChatFriend, 'id'>>;
type Request = Extract<ChatRequest, { eventType: 'chat' }>;

const fail = (title: string) => showToast({ title, icon: 'fail' });

/** On a socket of its own, which closes when the service has echoed the message. */
function sendAlone(request: Request, chatToken: string): Promise<boolean> {
  const socket = openSocket(chatToken);
  const sent = askOn(socket, request);
  giveUp(socket);
  return sent;
}

/** Sends to one partner, also when the chat has closed or turned to another while a file was on its way. */
export function createSender(partner: Partner, connection: Connection) {
  const { avatar, nickname, chatToken } = store.getState().user.detail;
  const compose = (content: ChatContent): Request => ({
    isMy: true,
    headUrl: avatar,
    ...content,
    friendId: partner.id,
    tenantId: partner.tenantId,
    friendAvatar: partner.avatar,
    friendNickname: partner.nickname,
    friendServiceName: partner.serviceName,
    nickname,
    serviceName: '',
    eventType: 'chat',
  });

  /** Returns whether the service echoed the message. It may have arrived even without, so it is never sent again. */
  async function send(content: ChatContent) {
    const request = compose(content);
    const sent = await (connection.hasEnded() ? sendAlone(request, chatToken) : connection.deliver(request));
    if (!sent) fail('消息未发出，请重试');
    return sent;
  }
  async function sendPicture(file?: PickedFile) {
    if (!file) return;
    const content = await uploadFile({ uri: file.uri, name: 'image.png' });
    if (content) await send({ type: 'image', content });
    else fail('上传图片失败');
  }

  return {
    text: (content: string) => send({ type: 'text', content }),
    fromAlbum: async () => sendPicture((await pickPictures(1))[0]),
    fromCamera: async () => sendPicture(await takePicture()),
    async voice({ audioPath, currentTime }: VoiceRecording) {
      const content = await uploadFile({ uri: audioPath, name: 'voice.aac' }, null);
      if (content) await send({ type: 'voice', content, duration: currentTime * 1000 });
      else fail('语音上传失败');
    },
  };
}
export type Sender = ReturnType<typeof createSender>;
