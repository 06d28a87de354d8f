/** Both ends of the port between the page's sync node and the main process's wait for a peer of this name. */
export const mainPeerId = 'main-process-jazz';
