import { type AnyProcedure, os } from '@orpc/server';
import { RPCHandler } from '@orpc/server/message-port';
import { startRpcMessage } from '#main/rpc/shared/bridge.ts';

type Answers = Record<string, Record<string, AnyProcedure>>;

/** Nothing is there: tests answer `fetch` themselves. The page asks for it only once, so all tests have the same. */
const getServiceAddresses = os.handler(() => ({ webApi: 'https://maker.test' }));
const setLanguage = os.handler(() => null);
const chooseLanguage = setLanguage;

let pagePort: MessagePort | undefined;
let handleCall: (call: unknown) => void;

/** For tests: the main process as far as a file of tests needs it. Other calls fail. */
export function answerCalls({ account, app, ...others }: Answers): void {
  const procedures = {
    account: { getServiceAddresses, ...account },
    app: { setLanguage, chooseLanguage, ...app },
    ...others,
  };
  new RPCHandler(procedures).upgrade({
    onMessage: { addListener: (listener) => (handleCall = listener) },
    onDisconnect: { addListener: () => undefined },
    postMessage: (answer: unknown) => pagePort?.postMessage(answer, []),
  });
}

window.addEventListener('message', ({ data, ports: [port] }: MessageEvent<{ type?: string } | null>) => {
  if (data?.type !== startRpcMessage || !port) return;
  pagePort = port;
  port.addEventListener('message', (call) => handleCall(call.data));
  port.start();
});
