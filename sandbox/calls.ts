import { lazyState } from './state';

/** How a call is answered in place of its handler. Without any of these fields the handler answers as always. */
export interface Scene {
  /** Its name in the app's API; one of the back office is called `admin.<name>`. */
  endpoint: string;
  /** The content of a successful reply. */
  value?: unknown;
  /** HTTP status of the reply; without `code` the body is the framework's error record. */
  status?: number;
  code?: string;
  message?: string;
  /** Sent as it is, such as the HTML page of a proxy. */
  body?: string;
}

interface Signal {
  given: Promise<void>;
  give: () => void;
}
interface Hold {
  asked: Signal;
  released: Signal;
}

function signal(): Signal {
  let give = () => {};
  return { given: new Promise<void>((resolve) => (give = resolve)), give };
}

const calls = lazyState(() => ({
  scenes: [] as (Scene & { hold?: Hold })[],
  holds: [] as Hold[],
  log: [] as { endpoint: string; data: unknown }[],
}));

/** `code` alone is an SMS or sign-in code; the codes of areas, couriers and invitations are no secrets. */
const secret = /password|pwd|token|secret|idCard|captcha|^(sms|verify)?code$/i;

function masked(data: unknown): unknown {
  if (typeof data !== 'object' || data === null) return data;
  if (Array.isArray(data)) return data.map(masked);
  return Object.fromEntries(
    Object.entries(data).map(([name, value]) => [name, value && secret.test(name) ? '***' : masked(value)]),
  );
}

/** Logs a call and has it answered. A held reply is made at once and sent later, so it is as old as a late one. */
export async function receive<Reply>(endpoint: string, data: unknown, answer: (scene?: Scene) => Promise<Reply>) {
  const { scenes, log } = calls();
  log.push({ endpoint, data: masked(data) });
  const at = scenes.findIndex((scene) => scene.endpoint === endpoint);
  const scene = at < 0 ? undefined : scenes.splice(at, 1)[0];
  const reply = await answer(scene);
  scene?.hold?.asked.give();
  await scene?.hold?.released.given;
  return reply;
}

export const releaseAll = () => calls().holds.forEach(({ released }) => released.give());

function holdOf(number: number): Hold {
  const hold = calls().holds[number - 1];
  if (!hold) throw new Error(`No reply is held as ${number}`);
  return hold;
}

export const callHandles = {
  /** Sets the answer to the next call of an endpoint; several are used up in order. */
  next: (scene: Scene) => void calls().scenes.push(scene),
  /** Like `next`, but the reply stays back. Returns the number by which it is released. */
  hold(scene: Scene): number {
    const hold = { asked: signal(), released: signal() };
    calls().scenes.push({ ...scene, hold });
    return calls().holds.push(hold);
  },
  /** Waits until the call of a held reply has come in. */
  asked: (number: number) => holdOf(number).asked.given,
  /** Sends a held reply, as soon as its call has come in. */
  async release(number: number) {
    const { asked, released } = holdOf(number);
    await asked.given;
    released.give();
  },
  /** What the server has received since the seed, secrets masked. */
  requests: (endpoint?: string | null) => calls().log.filter((request) => !endpoint || request.endpoint === endpoint),
};
