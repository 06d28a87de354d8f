import { popupClasses, popupItemClasses } from '#renderer/kit/popup.ts';
import type { Suggestions } from '#shell/shared/tab-view-messages.ts';

export interface PageSuggestionsProps extends Suggestions {
  /** Below the field. */
  place: { left: number; top: number; minWidth: number };
  onPick: (value: string) => void;
}

/** What the site suggests for a field. The keyboard stays with the page, which also tells what its arrow keys reach. */
export function PageSuggestions({ place, values, active, onPick }: PageSuggestionsProps) {
  return (
    <div role="listbox" style={place} className={`absolute max-h-60 max-w-100 overflow-y-auto p-1 ${popupClasses}`}>
      {values.map((value, index) => (
        <button
          key={value}
          type="button"
          role="option"
          aria-selected={index === active}
          data-highlighted={index === active || undefined}
          tabIndex={-1}
          className={`w-full ${popupItemClasses} hover:bg-press`}
          // Otherwise the page would lose the keyboard before the click.
          onMouseDown={(event) => event.preventDefault()}
          onClick={() => onPick(value)}
        >
          <span className="truncate">{value}</span>
        </button>
      ))}
    </div>
  );
}
