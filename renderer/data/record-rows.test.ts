import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { RecordRows } from '#renderer/data/record-rows.ts';

beforeEach(() => void vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] }));
afterEach(() => void vi.useRealTimers());

/** Records that answer when the test says so. */
function followByHand() {
  const takers = new Map<string, (row: string | undefined) => void>();
  const records = new RecordRows<string>((id, take) => {
    takers.set(id, take);
    return () => void takers.delete(id);
  });
  const read = async () => {
    // Longer than one record keeps the others waiting.
    await vi.advanceTimersByTimeAsync(5000);
    const { rows, ...rest } = records.getSnapshot();
    return { ...rest, rows: [...rows.values()] };
  };
  return { records, takers, read };
}

it('says that there is nothing only when that is known', async () => {
  const { records, takers, read } = followByHand();
  expect(await read()).toMatchObject({ rows: [], isLoading: true });

  records.show(['slow', 'lost']);
  expect(await read()).toMatchObject({ rows: [], isLoading: true, isComplete: false });

  takers.get('lost')?.(undefined);
  takers.get('slow')?.('Slow');
  expect(await read()).toEqual({ rows: ['Slow'], isLoading: false, isComplete: true, missingIds: ['lost'] });

  // With all that is known out of reach, there may be more behind a connection.
  takers.get('slow')?.(undefined);
  expect(await read()).toMatchObject({ rows: [], isLoading: true });
  records.show([]);
  expect(await read()).toEqual({ rows: [], isLoading: false, isComplete: true, missingIds: [] });
  expect(takers.size).toBe(0);
});

it('shows the rows of the last time until their records have come', async () => {
  const { records, takers, read } = followByHand();
  records.showKept([
    ['one', 'One'],
    ['gone', 'Gone'],
  ]);
  expect(await read()).toMatchObject({ rows: ['One', 'Gone'], isLoading: false, isComplete: false });

  records.show(['new', 'one']);
  expect(await read()).toMatchObject({ rows: ['One'], isLoading: true });
  takers.get('one')?.('One');
  takers.get('new')?.('New');
  expect(await read()).toMatchObject({ rows: ['New', 'One'], isLoading: false, isComplete: true });
});
