import type { ConfigOption } from '#main/plugin-format/run-state.ts';
import { SelectItem } from '#renderer/kit/select.tsx';

/** A choice that a portal offers. Labels may repeat, so the value stands below; the closed field shows only the label. */
export function ConfigOptionItem({ option: { value, label = value } }: { option: ConfigOption }) {
  return (
    <SelectItem value={value}>
      {label}
      {label !== value && <span className="block text-small text-muted in-[[role=combobox]]:hidden">{value}</span>}
    </SelectItem>
  );
}
