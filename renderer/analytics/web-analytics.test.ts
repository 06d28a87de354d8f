import { expect, it } from 'vitest';
import { routePattern } from '#renderer/analytics/web-analytics.tsx';

it('reports pages without the ids in their addresses', () => {
  expect(routePattern('/org/co_z1/settings/general', { orgId: 'co_z1' })).toBe('/org/[orgId]/settings/general');
  expect(routePattern('/', {})).toBe('');
});
