import { settings } from 'App/base/settings';
import type { Point } from 'App/platform/map/types';
import { openSocket } from 'App/platform/socket';
import { onMessage } from 'App/services/answer';
import type { Id } from 'App/services/records';
import { WheelMateTrackingUpdate } from 'App/services/records/chauffeur';
import { TokenService } from 'App/services/token';
import { useEffect, useState } from 'react';
import { lineOf } from './mapLines';

interface Progress {
  isUnderWay: boolean;
  /** The way that is left. */
  way: readonly Point[];
  /** How long it takes, as the map service puts it: "5 mins". */
  arrival?: string;
  driver?: Point;
}

export const NOT_SET_OUT: Progress = { isUnderWay: false, way: [] };

/** What an update leaves out stays as it was. */
export function addUpdate(now: Progress, { direction, location }: WheelMateTrackingUpdate): Progress {
  const way = lineOf(direction);
  const arrival = direction?.routes[0]?.legs[0]?.duration?.text;
  return {
    isUnderWay: true,
    way: way.length > 0 ? way : now.way,
    arrival: arrival || now.arrival,
    driver: location ?? now.driver,
  };
}

/** Follows the driver of a job, as long as the page is open. Without a job there is nobody to follow. */
export function useTracking(jobId: Id | undefined): Progress {
  const [progress, setProgress] = useState(NOT_SET_OUT);
  useEffect(() => {
    if (jobId === undefined) return;
    let isOpen = true;
    let stop = () => {};
    const connect = async () => {
      const token = await TokenService.getValidToken();
      if (!token || !isOpen) return;
      const socket = openSocket({ address: settings.EVENT_STREAM_URL, query: { token } });
      // The error names the address, and with it the token.
      for (const event of ['connect', 'connect_error'])
        socket.on(event, () => console.log('Tracking:', event));
      // Nobody knows any more how long the driver takes. The next update after the line is back says it anew.
      socket.on('disconnect', () => setProgress((now) => ({ ...now, arrival: undefined })));
      const silence = onMessage(socket, String(jobId), WheelMateTrackingUpdate, (update) =>
        setProgress((now) => addUpdate(now, update)),
      );
      stop = () => {
        silence();
        socket.close();
      };
    };
    void connect();
    return () => {
      isOpen = false;
      stop();
    };
  }, [jobId]);
  return jobId === undefined ? NOT_SET_OUT : progress;
}
