import { type ReactNode, useId } from 'react';
import { Notice } from '#renderer/kit/notice.tsx';
import { RadioGroup, RadioGroupItem } from '#renderer/kit/radio-group.tsx';

interface StatementQuestionProps<Answer extends string> {
  question: string;
  answers: readonly (readonly [answer: Answer, label: ReactNode])[];
  value: Answer | undefined;
  onChoose: (answer: Answer) => void;
  /** The import waits for the answer. */
  isUrgent: boolean;
}

/** Asks for what no row of a bank's file tells. */
export function StatementQuestion<Answer extends string>(props: StatementQuestionProps<Answer>) {
  const { question, answers, value, onChoose, isUrgent } = props;
  const id = useId();
  return (
    <Notice tone={isUrgent ? 'danger' : 'info'} title={question}>
      <RadioGroup
        aria-label={question}
        value={value ?? ''}
        onValueChange={(answer) => onChoose(answer as Answer)}
        className="mt-1 flex flex-wrap gap-x-6 gap-y-2"
      >
        {answers.map(([answer, label]) => (
          <label key={answer} htmlFor={id + answer} className="flex items-center gap-2">
            <RadioGroupItem id={id + answer} value={answer} />
            {label}
          </label>
        ))}
      </RadioGroup>
    </Notice>
  );
}
