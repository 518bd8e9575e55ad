import { settings } from 'App/base/settings';
import { deviceFacts, platformKind } from 'App/platform/device';
import { areLocationServicesOn, currentPosition, isLocationGranted } from 'App/platform/location';
import { openSocket } from 'App/platform/socket';
import type { Socket } from 'App/platform/socket/types';
import { lastCountry } from './lastCountry';
import { onNewToken, onToken, tokenInUse } from './session';

/** The member's connection to the event stream. A renewed token gives the same stream a new socket. */
interface Stream {
  token: string;
  socket: Socket;
  /** How many records still wait for the device's position, which is sent with each. */
  waiting: number;
  hasEnded?: boolean;
}

let stream: Stream | null = null;

const SOCKET_EVENTS = ['connect_error', 'error', 'connect', 'disconnect', 'connect_timeout'];

function connect(token: string, country: string | null): Socket {
  const { applicationName, brand, buildNumber, bundleId, deviceId, uniqueId } = deviceFacts;
  const { deviceType, model, systemName, systemVersion, version } = deviceFacts;
  const description = {
    applicationName,
    brand,
    buildNumber,
    bundleId,
    deviceId,
    uniqueId,
    deviceType,
    model,
    systemName,
    systemVersion,
    version,
    country,
  };
  const socket = openSocket({
    address: settings.EVENT_STREAM_URL,
    query: { token, headers: JSON.stringify(description) },
  });
  for (const event of SOCKET_EVENTS) {
    socket.on<unknown>(event, (cause) =>
      console.log('Event stream:', event, cause instanceof Error ? cause.message : ''),
    );
  }
  return socket;
}

/** Opens the member's event stream; the one that is open stays while the token is the same. */
export async function analyticsLaunch(token: string | null, country: string | null = 'MY'): Promise<void> {
  if (!token) return console.log('no token found');
  if (stream?.token === token) return console.log('socket already initialize');
  const socket = connect(token, country);
  stream?.socket.close();
  if (stream) Object.assign(stream, { token, socket });
  else stream = { token, socket, waiting: 0 };
}

function closeWhenEmpty({ socket, waiting, hasEnded }: Stream): void {
  if (hasEnded && waiting === 0) socket.close();
}

/**
 * Ends the member's stream, so that what happens next is not reported under their name. Records that still wait for their
 * position, such as that of the sign-out itself, are sent before the socket closes.
 */
export function closeStream(): void {
  const ended = stream;
  stream = null;
  if (ended) closeWhenEmpty(Object.assign(ended, { hasEnded: true }));
}

onNewToken(async (token) => {
  const country = await lastCountry();
  if (token === tokenInUse()) void analyticsLaunch(token, country);
});
onToken((token) => {
  if (token === null) closeStream();
});

/** A record, or the JSON text of one; null for anything else. */
function recordOf(data: unknown): object | null {
  if (typeof data === 'string') {
    try {
      return recordOf(JSON.parse(data));
    } catch {
      return null;
    }
  }
  const isRecord = typeof data === 'object' && data !== null && !Array.isArray(data);
  return isRecord && Object.keys(data).length > 0 ? data : null;
}

async function readPosition(): Promise<object | false> {
  try {
    if (!(await isLocationGranted()) || !(await areLocationServicesOn())) return false;
    const position = await currentPosition(platformKind === 'ios' ? 'balanced' : 'high');
    if (position) return { ...position.coords };
    console.log('location get failed -----------');
  } catch (error) {
    console.log('location get failed -----------', error);
  }
  return false;
}

export interface StreamRecord {
  topic?: string;
  data: object | string;
}

/** Sends a record with the device's position. Settles when it was sent or dropped; never rejects. */
export async function streamEvent({ topic = 'events', data }: StreamRecord): Promise<void> {
  const sender = stream;
  const record = recordOf(data);
  if (!sender || !record) return console.log('error streams event, check data structure ');
  sender.waiting += 1;
  const location = await readPosition();
  sender.socket.emit(topic, { ...record, location });
  sender.waiting -= 1;
  closeWhenEmpty(sender);
}
