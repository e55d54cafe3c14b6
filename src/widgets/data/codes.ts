import { config } from '@/shell/config';

type Code =
  | { kind: 'order'; hashId: string }
  | { kind: 'venue'; hashId: string; id: string }
  | { kind: 'boss'; type: string; inviteCode: string };

/** The QR text with which a shop redeems an order. */
export const orderCode = (hashId: string) => `${config.url}/orderQrcode?orderSkuHashId=${hashId}`;

/** The QR text with which a venue redeems a sign-up. */
export const venueCode = (hashId: string | undefined, id: string | number) =>
  `${config.url}/meetingQrcode?meetingHashId=${hashId}&id=${id}`;

/** Recognises the platform's QR codes by their markers, whatever site they name. Returns null for other texts. */
export function readCode(text: string): Code | null {
  const order = /orderQrcode\?orderSkuHashId=(.+)/.exec(text);
  if (order) return { kind: 'order', hashId: order[1]! };
  const venue = /meetingQrcode\?meetingHashId=([^&]+)&id=([^&]+)/.exec(text);
  if (venue) return { kind: 'venue', hashId: venue[1]!, id: venue[2]! };
  const boss = /bossInvite\?type=([^&]+)&inviteCode=([^&]+)/.exec(text);
  return boss && { kind: 'boss', type: boss[1]!, inviteCode: boss[2]! };
}

/** The data URL of a QR picture that the server sent as the base64 text of a JPEG; "" when it sent none. */
export const jpegUrl = (base64: string | null | undefined) => (base64 ? `data:image/jpeg;base64,${base64}` : '');
