import { ConnectingScreen, type ConnectingScreenProps } from '#renderer/account/connecting-screen.tsx';

/** Fills the window while there is nothing else to show. */
export function FullScreenMessage(props: ConnectingScreenProps) {
  return (
    <div className="grid h-full place-items-center bg-canvas">
      <ConnectingScreen {...props} />
    </div>
  );
}
