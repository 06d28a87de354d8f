import { expect, it } from 'vitest';
import { Card, CardList } from '#renderer/kit/card.tsx';
import { Dialog, DialogContent, DialogTitle } from '#renderer/kit/dialog.tsx';
import { GroupedList } from '#renderer/kit/grouped-list.tsx';
import { renderKit } from '#renderer/kit/render-kit.tsx';

function Row({ name }: { name: string | undefined }) {
  if (name === undefined) throw new Error('It has no name');
  return <p>{name}</p>;
}

const names = ['Anna', undefined, 'Ben'];

it.each([
  {
    place: 'a card',
    draw: (people: typeof names) => (
      <CardList>
        {people.map((name) => (
          <Row key={String(name)} name={name} />
        ))}
      </CardList>
    ),
  },
  {
    place: 'a long list',
    draw: (people: typeof names) => (
      <GroupedList
        groups={[{ header: 'People', items: people.map((name, index) => ({ id: String(index), name })) }]}
        getItemKey={({ id }) => id}
        activeKey={undefined}
        rowHeight={40}
        label="People"
        renderHeader={({ header }) => header}
        renderItem={({ name }) => Row({ name })}
      />
    ),
  },
])('a row of $place that cannot be drawn leaves the others, and comes back once it can', async ({ draw }) => {
  const frame = (people: typeof names) => <div className="flex h-80 flex-col">{draw(people)}</div>;
  const screen = await renderKit(frame(names));
  await expect.element(screen.getByText('Anna')).toBeVisible();
  await expect.element(screen.getByText('Ben')).toBeVisible();
  await expect.element(screen.getByText('This could not be shown')).toBeVisible();

  await screen.rerender(frame(['Anna', 'Cleo', 'Ben']));
  await expect.element(screen.getByText('Cleo')).toBeVisible();
  expect(screen.getByText('This could not be shown').query()).toBeNull();
});

it('a dialog whose content cannot be drawn can still be closed', async () => {
  const screen = await renderKit(
    <>
      <Card>Behind it</Card>
      <Dialog defaultOpen>
        <DialogContent aria-describedby={undefined}>
          <DialogTitle>Details</DialogTitle>
          <Row name={undefined} />
        </DialogContent>
      </Dialog>
    </>,
  );
  await expect.element(screen.getByText('This could not be shown')).toBeVisible();
  await screen.getByRole('button', { name: 'Close' }).click();
  await expect.element(screen.getByText('Behind it')).toBeVisible();
});
