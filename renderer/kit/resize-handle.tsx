import { Separator } from 'react-resizable-panels';

/** Between two panels: a hairline that is easy to hit. */
export function ResizeHandle() {
  return (
    <Separator className="relative w-px bg-line outline-none after:absolute after:inset-y-0 after:-left-px after:w-[3px] after:transition-colors data-[separator=active]:after:bg-accent data-[separator=focus]:after:bg-accent data-[separator=hover]:after:bg-line-strong" />
  );
}
