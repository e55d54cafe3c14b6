/*
 * Runs the chat over sockets. chatService ties a socket to the user its token belongs to, serve
 * carries out each request, and pushFrame reaches the open sockets of whoever is concerned. A
 * message from a person, a test handle or a scripted agent goes through post, which stores it
 * before pushing it. The open sockets and the silent switch share one state object.
 */
import type { ChatContent, ChatFrame, ChatRequest, OutgoingMessage } from '@/shell/api/chat';
import { parseJson } from '@/widgets/data/records';
import { receive } from '../../../calls';
import { paged } from '../../../endpoints';
import type { Peer, SocketService } from '../../../socketService';
import { lazyState } from '../../../state';
import { accounts, userOfPhone } from '../../account/accounts';
import { script } from './demoMessages';
import { conversationsOf, keepMessage, knownTo, markRead, messagesBetween } from './messages';
import { findMsgUser, isAgent, putOnDuty } from './people';

const ANSWER_AFTER = 900;

/**
 * Keyed by socket, so one user can have several open at once.
 */
const service = lazyState(() => ({ peers: new Map<Peer, number>(), silent: false }));

/** Sends to every open socket of a message user. */
export function pushFrame(to: number, frame: ChatFrame) {
  const { peers, silent } = service();
  // While silent, frames are dropped, not kept for later.
  for (const [peer, id] of peers) if (id === to && !silent) peer.send(JSON.stringify(frame));
}

function post(from: number, sent: OutgoingMessage) {
  const to = Number(sent.friendId);
  // A message to an unknown user is dropped without a reply.
  if (!findMsgUser(to)) return;
  const message = keepMessage(from, sent);
  // The sender's sockets get the message too; the set avoids pushing twice when someone writes to
  // themselves.
  for (const party of new Set([from, to])) pushFrame(party, { type: 'MESSAGE', data: message });
  // Without the second test, two agents could go on answering each other without end.
  if (isAgent(to) && !isAgent(from)) answerLater(to, from);
}

function write(from: number, to: number, content: ChatContent) {
  // How the sender appears to the receiver; the friend below is the reverse view.
  const { avatar, nickname, serviceName, tenantId } = knownTo(to, from) ?? {};
  const friend = knownTo(from, to);
  const names = { friendAvatar: friend?.avatar, friendNickname: friend?.nickname };
  post(from, { ...content, ...names, friendId: to, tenantId, headUrl: avatar, nickname, serviceName });
}

function read(reader: number, from: number, upToId?: number) {
  markRead(reader, from, upToId);
  pushFrame(from, { type: 'READ', data: reader });
}

/** Several messages in a row get one answer. */
function answerLater(agent: number, customer: number) {
  const world = service();
  setTimeout(() => {
    // If the state was replaced during the wait, the timer belongs to the old one and must not
    // write into the new.
    if (service() !== world) return;
    const talk = messagesBetween(agent, customer);
    // Three quick messages start three timers; the first answers, and the others find the agent's
    // line on top and stop.
    if (talk[0]?.userId === agent) return;
    read(agent, customer);
    // Only scripted lines count, so other text from the agent doesn't advance the script. After 5
    // of them, 5 % 4 picks the second line.
    const turn = talk.filter(({ userId, content }) => userId === agent && script.includes(content)).length;
    write(agent, customer, { type: 'text', content: script[turn % script.length]! });
  }, ANSWER_AFTER);
}

/** Does what is asked, and gives the frame for the asking socket alone, if there is one. */
function serve(me: number, request: ChatRequest): ChatFrame | void {
  switch (request.eventType) {
    case 'chatHistory':
      return { type: 'CHAT_HISTORY', data: { value: paged(conversationsOf(me), request) } };
    case 'chatPage': {
      const { pageNo, endTime } = request;
      const friendId = Number(request.friendId);
      // Messages newer than endTime are left out, so pages don't shift while the app keeps sending
      // the same value.
      const earlier = messagesBetween(me, friendId).filter(({ timestamp }) => timestamp <= endTime);
      // The copy is taken before markRead changes the stored messages, so the page still shows
      // which ones were unread.
      const value = structuredClone({ ...paged(earlier, request), pageNo });
      if (pageNo === 1) {
        markRead(me, friendId);
        pushFrame(friendId, { type: 'FRIEND_OPEN_CHAT', data: String(me) });
      }
      return { type: 'CHAT_MESSAGES', data: { value } };
    }
    case 'chat':
      return post(me, request);
    case 'read':
      return read(me, Number(request.friendId), request.id);
  }
}

/** Requests are logged, and can be held, as `im.<eventType>`. */
export const chatService: SocketService = (query) => {
  const user = accounts().users.find(({ chatToken, closed }) => !closed && query.token === `Bearer ${chatToken}`);
  const me = user?.msgUserId;
  if (!me) return undefined;
  return (peer) => {
    const { peers } = service();
    peers.set(peer, me);
    return {
      async message(text) {
        // Text that isn't JSON, such as ping, gives null and is logged under its own text.
        const request = parseJson<ChatRequest | null>(text, null);
        const reply = await receive(`im.${request?.eventType ?? text}`, request, async () => {
          // Tested inside the callback, so the switch counts at the moment the request is carried
          // out.
          if (service().silent) return undefined;
          return text === 'ping' ? 'pong' : request && JSON.stringify(serve(me, request));
        });
        // Requests such as chat and read return no frame, so nothing is sent back here; their
        // effects arrive through pushFrame.
        if (reply) peer.send(reply);
      },
      // Otherwise pushFrame would go on sending to a closed socket.
      closed: () => void peers.delete(peer),
    };
  };
};

/** A user by their phone number, or anybody by their id in the chat service. */
type Party = string | number;
/**
 * The phone number is tried first; anything else is read as a chat id.
 */
const idOf = (party: Party) => userOfPhone(String(party))?.msgUserId ?? Number(party);

export const chatHandles = {
  putOnDuty,
  writeChat: ({
    from,
    to,
    type = 'text',
    ...rest
  }: { from: Party; to: Party; content: string } & Partial<ChatContent>) =>
    write(idOf(from), idOf(to), { type, ...rest }),
  /** The newest first. */
  chatBetween: ([one, other]: [Party, Party]) => messagesBetween(idOf(one), idOf(other)),
  /** The service keeps its sockets open, but does and answers nothing. */
  silenceChat: (silent: boolean) => void (service().silent = silent),
  /** Those of one user, or all. Returns how many were open. */
  closeChatSockets(party?: Party | null) {
    // The list is copied first, because closing a socket can remove it from the map.
    const open = [...service().peers].filter(([, id]) => !party || id === idOf(party));
    for (const [peer] of open) peer.close();
    return open.length;
  },
};
