import type { IncomingMessage } from "node:http";
import type { AddressInfo } from "node:net";
import { serve } from "@hono/node-server";
import { RESPONSE_ALREADY_SENT } from "@hono/node-server/utils/response";

type Handler = (request: Request) => Response | Promise<Response>;

/** Serves over HTTP on a port, or on any free one; a handler that fails breaks the connection. */
export const listen = (handler: Handler, port = 0): Promise<{ port: number; close: () => void }> =>
  new Promise((done, fail) => {
    const fetch = async (request: Request, { incoming }: { incoming: IncomingMessage }) => {
      try {
        return await handler(request);
      } catch {
        incoming.socket.destroy();
        return RESPONSE_ALREADY_SENT;
      }
    };
    // Long enough for whoever types meanwhile: as on real lines, the next request takes the same connection.
    const server = serve({ fetch: fetch as never, port, serverOptions: { keepAliveTimeout: 60_000 } });
    server.on("error", fail);
    server.on("listening", () =>
      done({ port: (server.address() as AddressInfo).port, close: () => void server.close() }),
    );
  });
