import { JsonText } from '#renderer/integrations/steps/details.tsx';
import { Badge } from '#renderer/kit/badge.tsx';
import { GrowingRows } from '#renderer/kit/growing-rows.tsx';

type ResultRecord = Readonly<Record<string, unknown>>;

/** What a step gave that was run alone. */
export function StepResultView({ value }: { value: unknown }) {
  if (isTable(value)) return <StepResultTable records={value} />;
  if (typeof value === 'boolean' || value === 'true' || value === 'false') {
    return <BooleanBadge isTrue={String(value) === 'true'} />;
  }
  return <JsonText value={value} />;
}

/** A list of records of which none has a key that the first one lacks. */
function isTable(value: unknown): value is readonly ResultRecord[] {
  if (!Array.isArray(value) || value.length === 0) return false;
  const records: readonly unknown[] = value;
  const known = new Set(Object.keys(Object(records[0]) as object));
  return records.every(
    (record) =>
      typeof record === 'object' &&
      record !== null &&
      !Array.isArray(record) &&
      Object.keys(record).every((key) => known.has(key)),
  );
}

const BooleanBadge = ({ isTrue }: { isTrue: boolean }) => (
  <Badge tone={isTrue ? 'success' : 'danger'} className="justify-self-start font-mono">
    {String(isTrue)}
  </Badge>
);

const describeCell = (value: unknown) =>
  typeof value === 'object' && value !== null ? JSON.stringify(value) : String(value);

const cellClasses = 'max-w-72 border-b border-line px-2.5 py-1.5';

function StepResultTable({ records }: { records: readonly ResultRecord[] }) {
  const keys = Object.keys(records[0] ?? {});
  const rows = records.map((record, place) => ({ place, record }));
  return (
    <div
      role="table"
      className="grid max-h-80 overflow-auto rounded-md text-small shadow-control select-text"
      style={{ gridTemplateColumns: `auto repeat(${keys.length}, auto)` }}
    >
      <div role="row" className="sticky top-0 col-span-full grid grid-cols-subgrid bg-raised font-medium text-muted">
        {['#', ...keys].map((key) => (
          <span key={key} role="columnheader" className={cellClasses}>
            {key}
          </span>
        ))}
      </div>
      <GrowingRows items={rows} getKey={({ place }) => String(place)}>
        {({ place, record }) => (
          <div role="row" className="col-span-full grid grid-cols-subgrid even:bg-hover">
            <span role="cell" className={`${cellClasses} text-muted tabular-nums`}>
              {place}
            </span>
            {keys.map((key) => (
              <span key={key} role="cell" className={`${cellClasses} wrap-anywhere whitespace-pre-wrap`}>
                {describeCell(record[key])}
              </span>
            ))}
          </div>
        )}
      </GrowingRows>
    </div>
  );
}
