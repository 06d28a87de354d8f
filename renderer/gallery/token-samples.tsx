/*
 * Draws a swatch for each colour role and a word in each type size, straight from the CSS
 * variables.
 */
import { GalleryCard } from '#renderer/gallery/gallery-card.tsx';

/**
 * Each name must exist as a variable, such as `--canvas`. There are nine, matching `grid-cols-9`.
 */
const roles = ['canvas', 'sunken', 'surface', 'raised', 'primary', 'accent', 'success', 'warning', 'danger'];
/**
 * 'ui' reads `--text-ui` for the size and `--text-ui--letter-spacing` for the spacing.
 */
const scale = ['display', 'title', 'heading', 'body', 'ui', 'small', 'micro'];

export function TokenSamples() {
  return (
    <>
      <GalleryCard title="Colours">
        <div className="grid grid-cols-9 gap-2">
          {roles.map((role) => (
            <div key={role} className="grid gap-1 text-center text-micro text-muted">
              <span className="h-10 rounded-sm shadow-card" style={{ background: `var(--${role})` }} />
              {role}
            </div>
          ))}
        </div>
      </GalleryCard>
      <GalleryCard title="Type">
        <div className="flex items-baseline gap-3">
          {scale.map((name) => (
            <span
              key={name}
              style={{ fontSize: `var(--text-${name})`, letterSpacing: `var(--text-${name}--letter-spacing)` }}
            >
              {name}
            </span>
          ))}
        </div>
      </GalleryCard>
    </>
  );
}
