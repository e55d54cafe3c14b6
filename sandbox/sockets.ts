/*
 * Maps the path of a socket to the service that answers its handshake.
 */
import type { SocketService } from './socketService';
import { chatService } from './world/social/chat/service';
import { channelService } from './world/social/live/channels';

export const socketServices: Record<string, SocketService> = {
  '/im/login': chatService,
  '/live': channelService,
};
