import icon from '#renderer/icon.svg?inline';

/** What the window shows from its first moment until the records can be read; `index.html` draws the same. */
export function StartMark() {
  return <img className="start-mark" src={icon} alt="" />;
}
