// Figures of the built program, of all scenarios or of those named: npm run bench -- start
import { readdir } from 'node:fs/promises';
import { runnerImport } from 'vite';

// A scenario may wait for a thread that does not keep the process alive.
setInterval(() => undefined, 60_000);
const wanted = process.argv.slice(2);
const names = (await readdir('scripts/bench'))
  .filter((file) => file.endsWith('.bench.ts'))
  .map((file) => file.replace('.bench.ts', ''));

function median(values) {
  const sorted = values.toSorted((a, b) => a - b);
  return (sorted[Math.floor((sorted.length - 1) / 2)] + sorted[Math.ceil((sorted.length - 1) / 2)]) / 2;
}

/** Each figure with its values of all runs. */
function collect(runs) {
  return runs[0].map(({ name, unit, limit }, index) => {
    const values = runs.map((run) => run[index]);
    const ratios = values.flatMap(({ value, bareValue }) => (bareValue ? [value / bareValue] : []));
    return {
      name,
      unit,
      limit,
      value: median(values.map(({ value }) => value)),
      ratio: ratios.length && median(ratios),
    };
  });
}

async function report(name) {
  const { runs, measure } = (await runnerImport(`./scripts/bench/${name}.bench.ts`, { oxc: { target: 'node20' } }))
    .module.default;
  const results = [];
  for (let run = 0; run < runs; run++) results.push(await measure());
  console.log(`\n${name}, median of ${runs} runs`);
  for (const { name: figure, unit, value, ratio, limit } of collect(results)) {
    const text = `${value.toFixed(value < 10 ? 2 : 0).padStart(8)} ${unit.padEnd(3)}`;
    const bare = ratio ? `${ratio.toFixed(2)} × the bare minimum` : '';
    console.log(`${figure.padEnd(46)}${text}  ${bare.padEnd(26)}${limit ? `to keep: ${limit}` : ''}`);
  }
}

/** "kills" stands for all kinds of them. */
const isWanted = (name) =>
  wanted.length === 0 || wanted.some((word) => name === word || (word === 'kills' && name.endsWith('-kills')));
for (const name of names.filter(isWanted)) {
  try {
    await report(name);
  } catch (error) {
    // The others may still have their figures.
    console.error(`\n${name} gave no figures. ${error instanceof Error ? error.message : error}`);
    process.exitCode = 1;
  }
}
process.exit();
