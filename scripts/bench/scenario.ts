export interface Figure {
  name: string;
  unit: 'ms' | 'MB' | '%' | '/s' | '';
  value: number;
  /** The same without our program, measured in the same run: it takes the machine's speed out of the figure. */
  bareValue?: number;
  /** What the figure should stay below, for the reader. */
  limit?: string;
}

/** Each file of this folder whose name ends in `.bench.ts` exports one. */
export interface Scenario {
  runs: number;
  /** One run. It gives the same figures in the same order each time. */
  measure: () => Promise<Figure[]>;
}
