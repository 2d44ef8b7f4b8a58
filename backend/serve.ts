import type { ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { serve } from "@hono/node-server";
import { RESPONSE_ALREADY_SENT } from "@hono/node-server/utils/response";

type Handler = (request: Request) => Response | Promise<Response>;

/**
 * Serves over HTTP on a port, by default on any free one. A handler that throws breaks the connection: before the reply
 * if the error's cause is "cut", else in the middle of the reply. Browsers repeat a request by themselves only in the
 * first case.
 */
export const listen = (handler: Handler, port = 0): Promise<{ port: number; close: () => void }> =>
  new Promise((done, fail) => {
    const fetch = async (request: Request, { outgoing }: { outgoing: ServerResponse }) => {
      try {
        return await handler(request);
      } catch (error) {
        if ((error as Error).cause === "cut") outgoing.destroy();
        else outgoing.writeHead(200, { "Content-Length": 2 }).write("{", () => outgoing.destroy());
        return RESPONSE_ALREADY_SENT;
      }
    };
    // The connection stays open for a minute, while the user types, and the next request uses it again, as on real
    // lines.
    const server = serve({ fetch: fetch as never, port, serverOptions: { keepAliveTimeout: 60_000 } });
    server.on("error", fail);
    server.on("listening", () =>
      done({ port: (server.address() as AddressInfo).port, close: () => void server.close() }),
    );
  });
