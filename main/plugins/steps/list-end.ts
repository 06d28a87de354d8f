import type { PaginationStopReason } from '#main/plugin-format/run-state.ts';

export interface ListEnd {
  readonly stopReason: PaginationStopReason;
  /** Why there may be more than was read. */
  readonly trouble?: string;
}

export const lastPage: ListEnd = { stopReason: 'lastPage' };
